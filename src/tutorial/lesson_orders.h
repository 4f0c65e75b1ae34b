// The orders of the guided first day. They are ordinary ones, but their customers have all the time in the world and
// pay nothing, and each step of the work turns to the slide that explains the next.
#pragma once
#include "foods/burger.h"
#include "foods/corn_dog.h"
#include "foods/pretzel.h"
#include "tutorial/slides.h"

struct SlidesOfAnOrder {
  double preparing, cooking, finishing;
  double perfect, not_perfect;  // served
};

template <class Model>
struct LessonOrder : Model {
  explicit LessonOrder(const SlidesOfAnOrder& slides) : slides(slides) { this->patience = 0; }
  const SlidesOfAnOrder slides;

  void created() override {
    Model::created();
    this->Lhowfarwalkvar = 100 + pick(600);
  }
  void pressed(const Touch& touch) override {
    if (touch.finger == Finger::left) Model::pressed(touch);
  }
  void entered() override {
    if (this->Lstatusvar == Status::preparing) show_slide(slides.preparing);
    if (this->Lstatusvar == Status::cooking) show_slide(slides.cooking);
    if (this->Lstatusvar == Status::finishing) show_slide(slides.finishing);
  }
  void book(Verdict verdict) override { show_slide(verdict == Verdict::perfect ? slides.perfect : slides.not_perfect); }
};

// Comes again until it is perfect.
struct TUT_CDOG_barO : LessonOrder<CDOG_barO> {
  TUT_CDOG_barO();
  void step() override;

 protected:
  void task_done() override;
};

// Its patties are ready when the slide about them has been read, and never burn.
struct TUT_BUGR_barO : LessonOrder<BUGR_barO> {
  TUT_BUGR_barO();
  Colour smoke_colour() const override { return white; }
  void created() override;
  void entered() override;
  void alarm1() override;

 protected:
  void tapped() override;
  void open(int task) override;
};

// No slide brings this one yet. Nobody can serve it: it shows what happens to an order that has to wait.
struct TUT_PRZL_barO : PRZL_barO {
  TUT_PRZL_barO();
  void created() override;
  void draw(Canvas&) override;

 protected:
  void tapped() override {}
  void lost() override;
};

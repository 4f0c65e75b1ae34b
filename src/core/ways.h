// The ways between the rooms, for everybody who takes one. What a room does there is written in its own folder.
#pragma once

void go_to_restaurant();                     // for every kind of day
void go_to_management(double save_or_load);  // from any day, or from the title with a saved career; see SaveOrLoad

void begin_event_day();  // in the restaurant, instead of a working day
void show_management();  // its room has come into view

// The window was closed: the game goes on unseen until a finished day, and all that was bought, is in its file.
void close_game();
bool leave_finished_day();  // as "Continue" does, once it can; false before closing time
bool quit_from_dead_end();  // saves and quits on a page that the back key doesn't leave; false on the others

void begin_evening();  // after a working day: the checklist is judged, and the mail is written
bool evening_has_ended();

// What the lists of the Extra Events say about themselves.
#pragma once

const char* about_catering(double event);  // 0: about all of them
extern const char* const about_deza_vari;
const char* about_festivals(bool sells);  // by tickets

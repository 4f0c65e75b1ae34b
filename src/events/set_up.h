// The management room hands its restaurant over to an Extra Event. The career in the slot stays as it is; it is loaded
// again when the event has ended.
#pragma once

void set_up_event();  // the one that is about to be played

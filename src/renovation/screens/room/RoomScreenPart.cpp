/*
 * Finds the screen on the same object; overrides must call this.
 */
#include "renovation/screens/room/RoomScreenPart.h"

#include "renovation/screens/RoomScreen.h"

namespace Quillmere {

void RoomScreenPart::OnCreate() { _screen = Get<RoomScreen>(); }

} // namespace Quillmere

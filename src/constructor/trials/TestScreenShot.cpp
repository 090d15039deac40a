/*
 * Waits for the end of the frame before asking the driver's hook for the picture; number 5 gives
 * screenShot_5.png.
 */
#include "constructor/trials/TestScreenShot.h"

#include "engine/async/Scheduler.h"
#include "engine/program/Driver.h"

#include <fmt/format.h>

namespace Quillmere {

Task<> TestScreenShot::Save(int number) {
    co_await EndOfFrame();
    Driver::GameHooks().shot(fmt::format("ScreenShots/screenShot_{}.png", number));
}

} // namespace Quillmere

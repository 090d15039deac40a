/*
 * Turns the game's version into the key of its remote package.
 */
#include "services/remote/FirebaseUtility.h"

#include "engine/platform/Device.h"
#include "services/remote/FirebaseConsts.h"

#include <fmt/format.h>

#include <algorithm>

namespace Quillmere {

std::string FirebaseUtility::GetCurrentVersionPackageName() {
    std::string version = Engine::Device::Version();
    auto last = version.rfind('.') + 1; // 0 when there is no dot
    // Keeps one character after the last dot: in 1.7.0031 last is 4, so five characters stay.
    // Without a dot only the first remains.
    version.resize(std::min(version.size(), last + 1));
    std::ranges::replace(version, '.', '_');
    return fmt::format(FirebaseConsts::PACKAGE_NAME_TEMPLATE, version);
}

} // namespace Quillmere

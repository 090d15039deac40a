#include "services/remote/FirebaseUtility.h"

#include "engine/base/App.h"
#include "engine/platform/Device.h"

#include <algorithm>

namespace Quillmere {

std::string FirebaseUtility::GetCurrentVersionPackageName() {
    std::string version = Engine::Part<Engine::Device>().applicationVersion;
    auto last = version.rfind('.') + 1; // 0 when there is no dot
    version.resize(std::min(version.size(), last + 1));
    std::ranges::replace(version, '.', '_');
    return "v" + version + "_default";
}

} // namespace Quillmere

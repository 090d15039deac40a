#pragma once

#include "services/outside/AdMediation.h"

namespace Quillmere {

// What analytics hears of ads. A banner has no placement.
struct AdEvents {
    static void SendShown(const std::string& type, const std::string& state,
                          const std::string& placement = {});
    static void SendRevenue(const AdImpression& impression);
};

} // namespace Quillmere

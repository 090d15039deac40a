#pragma once

#include <string>

namespace Quillmere {

class FirebaseUtility {
public:
    // The key of the package for this version: 1.7.0031 gives v1_7_0_default.
    static std::string GetCurrentVersionPackageName();
};

} // namespace Quillmere

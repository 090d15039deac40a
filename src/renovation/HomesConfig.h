#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

class HomeConfig;

// The homes, in the order in which they are renovated.
class HomesConfig : public Record {
public:
    static void Describe(TypeBuilder& type);
    Shared<HomeConfig> GetHomeConfig(int homeIndex) const; // none outside the list
    int GetHomesCount() const { return static_cast<int>(_homeConfigs.size()); }

private:
    Array<Shared<HomeConfig>> _homeConfigs;
};

} // namespace Quillmere

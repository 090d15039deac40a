#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"

namespace Quillmere {

struct RoomBaseArtConfig : Record {
    bool useDlc = true; // its pictures must be downloaded first
    std::string bundleName;
    static void Describe(TypeBuilder& type) { FIELDS(type, RoomBaseArtConfig, useDlc, bundleName); }
};

struct RoomInfo : Record {
    Shared<RoomBaseArtConfig> artInfoConfig;
    static void Describe(TypeBuilder& type) { FIELDS(type, RoomInfo, artInfoConfig); }
};

struct HomeConfig : Record {
    std::vector<Shared<RoomInfo>> RoomInfoList;
    static void Describe(TypeBuilder& type) { FIELDS(type, HomeConfig, RoomInfoList); }
};

// The homes and their rooms.
struct HomesConfig : Record {
    Array<Shared<HomeConfig>> _homeConfigs;
    static void Describe(TypeBuilder& type) { FIELDS(type, HomesConfig, _homeConfigs); }
    Shared<HomeConfig> GetHomeConfig(int homeIndex) const {
        bool known = homeIndex >= 0 && homeIndex < static_cast<int>(_homeConfigs.size());
        return known ? _homeConfigs[static_cast<std::size_t>(homeIndex)] : Shared<HomeConfig>();
    }
};

} // namespace Quillmere

#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"

namespace Quillmere {

// Where players find the game's store page and its support.
struct RateUsData : Record {
    std::string iD_iOS, Bundle_ID_Android, E_Mail;
    std::string storePage; // its address, up to the bundle's name
    static void Describe(TypeBuilder& type) {
        FIELDS(type, RateUsData, iD_iOS, Bundle_ID_Android, E_Mail, storePage);
    }
};

} // namespace Quillmere

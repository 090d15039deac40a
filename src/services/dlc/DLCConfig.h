#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"

namespace Quillmere {

struct DLCData {
    std::string name; // also of its file
    int size = 0;     // a note for authors
    static void Describe(TypeBuilder& type) { FIELDS(type, DLCData, name, size); }
};

// The bundles that there are.
struct DLCConfig : Record {
    int count = 27; // a note for authors
    std::vector<DLCData> dlcList;
    static void Describe(TypeBuilder& type) { FIELDS(type, DLCConfig, count, dlcList); }
    void SetNameDlc() { // for authors, who may order bundles anew
        for (std::size_t i = 0; i < dlcList.size(); ++i)
            dlcList[i].name = "slot" + std::to_string(i + 4) + "_icon";
    }
};

} // namespace Quillmere

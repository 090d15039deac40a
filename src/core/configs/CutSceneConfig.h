#pragma once

#include "engine/data/Fields.h"

namespace Quillmere {

// A cutscene that dialogs can name.
struct CutSceneConfig : Engine::Record {
    std::string _cutScenePrefab; // its template
    int _type = 0;
    std::string _description; // for the editor
    static void Describe(Engine::TypeBuilder& type) {
        FIELDS(type, CutSceneConfig, _cutScenePrefab, _type, _description);
    }
};

} // namespace Quillmere

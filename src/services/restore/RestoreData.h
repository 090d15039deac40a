#pragma once

#include "core/Quillmere.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

// The restore file: records by language and kind of level, each as text of its own. The names are those of
// files that players have.
struct RestoreData : Record {
    struct SerializableObject {
        std::string _key, _json;
        static void Describe(TypeBuilder& type);
    };
    struct Container {
        std::string _key;
        std::vector<SerializableObject> _serializableData;
        static void Describe(TypeBuilder& type);
    };
    struct LanguageContainer {
        std::string _language;
        std::vector<Container> _containers;
        static void Describe(TypeBuilder& type);
    };

    std::string _appVerion;
    std::vector<Container> _containers;
    std::vector<SerializableObject> _globalContainer;
    std::vector<LanguageContainer> _languageContainer;

    static void Describe(TypeBuilder& type);
    std::vector<SerializableObject>& Records(const std::string& language, const std::string& gameType);
};

// The text under that key, made when it is missing.
std::string& JsonOf(std::vector<RestoreData::SerializableObject>& records, const std::string& key);

} // namespace Quillmere

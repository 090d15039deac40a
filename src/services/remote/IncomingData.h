#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"

#include <string>
#include <vector>

namespace Quillmere {

// A package of remote configuration: the JSON of each object by its class name.
struct IncomingData : Record {
    struct KeyPair {
        std::string Key, Value;
        static void Describe(TypeBuilder& type) { FIELDS(type, KeyPair, Key, Value); }
    };
    std::string _customUserPropertyString;
    std::vector<KeyPair> _serializableData;

    IncomingData() = default;
    // A later object of a class takes the place of an earlier one.
    IncomingData(std::string label, const std::vector<Shared<Record>>& configs);
    static void Describe(TypeBuilder& type) {
        FIELDS(type, IncomingData, _customUserPropertyString, _serializableData);
    }
    std::string GetSerializableData(const std::string& key) const; // empty when there is none
    std::vector<std::string> GetConfigsNames() const;
};

} // namespace Quillmere

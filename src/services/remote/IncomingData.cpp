/*
 * Packs configuration objects as JSON under their class names, and finds them again by that name.
 * The entries form a list searched from the front, in the order in which each class first
 * appeared.
 */
#include "services/remote/IncomingData.h"

#include "engine/data/JsonWriter.h"

#include <algorithm>

namespace Quillmere {

IncomingData::IncomingData(std::string label, const std::vector<Shared<Record>>& configs)
    : _customUserPropertyString(std::move(label)) {
    for (const auto& config : configs) {
        std::string name = TypeRegistry::Instance().Of(*config).name;
        auto known = std::ranges::find(_serializableData, name, &KeyPair::Key);
        // Inserting may move the list's storage, so the iterator is taken anew from insert before
        // the value is written through it.
        if (known == _serializableData.end()) known = _serializableData.insert(known, KeyPair{name, {}});
        known->Value = WriteJson(*config);
    }
}

std::string IncomingData::GetSerializableData(const std::string& key) const {
    auto found = std::ranges::find(_serializableData, key, &KeyPair::Key);
    return found == _serializableData.end() ? "" : found->Value;
}

std::vector<std::string> IncomingData::GetConfigsNames() const {
    std::vector<std::string> names;
    for (const auto& one : _serializableData) names.push_back(one.Key);
    return names;
}

} // namespace Quillmere

/*
 * Describes the fields of the restore file and finds records in it by language, then by kind of
 * level, then by key. Each lookup adds what is missing, so asking for a record also changes the
 * data.
 */
#include "services/restore/RestoreData.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void RestoreData::SerializableObject::Describe(TypeBuilder& type) {
    FIELDS(type, SerializableObject, _key, _json);
}
void RestoreData::Container::Describe(TypeBuilder& type) { FIELDS(type, Container, _key, _serializableData); }
void RestoreData::LanguageContainer::Describe(TypeBuilder& type) {
    FIELDS(type, LanguageContainer, _language, _containers);
}
void RestoreData::Describe(TypeBuilder& type) {
    FIELDS(type, RestoreData, _appVerion, _containers, _globalContainer, _languageContainer);
}

template <class T>
static T& FindOrAdd(std::vector<T>& list, std::string T::* member, const std::string& key) {
    // The first match wins. A new entry gets only its key, and the reference returned is good only
    // until the list grows again.
    for (T& one : list)
        if (one.*member == key) return one;
    T& added = list.emplace_back();
    added.*member = key;
    return added;
}

// On empty data, asking for en and daily adds a language en, a container daily within it, and
// returns that container's empty list.
std::vector<RestoreData::SerializableObject>& RestoreData::Records(const std::string& language,
                                                                   const std::string& gameType) {
    auto& container = FindOrAdd(_languageContainer, &LanguageContainer::_language, language);
    return FindOrAdd(container._containers, &Container::_key, gameType)._serializableData;
}

std::string& JsonOf(std::vector<RestoreData::SerializableObject>& records, const std::string& key) {
    return FindOrAdd(records, &RestoreData::SerializableObject::_key, key)._json;
}

} // namespace Quillmere

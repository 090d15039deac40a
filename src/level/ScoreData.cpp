#include "level/ScoreData.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void SerializableScoreData::KeyPair::Describe(TypeBuilder& type) { FIELDS(type, KeyPair, Key, Value); }

void SerializableScoreData::Describe(TypeBuilder& type) {
    FIELDS(type, SerializableScoreData, _restoredData, ReplayCostIndex, PreviousScoreLevel,
           FirstPlaceListIndex, PreviousActivePlayerScore);
}

void ScoreData::Restore() {
    const auto& from = *_serializableScoreData;
    _restoredData.clear();
    for (const auto& pair : from._restoredData) _restoredData.try_emplace(pair.Key, pair.Value);
    ReplayCostIndex = from.ReplayCostIndex;
    PreviousScoreLevel = from.PreviousScoreLevel;
    FirstPlaceListIndex = from.FirstPlaceListIndex;
    PreviousActivePlayerScore = from.PreviousActivePlayerScore;
}

Shared<Record> ScoreData::Serialize() {
    auto& to = *_serializableScoreData;
    to._restoredData.clear();
    for (const auto& [key, value] : _restoredData) to._restoredData.push_back({key, value});
    to.ReplayCostIndex = ReplayCostIndex;
    to.PreviousScoreLevel = PreviousScoreLevel;
    to.FirstPlaceListIndex = FirstPlaceListIndex;
    to.PreviousActivePlayerScore = PreviousActivePlayerScore;
    return _serializableScoreData;
}

} // namespace Quillmere

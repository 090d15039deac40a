/*
 * Keeps the outcome of a won level and JSON snapshots of level records. AppendRestoredData stores
 * the text of a record under its class name, and GetRestoreData gives it back for the same class.
 * Serialize and Restore carry the snapshots and four numbers through the mirror; the leaderboard
 * and the scores of the level are not among them.
 */
#include "level/ScoreData.h"

#include "core/Numbers.h"
#include "engine/data/Fields.h"
#include "engine/data/JsonWriter.h"

#include <stdexcept>

namespace Quillmere {

void SerializableScoreData::KeyPair::Describe(TypeBuilder& type) { FIELDS(type, KeyPair, Key, Value); }

void SerializableScoreData::Describe(TypeBuilder& type) {
    FIELDS(type, SerializableScoreData, _restoredData, ReplayCostIndex, PreviousScoreLevel,
           FirstPlaceListIndex, PreviousActivePlayerScore);
}

// The place in the list of first places goes on over all levels.
void ScoreData::Reset() {
    _serializableScoreData = MakeShared<SerializableScoreData>();
    _restoredData.clear();
    ScoreParameters.clear();
    PlayersLeaderboardScoreList.clear();
    MaxLevelScore = ActivePlayerScore = ActivePlayerLeaderboardPositionIndex = 0;
    ReplayCostIndex = PreviousScoreLevel = PreviousActivePlayerScore = 0;
}

void ScoreData::AppendRestoredData(IRestored& record) {
    // typeid of the reference gives the class of the object itself, not IRestored, so each class
    // has its own key.
    if (!_restoredData.try_emplace(ReadableName(typeid(record)), WriteJson(*record.Serialize())).second)
        throw std::logic_error("A snapshot of this record is there already");
}

const std::string& ScoreData::GetRestoreData(const IRestored& record) const {
    // Throws std::out_of_range when no snapshot of the class is there.
    return _restoredData.at(ReadableName(typeid(record)));
}

int ScoreData::GetWorstPlayersPercentageOfLeaderboard() const {
    // Alone on the list, the player counts as ahead of everyone; this also keeps the divisor above
    // 0.
    if (PlayersLeaderboardScoreList.size() < 2) return 100;
    double others = static_cast<double>(PlayersLeaderboardScoreList.size()) - 1;
    // In an ascending list of 5, index 3 has 3 of the 4 others below it: 75.
    return RoundToEven(ActivePlayerLeaderboardPositionIndex * 100.0 / others);
}

bool ScoreData::IsActivePlayerLeader() const {
    return ActivePlayerLeaderboardPositionIndex + 1 == static_cast<int>(PlayersLeaderboardScoreList.size());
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

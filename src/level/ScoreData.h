#pragma once

#include "level/IRestored.h"

#include <map>
#include <string>
#include <vector>

namespace Quillmere {

struct SerializableScoreData : Record {
    struct KeyPair {
        std::string Key, Value;
        static void Describe(TypeBuilder& type);
    };
    std::vector<KeyPair> _restoredData;
    int ReplayCostIndex = 0, PreviousScoreLevel = 0, FirstPlaceListIndex = 0, PreviousActivePlayerScore = 0;
    static void Describe(TypeBuilder& type);
};

// The score of the last won level, and the state of replays.
class ScoreData : public Entity, public IRestored {
public:
    struct ParameterScore {
        std::string name;
        int score;
    };
    std::vector<ParameterScore> ScoreParameters;  // in the order of their computation
    std::vector<int> PlayersLeaderboardScoreList; // ascending, the player among them
    int MaxLevelScore = 0, ActivePlayerScore = 0, ActivePlayerLeaderboardPositionIndex = 0;
    int ReplayCostIndex = 0, PreviousScoreLevel = 0, FirstPlaceListIndex = 0, PreviousActivePlayerScore = 0;

    Shared<Record> SerializableObject() const override { return _serializableScoreData; }
    void Reset() override;
    void Restore() override;
    Shared<Record> Serialize() override;

    // A level record as it stands; one of each class.
    void AppendRestoredData(IRestored& record);
    const std::string& GetRestoreData(const IRestored& record) const;
    int GetWorstPlayersPercentageOfLeaderboard() const; // how many did worse than the player
    bool IsSameLevel(int currentLevel) const { return currentLevel == PreviousScoreLevel; }
    bool IsActivePlayerLeader() const;
    bool IsHighestScore() const { return MaxLevelScore > 0 && ActivePlayerScore >= MaxLevelScore; }
    bool IsCurrentScoreBest() const { return PreviousActivePlayerScore < ActivePlayerScore; }

private:
    std::map<std::string, std::string> _restoredData; // snapshots of level records, by class name
    Shared<SerializableScoreData> _serializableScoreData = MakeShared<SerializableScoreData>();
};

} // namespace Quillmere

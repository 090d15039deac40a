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
    int ReplayCostIndex = 0, PreviousScoreLevel = 0, FirstPlaceListIndex = 0, PreviousActivePlayerScore = 0;

    Shared<Record> SerializableObject() const override { return _serializableScoreData; }
    void Reset() override { _serializableScoreData = MakeShared<SerializableScoreData>(); }
    void Restore() override;
    Shared<Record> Serialize() override;

private:
    std::map<std::string, std::string> _restoredData; // snapshots of level records, by class name
    Shared<SerializableScoreData> _serializableScoreData = MakeShared<SerializableScoreData>();
};

} // namespace Quillmere

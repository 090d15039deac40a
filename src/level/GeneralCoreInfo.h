/*
 * Holds the paid and completed state of a level, together with the plain mirror that is stored in
 * its place. The live class keeps the paid flags in a map by enum, the mirror as a list of name
 * and flag pairs; Serialize and Restore convert between them.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "engine/base/Event.h"
#include "level/IRestored.h"

#include <map>
#include <string>
#include <vector>

namespace Quillmere {

struct SerializableGeneralCoreInfo : Record {
    struct KeyPair {
        std::string Key;
        bool Value = false;
        static void Describe(TypeBuilder& type);
    };
    std::vector<KeyPair> _paidStatus;
    int LevelNumber = 0, ReplayedLevel = 0, ComboPaidLevel = 0;
    bool LevelCompleted = false;
    static void Describe(TypeBuilder& type);
};

// Which level was paid for, and whether it was completed.
class GeneralCoreInfo : public Entity, public IRestored {
public:
    Event<> LevelPaid;
    int SessionCompletedLevelCount = 0;        // since the program started
    int ReplayedLevel = 0, ComboPaidLevel = 0; // the last ones: what they paid is not paid again

    int LevelNumber() const { return _levelNumber; }
    bool LevelCompleted() const { return _levelCompleted; }
    void LevelPaidSuccess(GameTypeEnum type);
    void LevelComplete(GameTypeEnum type);
    bool IsLevelPaid(GameTypeEnum type) const;

    Shared<Record> SerializableObject() const override { return _serializableGeneralCoreInfo; }
    // Replaces the mirror object and leaves the live fields alone until Restore runs, so a mirror
    // taken earlier from SerializableObject goes stale.
    void Reset() override { _serializableGeneralCoreInfo = MakeShared<SerializableGeneralCoreInfo>(); }
    void Restore() override;
    Shared<Record> Serialize() override;

private:
    std::map<GameTypeEnum, bool> _gameTypePaidStatus;
    Shared<SerializableGeneralCoreInfo> _serializableGeneralCoreInfo =
        MakeShared<SerializableGeneralCoreInfo>();
    int _levelNumber = 0;
    // One flag for every game type: while it is true, IsLevelPaid says false for all of them.
    bool _levelCompleted = false;
};

} // namespace Quillmere

/*
 * Data kept for live events: a history for each event, the state of the active one, and the
 * butterfly items placed on a board. ModifierData holds ButterflyData, which has a list of
 * ButterflyInfo records looked up by game type, each with its own cells. Dates are stored as
 * binary numbers that start at 0.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

// Live events: what each one remembers, and the one that runs.
struct SerializableGeneralEventData : Record {
    std::string _id;
    int _rewardPoolIndex = 0, _showedCount = 0;
    static void Describe(TypeBuilder& type);
};

// Progress of one run of an event. _uniqId is kept beside _id, so a run can be told from the event
// it belongs to.
struct SerializableActiveEventData : Record {
    std::string _id, _uniqId;
    std::int64_t _endDateBinaryFormat = 0, _startedDateBinaryFormat = 0;
    int _stage = 0, _stageProgress = 0, _stageProgressToAdd = 0, _receivedRewardIndex = 0;
    int _lastReceivedRewardStage = 0;
    bool _rewardReceived = false, _transitionToNextStage = false;
    static void Describe(TypeBuilder& type);
};

struct SerializableCoreEventData : Record {
    std::vector<Shared<SerializableGeneralEventData>> _serializableGeneralEventsData;
    std::vector<std::string> _eventsActivationOrder;
    // Created with its owner, so the pointer is set even before an event has started; being
    // non-null does not show that one is active.
    Shared<SerializableActiveEventData> _serializableActiveEventData =
        MakeShared<SerializableActiveEventData>();
    std::int64_t _lastEventEndDateBinaryFormat = 0;
    static void Describe(TypeBuilder& type);
};

// Where the item of a live event lies on the board.
struct ButterflyCellInfo : Record {
    int Row = 0, Col = 0;
    bool IsSelected = false, IsAvailable = false;
    static void Describe(TypeBuilder& type);
};

struct ButterflyData : Record {
    struct ButterflyInfo : Record {
        std::vector<Shared<ButterflyCellInfo>> CellInfos;
        GameTypeEnum GameType{};
        // Together with GameLevel, the linked id decides in SetNewLevelInfo whether the stored
        // state still applies.
        std::string SelectedWord, LinkedEventUniqId;
        int GameLevel = 0, ItemCollectedCount = 0;
        static void Describe(TypeBuilder& type);
        void Clear(bool isClearItems);
        void SetLevel(GameTypeEnum type, int level);
        // Changes the link alone and clears nothing; SetNewLevelInfo calls it after the state has
        // been reset.
        void LinkEventUniqId(const std::string& id) { LinkedEventUniqId = id; }
    };
    std::vector<Shared<ButterflyInfo>> butterflyInfos;

    static void Describe(TypeBuilder& type);
    Shared<ButterflyInfo> GetButterflyInfo(GameTypeEnum type); // made when it is missing
    Shared<ButterflyInfo> AddButterFlyInfo(GameTypeEnum type, int level);
    // Begins anew unless it is that level's already, in that run of an event.
    void SetNewLevelInfo(GameTypeEnum type, int level, const std::string& eventUniqId);
    void Clear(GameTypeEnum type, bool isClearItems);
    void ClearAll(bool isClearItems);
};

struct ModifierData : Record {
    Shared<ButterflyData> butterflyData = MakeShared<ButterflyData>();
    static void Describe(TypeBuilder& type);
};

} // namespace Quillmere

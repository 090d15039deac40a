#pragma once

#include "core/data/RewardEnums.h"
#include "story/configs/ChapterEvent.h"
#include "story/dialogs/TalkerTypeEnum.h"

namespace Quillmere {

struct DialogGraph;
class MiniGameConfig;

ENUM(GameTaskType, Story, Renovation)
ENUM(LevelTypeEnum, Talk, Take, Examine, GiveItem, CrackCode, UseItem)
ENUM(LevelRewardEnum, None, Artifact, Message, MessagePart)

// One task of the story: what it costs, what plays when it is done, and what the player finds.
struct StoryLevelInfo : Record {
    struct StoryLevelInfoItem : Record {
        int ItemIndex = 0; // among the artifacts
        std::string ItemName;
        Shared<Sprite> customPreviewSprite; // in place of the artifact's picture
        static void Describe(TypeBuilder& type);
    };
    struct StoryLevelInfoCrackCode : Record {
        std::string crackCodeKey;
        static void Describe(TypeBuilder& type);
        char16_t GetCrackCode() const; // another one in each language
    };
    struct LevelReward : Record {
        struct ArtifactReward : Record {
            int ArtifactIndex = 0;
            std::string ArtifactName;
            static void Describe(TypeBuilder& type);
        };
        struct MessageReward : Record {
            int MessageIndex = 0;
            std::string MessageName;
            static void Describe(TypeBuilder& type);
        };
        struct MessagePartReward : Record {
            int MessageIndex = 0, MessagePartIndex = 0;
            std::string MessageName, MessagePartName;
            static void Describe(TypeBuilder& type);
        };
        LevelRewardEnum LevelRewardType{};
        Shared<MessagePartReward> messagePartReward;
        Shared<ArtifactReward> artifactReward;
        Shared<MessageReward> messageReward;

        LevelReward() = default;
        explicit LevelReward(LevelRewardEnum type);
        static void Describe(TypeBuilder& type);
        const Shared<ArtifactReward>& GetArtifact() const { return artifactReward; }
        const Shared<MessageReward>& GetMessage() const { return messageReward; }
        const Shared<MessagePartReward>& GetMessagePart() const { return messagePartReward; }
        bool IsThere() const; // has what its type says
    };
    static constexpr float MIN_X_SMART_POS = -270, MAX_X_SMART_POS = 380;

    GameTaskType gameTaskType{};
    LevelTypeEnum LevelType{};
    std::string levelNameKey;
    Shared<DialogGraph> dialogGraph;
    Shared<MiniGameConfig> miniGameConfig;
    bool useCustomIconSprite = false;
    Shared<Sprite> customIconSprite;
    int actionIndex = 0, storyActionIndex = 0;
    Shared<StoryLevelInfoItem> levelItemInfo;           // to give or to use
    Shared<StoryLevelInfoCrackCode> levelCrackCodeInfo; // a letter of a code
    bool UseSmartPosition = false;
    Vector2 SmartPosition; // of its button on the location
    bool UseSmartPositionForConfirm = false;
    Vector2 SmartPositionForConfirm;
    Shared<LevelReward> CurrentLevelReward;
    bool IsShowTalkerBeforeLevel = false; // stands beside the task
    TalkerTypeEnum TalkerBeforeLevelType{};
    std::string TalkerEmotionTagBeforeLevel;
    Shared<Sprite> TalkerBeforeSprite;
    int Cost = 500;
    RewardTypeEnum currencyType = RewardTypeEnum::Tickets;
    std::string _chapterEventGUID;                                   // the goal that it achieves
    std::vector<std::string> _listUpdatedDescriptionChapterGoalGUID; // goals whose text it carries on
    bool _isStoryClean = false;                                      // the first room is cleaned up with it

    static void Describe(TypeBuilder& type);
    std::string Title() const; // translated
    const Shared<StoryLevelInfoItem>& GetLevelItemInfo() const { return levelItemInfo; }
    const Shared<StoryLevelInfoCrackCode>& GetLevelCrackCodeInfo() const { return levelCrackCodeInfo; }
    const std::string& ChapterEventGUID() const { return _chapterEventGUID; }
    const std::vector<std::string>& UpdatedDescriptionChapterGoalGUID() const {
        return _listUpdatedDescriptionChapterGoalGUID;
    }
    bool IsStoryActionHasGoal() const { return !_chapterEventGUID.empty(); }
    bool IsStoryActionHasUpdatedGoalList() const { return !_listUpdatedDescriptionChapterGoalGUID.empty(); }
    Vector2 GetSmartPosition() const; // where it can be tapped

    // For editors.
    void SetSmartPosition(float x, float y);
    void SetPositionForConfirm(float x, float y);
    void SetLevelType(LevelTypeEnum type);
    void SetChapterEvent(const Shared<ChapterEvent>& goal);
    void AddChapterEventForUpdateDescription(ChapterEvent& goal);
    void RemoveChapterEventForUpdateDescription(ChapterEvent& goal);
};

} // namespace Quillmere

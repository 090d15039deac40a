/*
 * Describes a task for loading and keeps its parts consistent when it is edited. The type of a
 * task or reward decides which of its optional parts exist, so the setters and the reward's
 * constructor create them to match. Goals are linked by guid rather than by pointer, and the goal
 * itself carries a flag and a count that the editing methods update along with the task.
 */
#include "story/configs/StoryLevelInfo.h"

#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "minigames/MiniGameConfig.h"
#include "story/dialogs/DialogGraph.h"

#include <algorithm>

namespace Quillmere {

using LevelReward = StoryLevelInfo::LevelReward;

void StoryLevelInfo::StoryLevelInfoItem::Describe(TypeBuilder& type) {
    FIELDS(type, StoryLevelInfoItem, ItemIndex, ItemName, customPreviewSprite);
}
void StoryLevelInfo::StoryLevelInfoCrackCode::Describe(TypeBuilder& type) {
    FIELDS(type, StoryLevelInfoCrackCode, crackCodeKey);
}
void LevelReward::ArtifactReward::Describe(TypeBuilder& type) {
    FIELDS(type, ArtifactReward, ArtifactIndex, ArtifactName);
}
void LevelReward::MessageReward::Describe(TypeBuilder& type) {
    FIELDS(type, MessageReward, MessageIndex, MessageName);
}
void LevelReward::MessagePartReward::Describe(TypeBuilder& type) {
    FIELDS(type, MessagePartReward, MessageIndex, MessageName, MessagePartIndex, MessagePartName);
}
void LevelReward::Describe(TypeBuilder& type) {
    FIELDS(type, LevelReward, LevelRewardType, messagePartReward, artifactReward, messageReward);
}
void StoryLevelInfo::Describe(TypeBuilder& type) {
    FIELDS(type, StoryLevelInfo, gameTaskType, LevelType, levelNameKey, dialogGraph, miniGameConfig,
           useCustomIconSprite, customIconSprite, actionIndex, storyActionIndex, levelItemInfo,
           levelCrackCodeInfo, UseSmartPosition, SmartPosition, UseSmartPositionForConfirm,
           SmartPositionForConfirm, CurrentLevelReward, IsShowTalkerBeforeLevel, TalkerBeforeLevelType,
           TalkerEmotionTagBeforeLevel, TalkerBeforeSprite, Cost, currencyType, _chapterEventGUID,
           _listUpdatedDescriptionChapterGoalGUID, _isStoryClean);
}

char16_t StoryLevelInfo::StoryLevelInfoCrackCode::GetCrackCode() const {
    // Takes the first UTF-16 unit of the translation; with no key or an empty translation the
    // letter is X.
    auto text = crackCodeKey.empty() ? u"" : Letters::ToUtf16(Localization::Translate(crackCodeKey));
    return text.empty() ? u'X' : text.front();
}

// Makes only the part that fits the type; the others stay empty, and None makes nothing.
LevelReward::LevelReward(LevelRewardEnum type) : LevelRewardType(type) {
    if (type == LevelRewardEnum::Artifact) artifactReward = MakeShared<ArtifactReward>();
    if (type == LevelRewardEnum::Message) messageReward = MakeShared<MessageReward>();
    if (type == LevelRewardEnum::MessagePart) messagePartReward = MakeShared<MessagePartReward>();
}

// The type and the parts are separate fields, so a type can be set while its part is empty. Check
// this before using the part.
bool LevelReward::IsThere() const {
    switch (LevelRewardType) {
    case LevelRewardEnum::Artifact: return !!artifactReward;
    case LevelRewardEnum::Message: return !!messageReward;
    case LevelRewardEnum::MessagePart: return !!messagePartReward;
    case LevelRewardEnum::None: break;
    }
    return false;
}

std::string StoryLevelInfo::Title() const {
    return levelNameKey.empty() ? "" : Localization::Translate(levelNameKey);
}

Vector2 StoryLevelInfo::GetSmartPosition() const {
    // Only x is limited: 500 becomes 380 and -300 becomes -270, while y passes unchanged. The
    // stored position keeps its own value.
    return {std::clamp(SmartPosition.x, MIN_X_SMART_POS, MAX_X_SMART_POS), SmartPosition.y};
}

void StoryLevelInfo::SetSmartPosition(float x, float y) {
    SmartPosition = {x, y};
    UseSmartPosition = true;
}

void StoryLevelInfo::SetPositionForConfirm(float x, float y) {
    SmartPositionForConfirm = {x, y};
    UseSmartPositionForConfirm = true;
}

void StoryLevelInfo::SetLevelType(LevelTypeEnum type) {
    LevelType = type;
    bool isItem = type == LevelTypeEnum::GiveItem || type == LevelTypeEnum::UseItem;
    bool isCode = type == LevelTypeEnum::CrackCode;
    // Both parts are replaced on each call, even when the type stays the same, so an item or code
    // entered before is lost. Types other than these three end up with neither.
    levelItemInfo = isItem ? MakeShared<StoryLevelInfoItem>() : Shared<StoryLevelInfoItem>();
    levelCrackCodeInfo = isCode ? MakeShared<StoryLevelInfoCrackCode>() : Shared<StoryLevelInfoCrackCode>();
}

void StoryLevelInfo::SetChapterEvent(const Shared<ChapterEvent>& goal) {
    // An empty pointer unlinks the task by clearing the guid. A linked goal must be flagged, since
    // ChapterEventsConfig::ChapterEvents leaves out the ones that aren't.
    if (goal) goal->_used = true;
    _chapterEventGUID = goal ? goal->_guid : "";
}

void StoryLevelInfo::AddChapterEventForUpdateDescription(ChapterEvent& goal) {
    auto& goals = _listUpdatedDescriptionChapterGoalGUID;
    // A goal is listed at most once per task; a second try is logged and leaves the count alone,
    // so the count grows by one for each task that joins.
    if (std::ranges::find(goals, goal._guid) != goals.end())
        return Log::Error("Chapter event already in update list!");
    ++goal._actionDescriptionUpdateCount;
    goals.push_back(goal._guid);
}

void StoryLevelInfo::RemoveChapterEventForUpdateDescription(ChapterEvent& goal) {
    // The count falls only if the guid was really in the list, so removing a goal twice lowers it
    // once.
    if (std::erase(_listUpdatedDescriptionChapterGoalGUID, goal._guid)) --goal._actionDescriptionUpdateCount;
}

} // namespace Quillmere

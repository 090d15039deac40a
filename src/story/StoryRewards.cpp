/*
 * Books what a finished task brings into the save. Keep moves artifacts, letters and stickers,
 * while PayStep and PayChapter find a reward box in the balance and hand it to Pay. They read the
 * position from MainStory after it has moved on, which is why the chapter and episode boxes are
 * looked up one step back. GivedStoryAdditionalRewardList joins the two payments: PayStep notes
 * each gift in it and PayChapter empties it for the next chapter.
 */
#include "story/StoryRewards.h"

#include "core/Numbers.h"
#include "core/StringParser.h"
#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "economy/RewardPackage.h"
#include "economy/chests/ReceiveChests.h"
#include "engine/data/Log.h"
#include "story/ArtifactManager.h"
#include "story/MainStory.h"
#include "story/configs/MessagesConfig.h"
#include "story/configs/StoryLevelInfo.h"

#include <algorithm>

namespace Quillmere {

static MainStory& Story() { return *MainStory::Instance(); }

static Shared<EpisodeBalance> BalanceOf(int episode) {
    return RepositoryBase::ConfigRepository().Balance->GetEpisodeBalance(episode);
}

static std::string NameKeyOf(int artifactIndex) {
    auto artifact = ArtifactManager::Instance()->GetArtifactInfo(artifactIndex);
    if (!artifact) Log::Error("There is no artifact {}", artifactIndex);
    // An empty key stands for an unknown artifact; Keep tests for it before adding one.
    return artifact ? artifact->ArtifactNameKey : "";
}

static void KeepLetter(int index) {
    auto data = DataController::Instance()->GetStoryData();
    data->FoundedTornLetters.push_back(MakeShared<StoryData::TornLetterSaveData>(index));
    Increase(data->CountNewElementsForLetters);
}

// Letters are completed in the order in which they came.
static void KeepSticker(int partIndex) {
    auto data = DataController::Instance()->GetStoryData();
    const auto& messages = RepositoryBase::ConfigRepository().Messages->messageInfoList;
    for (std::size_t i = 0; i < std::min(data->FoundedTornLetters.size(), messages.size()); ++i) {
        auto& found = data->FoundedTornLetters[i]->StickersFoundedIndexes;
        // A letter with 3 missing words and 3 stickers is full, so the search goes on; with 2 it
        // takes this one.
        if (found.size() >= messages[i]->messagePartsList.size()) continue;
        found.push_back(partIndex);
        // Leaves at the first letter with room, so a sticker is stored once. If none has room,
        // nothing is stored and the counter stays.
        return Increase(data->CountNewElementsForLetters);
    }
}

void StoryRewards::Keep(const StoryLevelInfo& task) {
    bool usesItem = task.LevelType == LevelTypeEnum::GiveItem || task.LevelType == LevelTypeEnum::UseItem;
    // Independent of the reward below: one task can take an item away and give another.
    if (usesItem && task.levelItemInfo)
        ArtifactManager::Instance()->RemoveFoundedArtifact(NameKeyOf(task.levelItemInfo->ItemIndex));
    const auto& found = task.CurrentLevelReward;
    if (!found || !found->IsThere()) return;
    switch (found->LevelRewardType) {
    case LevelRewardEnum::Artifact:
        if (auto key = NameKeyOf(found->artifactReward->ArtifactIndex); !key.empty())
            ArtifactManager::Instance()->AddFindedArtifact(key);
        break;
    case LevelRewardEnum::Message: KeepLetter(found->messageReward->MessageIndex); break;
    case LevelRewardEnum::MessagePart: KeepSticker(found->messagePartReward->MessagePartIndex); break;
    case LevelRewardEnum::None: break;
    }
}

// A box can hold a chest and a list of items, and both are paid. The source names the occasion for
// each of them.
static void Pay(const RewardBox& box, const std::string& source) {
    if (box.IsUseChestReward()) ReceiveChests(box.GetChestType(), 1, source);
    auto package = RewardPackage::Earned(source);
    for (const auto& item : box.GetRewardList()) package.Add(*item);
    package.WithoutSave().Apply();
}

Shared<RewardBox> StoryRewards::PayStep() {
    auto balance = BalanceOf(Story().currentEpisode);
    auto chapter = balance ? balance->GetChapterReward(Story().currentChapter) : Shared<ChapterBalance>();
    // Once the chapter has ended, the position is in the next one while the counters still belong
    // to the old one, so the two do not fit together.
    if (!chapter || Story().IsChapterComplete) return {};
    int done = 0, all = 0;
    Story().GetProgressInChapter(done, all);
    auto& given = DataController::Instance()->GetGameData()->GivedStoryAdditionalRewardList;
    // The count of story and renovation tasks must match exactly. With gifts at 3 and 6, a count
    // of 3 pays the first and a count of 4 pays nothing.
    auto due = std::ranges::find(chapter->additionalRewards, done, [](auto& one) { return one->taskIndex; });
    if (due == chapter->additionalRewards.end() || std::ranges::find(given, done) != given.end()) return {};
    auto box = (*due)->GetRewardBox();
    // An empty box is not noted as given, and the caller gets none to show.
    if (!box || (!box->IsUseChestReward() && box->GetRewardList().empty())) return {};
    // Noted with the payment, so a second call at the same count gives nothing.
    given.push_back(done);
    Pay(*box, "story_task");
    return box;
}

void StoryRewards::PayChapter() {
    DataController::Instance()->GetProgressData()->Clear();
    // The next chapter counts from 0 again, so a gift at 3 must be free to be paid once more.
    DataController::Instance()->GetGameData()->GivedStoryAdditionalRewardList.clear();
    if (auto box = OfChapter()) Pay(*box, StringParser::ScreenNameFormation("ScreenChapterComplete"));
    if (!IsEpisodeShown()) return;
    if (auto box = OfEpisode()) Pay(*box, StringParser::ScreenNameFormation("ScreenEpisodeComplete"));
}

Shared<RewardBox> StoryRewards::OfChapter() {
    bool isOfPreviousEpisode = false;
    int chapter = Story().GetPrevChapterNumber(isOfPreviousEpisode);
    // If the chapter before was in another episode, its balance is there: from episode 2 this
    // reads episode 1.
    auto balance = BalanceOf(Story().currentEpisode - (isOfPreviousEpisode ? 1 : 0));
    return balance ? balance->GetChapterRewardBox(chapter) : Shared<RewardBox>();
}

// The story stands in the next one already, unless this was the last.
Shared<RewardBox> StoryRewards::OfEpisode() {
    // With currentEpisode 3 this is the box of episode 2, or of 3 itself once the story is
    // completed.
    auto balance = BalanceOf(Story().currentEpisode - (Story().IsStoryCompleted() ? 0 : 1));
    return balance ? balance->EpisodeRewardBox() : Shared<RewardBox>();
}

bool StoryRewards::IsEpisodeShown() {
    // An episode that ends with the story in episode 1 was the prologue, unless the story is
    // completed: then it was episode 1 itself.
    return Story().IsEpisodeComplete && (Story().currentEpisode != 1 || Story().IsStoryCompleted());
}

} // namespace Quillmere

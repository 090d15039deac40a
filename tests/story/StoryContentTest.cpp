/*
 * Walks through the story's configs without playing them: episodes, chapters, groups, tasks and
 * the talks inside tasks. The Read overloads call each other downwards, check links and counts on
 * the spot, and gather text keys, mini-game names and ways of telling in sets. Once all is read,
 * the test checks those sets as a whole, with every key looked up in every language. Reading must
 * follow the order of the story, because goals and found things are compared with what came
 * before.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/configs/SharedConfigs.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/LogLines.h"
#include "engine/platform/Localization.h"
#include "minigames/MiniGameConfig.h"
#include "minigames/MiniGameScreen.h"
#include "story/configs/ChapterEvent.h"
#include "story/configs/EpisodeInformation.h"
#include "story/configs/EpisodesConfig.h"
#include "story/configs/LocationInformation.h"
#include "story/configs/MessagesConfig.h"
#include "story/configs/StoryLevel.h"
#include "story/configs/StoryLevelInfo.h"
#include "story/configs/TalkerInfoConfig.h"
#include "story/dialogs/CutsceneNode.h"
#include "story/dialogs/Dialog.h"
#include "story/dialogs/DialogGraph.h"

#include <regex>
#include <set>

using namespace Quillmere;

// What the authors of the story have written.
struct StoryContentTest : testing::Test {
    // Members are built in this order: the game needs the folder, and the log has to listen before
    // the game starts to load.
    PlayerFolder folder;
    LogLines log; // tells of parts that cannot be loaded
    GameRun game{folder};
    std::set<std::string> texts, miniGames;
    std::vector<std::string> goals; // of the chapter
    std::size_t reached = 0;        // of them
    std::set<std::string> means;    // by which it is told
    // Unlike the goals, this is not cleared for a new chapter, as a thing found in one may be used
    // in a later one.
    std::set<int> found;
    int tasksCount = 0;

    void Read(const StoryLevelInfo& task) {
        SCOPED_TRACE(task.levelNameKey);
        auto& configs = RepositoryBase::ConfigRepository();
        texts.insert(task.levelNameKey);
        if (task.levelCrackCodeInfo) texts.insert(task.levelCrackCodeInfo->crackCodeKey);
        if (task.miniGameConfig) miniGames.insert(task.miniGameConfig->screenPrefab->Host().Name());
        if (task.UseSmartPositionForConfirm) means.insert("a bubble that makes room");
        if (task._isStoryClean) means.insert("a room that is cleaned");
        for (const auto& guid : task._listUpdatedDescriptionChapterGoalGUID)
            EXPECT_TRUE(std::ranges::find(goals, guid) != goals.end());
        // Goals have to be reached in the order in which the chapter lists them: the first task
        // with a goal must name goals[0], the next goals[1]. One task too many makes at() throw,
        // which fails the test.
        if (task.IsStoryActionHasGoal()) // the journal shows as many as were reached
            EXPECT_EQ(task._chapterEventGUID, goals.at(reached++));
        // Checked before this task's own reward is added, so a task cannot use the thing that it
        // brings itself.
        if (task.levelItemInfo)
            EXPECT_TRUE(found.contains(task.levelItemInfo->ItemIndex)) << "used before it is found";
        if (auto reward = task.CurrentLevelReward) {
            EXPECT_TRUE(reward->IsThere());
            if (auto thing = reward->artifactReward) {
                EXPECT_TRUE(configs.ArtifactsInfo->GetArtifactInfo(thing->ArtifactIndex));
                found.insert(thing->ArtifactIndex);
            }
            if (auto letter = reward->messageReward) {
                auto info = configs.Messages->GetMessageInfo(letter->MessageIndex);
                ASSERT_TRUE(info);
                if (info->messagePartsList.size() > 2) means.insert("a letter in pieces");
            }
        }
        if (task.dialogGraph) Read(*task.dialogGraph);
    }
    // Takes two passes, since a node may be named by one that stands later in the list. The first
    // gathers every name that an exit or a port leads to, with the start node counted as heard;
    // the second expects each node among them and each link to end at a real node. An empty exit
    // is allowed, an empty port is not.
    void Read(const DialogGraph& talk) {
        ASSERT_TRUE(talk.StartNode());
        std::set<std::string> heard{talk.StartNode()->name};
        for (const auto& node : talk.nodes) {
            heard.insert(node->exit);
            for (const auto& port : node->ports) heard.insert(port.node);
        }
        for (const auto& node : talk.nodes) {
            EXPECT_TRUE(heard.contains(node->name)) << node->name << " is never said";
            EXPECT_TRUE(node->exit.empty() || talk.Find(node->exit)) << node->exit;
            for (const auto& port : node->ports) EXPECT_TRUE(talk.Find(port.node)) << port.node;
            if (dynamic_cast<const CutsceneNode*>(node.Find())) means.insert("a cutscene");
            auto phrase = dynamic_cast<const Dialog*>(node.Find());
            if (!phrase) continue;
            // Each answer needs its own port to lead on, and a phrase without answers must have
            // none.
            EXPECT_EQ(phrase->enAnswers.size(), phrase->ports.size());
            if (!phrase->enAnswers.empty()) means.insert("answers");
            if (phrase->talkerMemoryCloud.IsUse()) means.insert("a memory");
            EXPECT_TRUE(phrase->talkerInfo.talkerSprite);
            EXPECT_TRUE(RepositoryBase::ConfigRepository().Talker->GetTalkerInformation(
                phrase->talkerInfo.talkerType));
            texts.insert(phrase->dialogText);
            texts.insert(phrase->enAnswers.begin(), phrase->enAnswers.end());
        }
    }
    void Read(const ChaptersInformation& chapter, int episode) {
        texts.insert(chapter.ChapterLocalizationName);
        goals.clear();
        reached = 0;
        auto known = chapter.ChapterEvents();
        ASSERT_TRUE(known);
        int number = 0;
        for (const auto& goal : *known) {
            // Ids count from 1 without gaps, in the order of the list.
            EXPECT_EQ(goal->_id, ++number);
            goals.push_back(goal->_guid);
            texts.insert(goal->_eventNameKey);
            texts.insert(goal->_descriptionKeyes.begin(), goal->_descriptionKeyes.end());
        }
        EXPECT_FALSE(goals.empty());
        int tasks = 0;
        for (int i = 0; i < chapter.StoryObjectsCount(); ++i) {
            auto group = chapter.GetCurrentStoryLevel(episode, i, false);
            ASSERT_TRUE(group) << chapter.GetStoryNameObject(i);
            // The tasks of an exception group are read like the others but count as none. Groups
            // of 1 and 2 tasks and an exception group thus need 1, 2, 0 in progressLevelsList and
            // 3 as StoryTasksCount.
            int count = group->IsExceptionLevel ? 0 : static_cast<int>(group->storyLevel.size());
            EXPECT_EQ(chapter.progressLevelsList.at(static_cast<std::size_t>(i)), count);
            tasks += count;
            for (const auto& task : group->storyLevel) Read(*task);
            if (auto place = group->LocationInfo) {
                if (place->IsNeedBlackout) means.insert("a dark place");
                if (place->locationType == LocationTypeEnum::SubLocation) means.insert("a place in a place");
            }
        }
        tasksCount += tasks;
        EXPECT_EQ(chapter.StoryTasksCount, tasks);
    }
};

TEST_F(StoryContentTest, IsWhole) {
    auto episodes = RepositoryBase::ConfigRepository().Episodes();
    // Episode 0 is the prologue and is not part of the count, hence the <=: a count of 2 means
    // reading 0, 1 and 2.
    for (int e = 0; e <= episodes->EpisodesCount(); ++e)
        for (const auto& chapter : episodes->GetEpisode(e)->chaptersInfo) {
            SCOPED_TRACE(chapter->ChapterLocalizationName);
            Read(*chapter, e);
        }
    // Optional texts leave an empty key in the set, which no language has to translate.
    texts.erase("");
    for (const auto& language : Localization::Languages()) {
        Localization::SetLanguage(language);
        for (const auto& key : texts) EXPECT_TRUE(Localization::Has(key)) << language << " lacks " << key;
    }
    // Each entry is a pattern that may match anywhere in a mini-game's name. Where it offers
    // alternatives, such as Bowl or CatCard, one of them is enough.
    for (const char* kind : {"Hog",
                             "Puzzle",
                             "Raise",
                             "Bowl|CatCard",
                             "TieRope",
                             "RestoreRoute|Road",
                             "Queue",
                             "Keys",
                             "Docs",
                             "Table",
                             "Tap(Masks|Pitchers)",
                             "HotelBugs",
                             "BreakMounts",
                             "Fireworks",
                             "Lamp",
                             "Eraser",
                             "Cut(Rope|Tape)",
                             "EnterCode|Call",
                             "FindCode",
                             "Chess",
                             "Bush",
                             "WordConnect"})
        EXPECT_TRUE(std::ranges::any_of(
            miniGames, [&](auto& name) { return std::regex_search(name, std::regex(kind)); }))
            << "No task plays " << kind;
    // The first two are lower bounds, so the story may grow. The third is exact: Read knows eight
    // means, and each must occur at least once. A new one added there has to be counted here.
    EXPECT_GE(tasksCount, 45);
    EXPECT_GE(miniGames.size(), 40u);
    EXPECT_EQ(means.size(), 8u);
    EXPECT_EQ(log.All(), "");
}

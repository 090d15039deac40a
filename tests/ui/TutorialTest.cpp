/*
 * Checks when tutorial steps are due, how they are shown, broken off and completed, and that the
 * configured lessons fit their levels. Some tests build conditions and configs by hand and ask
 * them directly. The others start the game from a saved folder, let the TutorialManager choose or
 * be given a step, and play taps and drags against it. Object names in the scripts and the
 * presence of a Canvas on a lifted object tell what is in front at that moment.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/configs/BalanceConfig.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "economy/chests/ChestDataHandler.h"
#include "engine/ui/Canvas.h"
#include "level/MainConfig.h"
#include "level/screens/GameScreen.h"
#include "minigames/wordconnect/MiniGameWordConnectConfig.h"
#include "shop/screens/ShopGemsScreen.h"
#include "ui/GUIController.h"
#include "ui/tutorial/AutoTutorialConfig.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

using namespace Quillmere;

namespace {

struct TutorialTest : ::testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;

    void Start() {
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
    }
    // Relies on this save bringing up a step as soon as the hub is entered. The tests that call it
    // then work on that step.
    Ref<GameTutorialStep> StartWithLesson() {
        folder.Save(
            R"("gameData":{"CurrentLevel":17},"dailyBonusData":{"NextDailyBonusTime":"3000000000000000000"})");
        Start();
        return TutorialManager::Instance()->CurrentStep();
    }
};

TutorialCondition Compares(TutorialConditionType type, const char* comparison, int value) {
    TutorialCondition condition;
    condition.conditionType = type;
    condition._operator = comparison;
    condition.value = value;
    return condition;
}

} // namespace

TEST_F(TutorialTest, StepsShowWhenTheirConditionsHold) {
    folder.StandAtLevel(5);
    Start();
    auto data = DataController::Instance();
    data->GetGameData()->CurrentTickets = 3;
    data->ChestDataHandler().AddPlayerChest(ChestType::small, false);
    using Type = TutorialConditionType;
    // An empty comparison does not hold even where both sides are 5.
    struct {
        Type type;
        const char* comparison;
        int value;
        bool holds;
    } cases[] = {
        {Type::GameLevel, ">=", 5, true},   {Type::GameLevel, "<", 5, false},
        {Type::GameLevel, "", 5, false},    {Type::StarsCount, "==", 3, true}, // they are tickets now
        {Type::ChestsCount, "==", 1, true}, {Type::CompletedStoryLevelsCount, ">", 0, false},
    };
    for (const auto& one : cases)
        EXPECT_EQ(Compares(one.type, one.comparison, one.value).IsCompleted(), one.holds)
            << NameOf(one.type) << one.comparison << one.value;

    // By its own value this would ask for 5 > 1000. With program values on, the 1000 is ignored
    // and the balance gives 5 > 4.
    auto balance = Compares(Type::GameLevel, ">", 1000);
    balance.useProgramValues = true;
    balance.programValueType = ProgramValueType::OpenRenovationsLevel;
    RepositoryBase::ConfigRepository().Balance->gameFeatureInfo->openRenovationsLevel = 4;
    EXPECT_TRUE(balance.IsCompleted());
}

TEST(TutorialConfigs, AStepTakesThePlaceOfTheOneWithItsNumber) {
    auto make = [](int step, const char* words) {
        auto made = MakeShared<Tutorial>();
        made->tutorialType = TutorialType::Chest;
        made->stepIndex = step;
        made->_descriptionKey = words;
        return made;
    };
    TutorialConfigs configs;
    // Three steps go in under the numbers 0, 2 and 2, so two remain and "new" has replaced "old".
    // Number 1 stays a gap.
    for (const auto& step : {make(0, "first"), make(2, "old"), make(2, "new")})
        configs.AddStepToGroups(step, true);
    EXPECT_EQ(configs.StandartTutorials().size(), 2u);
    EXPECT_FALSE(configs.GetTutorial(TutorialType::Chest, 1));
    EXPECT_EQ(configs.GetTutorial(TutorialType::Chest, 2)->_descriptionKey, "new");
    // The step was added with true, and asking with false must not find it.
    EXPECT_FALSE(configs.GetTutorial(TutorialType::Chest, 0, false));
}

// Any other word is a mistake while one is taught.
TEST_F(TutorialTest, TheFirstLessonsTeachWordsThatTheirLevelsHave) {
    folder.StandAtLevel(5);
    Start();
    auto& configs = RepositoryBase::ConfigRepository();
    auto story = Resources::Load<MiniGameConfig>("minigames/WordConnect");
    // Each lesson is paired with the levels it is played on, one container for each language. Its
    // steps 0 and 1 are both checked against the first level there.
    std::pair<TutorialType, std::vector<Shared<LevelsContainer>>> lessons[] = {
        {TutorialType::Word_In_Game_Board, configs.MainLevels()->_levelContainerList},
        {TutorialType::Intro, dynamic_cast<MiniGameWordConnectConfig&>(*story).levelsContainer}};
    for (const auto& [type, languages] : lessons)
        for (const auto& levels : languages)
            for (int step : {0, 1}) {
                auto lesson = configs.Tutorials->GetTutorial(type, step);
                // The cast to a reference throws if the configured step is of another type, so a
                // wrong config fails the test too.
                auto word = dynamic_cast<TutorialGameLevel&>(*lesson).GetTutorialWord(levels->_language);
                EXPECT_TRUE(levels->GetLevel(0)->GetLevelWordData(word)) << NameOf(type) << ": " << word;
            }
}

TEST_F(TutorialTest, ABrokenStepComesAgainACompletedOneDoesNot) {
    auto step = StartWithLesson();
    auto tutorials = TutorialManager::Instance();
    ASSERT_TRUE(step);
    EXPECT_TRUE(step->IsShow());
    auto calendar = FindShown("Calendar");
    EXPECT_TRUE(calendar->Get<Canvas>()); // in front
    // Breaking off takes the step from the screen but does not count as done, so its conditions
    // still hold.
    tutorials->BreakCurrentStep();
    EXPECT_FALSE(step->IsShow());
    EXPECT_TRUE(tutorials->CheckConditionsForTutorial(step));
    game->Play("wait 0.5\ntap Calendar\nwait 0.1");
    EXPECT_FALSE(calendar->Get<Canvas>());
    EXPECT_FALSE(tutorials->CheckConditionsForTutorial(step)); // the player did what it teaches

    // With this lock the default button must leave the step on show; it takes CompleteCurrentStep
    // to end it.
    step->_needLockClickActionForDarkImage = true;
    tutorials->ShowTutorial(step, {}, {});
    tutorials->ClickOnDefaultCompleteButton();
    EXPECT_TRUE(tutorials->IsShowTutorial());
    // Completion is asked for twice in a row, and a repeated call must leave nothing on show and
    // the step not due.
    for (int i = 0; i < 2; ++i) tutorials->CompleteCurrentStep();
    EXPECT_FALSE(tutorials->IsShowTutorial());
    EXPECT_FALSE(tutorials->CheckConditionsForTutorial(step));
}

TEST_F(TutorialTest, ALessonNeedsItsScreenInFrontAndTimeToBeRead) {
    folder.StandAtLevel(3);
    Start();
    game->Play("tap Play\nuntil ShuffleStep 10");
    // With the shop in front, the level's container must offer no steps, although the level itself
    // is still there.
    GUIController::Instance()->ShowScreen<ShopGemsScreen>(false); // as one that opens by itself
    game->Play("wait 1");
    EXPECT_FALSE(TutorialManager::Instance()->IsShowTutorial());
    EXPECT_TRUE(World::Find<GameScreen>()->GetDown<TutorialContainer>()->CheckTutorialsForShow().empty());
    // Once the shop is closed the step comes. A tap right after it and a drag about a second later
    // are both too early and leave it standing; the next tap ends it.
    game->Play("tap ShopGemsScreen/Panel/Close\nuntil ShuffleStep 5\ntap Dark\nwait 1\ndrag Dark 0 200");
    EXPECT_TRUE(FindShown("ShuffleStep"));
    game->Play("tap Dark\nwait 0.3");
    EXPECT_FALSE(FindShown("ShuffleStep"));
}

TEST_F(TutorialTest, WhoHasReadALessonMaySwipeItAway) {
    StartWithLesson();
    // The same drag that is too early after one second works after 2.1.
    game->Play("wait 2.1\ndrag Dark 0 200\nwait 0.3");
    EXPECT_FALSE(TutorialManager::Instance()->IsShowTutorial());
}

TEST_F(TutorialTest, AStepAfterATapMayLiftTheSameObjectAgain) {
    auto step = StartWithLesson();
    auto tutorials = TutorialManager::Instance();
    TutorialManager::Targets same{{FindShown("Journal")}, {}};
    tutorials->BreakCurrentStep();
    // The action given here lifts the same object again when the first step ends. Taking down the
    // first step must not remove the Canvas that the second one needs, which the last check looks
    // for.
    tutorials->ShowLiftedTutorial(step, same, {},
                                  Action::Free([=] { tutorials->ShowLiftedTutorial(step, same, {}, {}); }));
    game->Play("wait 0.8\ntap Dark\nwait 0.5");
    EXPECT_TRUE(tutorials->IsShowTutorial());
    EXPECT_TRUE(same.lifted[0]->Get<Canvas>());
}

TEST(AutoTutorial, ComesOnceAPeriodUntilItsEnd) {
    AutoTutorialConfig config;
    config._periods = {{10, DurationType::GameLevel, 5}, {2, DurationType::Chapters, 3}};
    config._isLimited = config._checkStarsCount = true;
    config._duration = 30;
    config._neededStarsCount = 1;
    // In chapter 1 the first period is due at level 10 and again 5 levels later, so at 15 but not
    // at 13. In chapter 2 it is the other way round: due at 13, not at 15. With no stars level 15
    // is not due either, and under the limit of 30 level 30 still is while 35 is not.
    struct {
        int level, chapter, stars;
        bool isDue;
    } cases[] = {{9, 1, 1, false},  {10, 1, 1, true},  {13, 1, 1, false}, {15, 1, 1, true},
                 {13, 2, 1, true},  {15, 2, 1, false}, {15, 1, 0, false}, {30, 1, 1, true},
                 {35, 1, 1, false}, {5, 2, 1, false}};
    for (const auto& one : cases)
        EXPECT_EQ(config.NeedShow(one.level, one.chapter, 0, one.stars), one.isDue)
            << one.level << " " << one.chapter << " " << one.stars;
}

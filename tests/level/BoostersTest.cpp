/*
 * Checks that boosters and extra words open, count, cost and pay what they should, mostly by
 * playing a fixed level through scripts. Each test puts a fresh player folder at a level, starts a
 * game on it and compares the booster service's counts with the letters still hidden in the
 * level's save. Tests that ask what lasts run a second game on the same folder, so the first one
 * has to be destroyed before. Counts are brought to a known number before they are compared, as a
 * player may own some already.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "level/BoardHints.h"
#include "level/BoosterPackage.h"
#include "level/BoosterService.h"
#include "level/BoostersConfig.h"
#include "level/GameControllerConnectWord.h"
#include "level/SessionGameBoardInfo.h"
#include "ui/tutorial/TutorialManager.h"

using namespace Quillmere;

namespace {

SessionGameBoardInfo& Session() { return *RepositoryBase::CoreRepository().WordConnectGameBoard; }
// Counts cells of the saved grid, not letters of words, so a cell where two words cross counts
// once. A level has to be running.
int Hidden() {
    int count = 0;
    for (const auto& row :
         World::Find<GameControllerConnectWord>()->CurrentActiveLevel->levelSaveData->characterGrid)
        count += static_cast<int>(std::ranges::count(row, LevelSaveData::Hidden));
    return count;
}
// The cells whose frame is lit are the ones that a hammer can be used on at that moment.
std::vector<Ref<WordBoardCell>> Framed() {
    auto cells = World::Find<WordBoardGrid>()->Host().GetAllDown<WordBoardCell>();
    std::erase_if(cells, [](auto& one) { return !one->IsFrameActivated(); });
    return cells;
}

} // namespace

TEST(Boosters, RevealLettersThatCountAndPay) {
    PlayerFolder folder;
    folder.StandAtLevel(9); // STONE NOTES* NOTE NOSE ONE TOE
    GameRun game(folder);
    game.EnterLevel();
    auto boosters = Service<BoosterService>();
    for (auto type : {BoosterType::Letter, BoosterType::Hammer, BoosterType::Fireworks})
        boosters->CheckAndAddCount(type, 9 - boosters->GetBoosterCount(type));

    int hidden = Hidden();
    game.Play("tap LetterSlot\nwait 1");
    EXPECT_EQ(Hidden(), hidden - 1);
    EXPECT_EQ(boosters->GetBoosterCount(BoosterType::Letter), 8);

    auto level = World::Find<GameControllerConnectWord>();
    auto notes = level->CurrentActiveLevel->levelData->GetLevelWordData("NOTES");
    // Letters are counted from 0, so this opens the O of NOTES.
    World::Find<BoardHints>()->ShowLetterForTargetHint(notes, 1);
    auto cell = level->GetWordBoardGrid()->GetWordBoardCells(*notes)[1];
    EXPECT_FALSE(cell->Host().Find("Coin")->IsSwitchedOn()); // it would show through the letter

    // The second tap on the slot takes the choice back, and a hammer that hit nothing is not
    // spent.
    game.Play("tap HammerSlot\nwait 0.5\ntap HammerSlot\nwait 0.5"); // thought better of it
    EXPECT_EQ(boosters->GetBoosterCount(BoosterType::Hammer), 9);

    game.Play("tap FireworksSlot\nwait 0.2\ntap FireworksSlot\nwait 3"); // the second one comes too soon
    EXPECT_EQ(boosters->GetBoosterCount(BoosterType::Fireworks), 8);
    EXPECT_GE(Session().FoundsWordCount(), 1);
    // Words that a booster completes count as found, and its use is no mistake of the player.
    EXPECT_EQ(Session().MistakesCount(), 0);

    // Eight fireworks are left, hence at most eight rounds. The screen is asked each time, because
    // the slot is gone once the level is won.
    for (int i = 0; i < 8 && Driver::GameHooks().screen() == "GameScreen"; ++i)
        game.Play("tap FireworksSlot\nwait 4");
    EXPECT_EQ(Driver::GameHooks().screen(), "ScreenLevelCompleted");
    EXPECT_EQ(DataController::Instance()->GetGameData()->CurrentLevel, 10);
}

TEST(Boosters, AHammerOpensItsCellForGood) {
    PlayerFolder folder;
    folder.StandAtLevel(9);
    // Declared outside the block, because the second game is compared with what the first one
    // left.
    int hidden = 0, hammers = 0;
    {
        GameRun game(folder);
        game.EnterLevel();
        auto boosters = Service<BoosterService>();
        boosters->CheckAndAddCount(BoosterType::Hammer, 1);
        // Opens all but three of the hidden letters: with 20 hidden, 20 - 3 = 17. The hammer then
        // has exactly three cells to offer.
        World::Find<BoardHints>()->ShowMultiHint(World::Find<GameControllerConnectWord>()->CurrentActiveLevel,
                                                 Hidden() - 3); // also where words cross
        game.Play("wait 2");
        hidden = Hidden(), hammers = boosters->GetBoosterCount(BoosterType::Hammer);
        game.Play("tap HammerSlot\nwait 0.5");
        // Has to stop the test on a wrong count, since back() on an empty list is undefined.
        ASSERT_EQ(Framed().size(), 3U);
        Framed().back()->OnClick();
        game.Play("wait 1.5");
        EXPECT_EQ(Hidden(), hidden - 1);
    }
    // The first game ended with its block, so this one knows only what was saved in the folder.
    GameRun game(folder);
    game.EnterLevel();
    EXPECT_EQ(Hidden(), hidden - 1);
    EXPECT_EQ(Service<BoosterService>()->GetBoosterCount(BoosterType::Hammer), hammers - 1);
}

TEST(Boosters, ThatAreBoughtLeaveTheCoinsOfAWordTheirWay) {
    PlayerFolder folder;
    folder.StandAtLevel(12);
    GameRun game(folder);
    game.EnterLevel();
    DataController::Instance()->GetGameData()->CurrentDiamond = 1000;
    // No fireworks are owned here, so the slot opens the shop window. That happens soon after
    // TRAIN, while its coin may still be flying.
    game.Play(
        "swipe TRAIN\nwait 0.5\ntap FireworksSlot\nuntil BuyBoosterScreen 3\nwait 0.6\ntap Buy\nwait 3");
    // The coin for TRAIN must have reached the counter in spite of the window and the bought
    // fireworks.
    EXPECT_EQ(FindShown("Panels/Money")->GetDown<Text>()->text, "1");
}

TEST(Boosters, AreNotSpentForNothingAndEndWithTheLevel) {
    PlayerFolder folder;
    folder.StandAtLevel(9); // STONE NOTES* NOTE NOSE ONE TOE
    GameRun game(folder);
    game.EnterLevel();
    auto boosters = Service<BoosterService>();
    boosters->CheckAndAddCount(BoosterType::Fireworks, 9 - boosters->GetBoosterCount(BoosterType::Fireworks));
    // Leaves two words of the level, STONE and NOSE.
    for (std::string word : {"NOTES", "NOTE", "ONE", "TOE"}) game.Play("swipe " + word + "\nwait 2");
    auto level = World::Find<GameControllerConnectWord>();
    level->BoosterUse(BoosterType::Hammer);
    // The hammer waits for a cell to be chosen, and this state is still open when the fireworks
    // win the level.
    EXPECT_TRUE(level->PlayerSelectingHint);
    for (int i = 0; i < 3; ++i) level->BoosterUse(BoosterType::Fireworks); // for two words
    // Two words were left, so the third use finds nothing to do and is free: 9 - 2 = 7.
    EXPECT_EQ(boosters->GetBoosterCount(BoosterType::Fireworks), 7);
    game.Play("until ScreenLevelCompleted 10");
    // The end of the level has to end the choice too, or it would outlast its board.
    EXPECT_FALSE(level->PlayerSelectingHint);
}

TEST(Boosters, AreBoughtOnceHoweverQuickTheTaps) {
    PlayerFolder folder;
    folder.StandAtLevel(9);
    GameRun game(folder);
    game.EnterLevel();
    DataController::Instance()->GetGameData()->CurrentDiamond = 500;
    auto boosters = Service<BoosterService>();
    // The service handle is captured by value, and the count is read anew at each call.
    auto letters = [=] { return boosters->GetBoosterCount(BoosterType::Letter); };
    while (letters() > 0) boosters->SpentBooster(BoosterType::Letter, 1, SpentSource::Level);
    game.Play("tap LetterSlot\nuntil BuyBoosterScreen 3\nwait 1");
    auto buy = FindShown("Pack2/Buy")->Get<Button>();
    // Clicks the button itself in 20 frames running, without the pauses of a script. The three
    // letters must be there after the first click, and the later ones must buy nothing.
    for (int i = 0; i < 20; ++i) {
        buy->Click();
        EXPECT_EQ(letters(), 3);
        game.Frame();
    }
}

TEST(Boosters, AreAlsoSoldInASmallWindow) {
    PlayerFolder folder;
    folder.StandAtLevel(9);
    GameRun game(folder);
    // Set before the level is entered, so that the setting is in place when the window is opened.
    RepositoryBase::ConfigRepository().Boosters->useSmallWindow = true;
    game.EnterLevel();
    auto boosters = Service<BoosterService>();
    auto letters = [=] { return boosters->GetBoosterCount(BoosterType::Letter); };
    while (letters() > 0) boosters->SpentBooster(BoosterType::Letter, 1, SpentSource::Level);
    game.Play("tap LetterSlot\nuntil BuyBoosterScreen 3\nwait 1");
    EXPECT_FALSE(FindShown("Pack1"));
    EXPECT_FALSE(FindShown("SmallCount")); // each of the two packs tells it
    game.Play("tap SmallPack1/Buy\nwait 1.5");
    EXPECT_EQ(letters(), 1);
}

// Whoever closes the game right after it has learned all the same.
TEST(Boosters, AreGivenOnceWithTheirLesson) {
    // lesson is the number of booster lessons that come before this one, and left is the count
    // once the lesson's booster has been used.
    struct {
        BoosterType type;
        int level, lesson, left;
    } cases[] = {{BoosterType::Letter, 4, 1, 2}, {BoosterType::Fireworks, 8, 3, 1}};
    for (auto [type, level, lesson, left] : cases) {
        PlayerFolder folder;
        folder.StandAtLevel(level);
        std::string name = NameOf(type), use = "until " + name + "Step 10\ntap " + name + "Slot";
        std::vector<int> hidden;
        // Two games on one folder: the first uses the booster in its lesson and is closed at once,
        // the second only enters the level. Both must see the same count and no lesson afterwards.
        for (const auto& play : {use, std::string("until Wheel 10\nwait 1")}) {
            GameRun game(folder);
            game.EnterHub();
            // Marks the earlier steps as done: for Fireworks with lesson 3 these are 0, 1 and 2.
            // Otherwise they would still be open for a player who was put straight at this level.
            for (int step = 0; step < lesson; ++step) // of the levels before
                TutorialManager::Instance()->SetComplete(TutorialType::Booster, step);
            game.Play("tap Play\n" + play);
            EXPECT_EQ(Service<BoosterService>()->GetBoosterCount(type), left) << name;
            EXPECT_FALSE(FindShown(name + "Step"));
            hidden.push_back(Hidden());
        }
        EXPECT_EQ(hidden[0], hidden[1]) << name; // what it has opened stays open
    }
}

TEST(Boosters, NeverCostMoreInALargerPack) {
    PlayerFolder folder;
    GameRun game(folder);
    for (const auto& booster : RepositoryBase::ConfigRepository().Boosters->_buyBoosterInfoList)
        for (const auto& pack : booster->boosterCostInfoList)
            EXPECT_LE(pack.BoosterCost, booster->boosterCostInfoList[0].BoosterCost * pack.BoosterCount)
                << NameOf(booster->BoosterType);
}

TEST(Boosters, AreCountedAndGrantedTogether) {
    PlayerFolder folder;
    folder.StandAtLevel(4);
    GameRun game(folder);
    auto boosters = Service<BoosterService>();
    std::vector<BoosterType> told;
    // Notes the order of the notices. The list must hold exactly two at the end, so the failed
    // spending above all must not send one.
    boosters->BoosterCountChanged.Add(
        Callback<BoosterType, int>::Free([&](BoosterType type, int) { told.push_back(type); }));
    EXPECT_TRUE(boosters->IsBoosterUnlocked(BoosterType::Letter));
    EXPECT_FALSE(boosters->IsBoosterUnlocked(BoosterType::Hammer));
    EXPECT_FALSE(boosters->SpentBooster(BoosterType::Letter, 1, SpentSource::Level)); // none there
    // None is no booster that could be owned, so giving it is refused with an exception instead of
    // being passed over.
    EXPECT_THROW(boosters->EarnBooster(BoosterType::None, 1, EarnedSource::Gift), std::exception);
    auto package = boosters->EarnPackage("chest");
    package->AddBooster(BoosterType::Hammer, 2)
        .AddBooster(BoosterType::Letter, 1)
        .AddBooster(BoosterType::Hammer, 1);
    package->ApplyChanges();
    // The two entries for the hammer add up, 2 + 1 = 3, though the hammer is still locked at this
    // level.
    EXPECT_EQ(boosters->GetBoosterCount(BoosterType::Hammer), 3);
    // One notice for each type, not for each entry, and Letter comes first although Hammer was
    // added first.
    EXPECT_EQ(told, (std::vector{BoosterType::Letter, BoosterType::Hammer}));
}

TEST(ExtraWords, FillTheJarUntilItPays) {
    PlayerFolder folder;
    folder.StandAtLevel(15); // GARDEN
    GameRun game(folder);
    game.EnterLevel();
    Session().AddFoundExtraWord("READ"); // in the level before
    // Begins a new board while READ stays known from the one before, so that swiping it again
    // brings nothing.
    Session().Setup();
    int diamonds = DataController::Instance()->GetGameData()->CurrentDiamond;
    int found = 0;
    for (std::string word : {"AGE", "READ", "DARE", "GRAND", "DEAR", "EARN", "RAGE"})
        if (Driver::GameHooks().screen() == "GameScreen") {
            game.Play("swipe " + word + "\nwait 2");
            game.PassTutorials();
            ++found;
        }
    // The sixth word, EARN, fills the jar, so RAGE is never reached.
    EXPECT_EQ(found, 6); // READ not again, and GRAND is on the board
    EXPECT_EQ(Session().MistakesCount(), 0);
    game.Play("until Continue 3\ntap Continue\nwait 4");
    EXPECT_EQ(DataController::Instance()->GetGameData()->CurrentDiamond, diamonds + 5);
    EXPECT_EQ(Driver::GameHooks().screen(), "GameScreen");
    // The count toward the next reward starts over once this one is taken.
    EXPECT_EQ(Session().RewardExtraWordCount(), 0);
}

TEST(ExtraWords, AreThoseOfTheChosenLanguage) {
    PlayerFolder folder;
    folder.StandAtLevel(5);
    GameRun game(folder);
    game.EnterHub();
    // The language is changed at the hub, before Play, so the level and its extra words are both
    // loaded in Russian.
    game.Play("tap OpenSettings\nwait 0.8\ntap ChangeLanguage\nwait 0.6\ntap Russian\ntap Close\nwait 0.6\n"
              "tap Close\nwait 1\ntap Play\nuntil Wheel 10\nwait 1.2");
    game.PassTutorials();
    game.Play("swipe ТОЛКИ\nwait 1\nswipe ЛСТ\nwait 1");
    // Of the two swipes only one is a word of the language.
    EXPECT_EQ(Session().FoundsExtraWordCount(), 1);

    GameManager::Instance()->CurrentLanguageType = LanguageTypeEnum::Turkish;
    GameManager::Instance()->LoadExtraWords(LanguageTypeEnum::Turkish);
    EXPECT_TRUE(GameManager::Instance()->IsExtraWord("KIRIK")); // whose small I has no dot
}

/*
 * Plays the game by script to check the bar of currencies and the settings that it opens. Each
 * test first writes a saved game, then starts a GameRun on that folder, and then sends taps and
 * asks which screen is in front. Between the taps the tests read and change live objects such as
 * the hub, the session and the user data, so the scripts and the direct changes act on the same
 * running game.
 */
#include "ui/TopBar.h"

#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/platform/Device.h"
#include "engine/platform/Localization.h"
#include "engine/ui/Text.h"
#include "level/MainConfig.h"
#include "level/SessionGameBoardInfo.h"
#include "ui/GUIController.h"
#include "ui/screens/MainScreen.h"

using namespace Quillmere;

namespace {

struct TopBarTest : ::testing::Test {
    PlayerFolder folder;
    // Declared after the folder and therefore destroyed before it, so the game ends while its
    // folder still exists.
    std::unique_ptr<GameRun> game;

    void StartAtLevel(int level) {
        // The save has to be written first, because the game is started on the folder in the next
        // line.
        folder.StandAtLevel(level);
        game = std::make_unique<GameRun>(folder);
    }
    std::string ScreenAfter(const std::string& script) {
        // The added wait gives the screen time to change before its name is read.
        game->Play(script + "\nwait 0.8");
        return Driver::GameHooks().screen();
    }
    static std::string TextOf(const char* name) { return FindShown(name)->Get<Text>()->text; }
};

} // namespace

TEST_F(TopBarTest, LeadsToWhereCurrenciesComeFromUnlessItsScreenIsBusy) {
    StartAtLevel(5);
    game->EnterHub();
    auto hub = GUIController::Instance()->FoundScreen<MainScreen>();
    auto bar = hub->GetTopBar();
    int told = 0;
    bar->ActivePanelClicked.Add(Action::Free([&] { ++told; }));

    // Neither a busy hub nor a bar that is not interactable lets a tap through: the screen stays,
    // and the count of clicks is still 0 afterwards.
    hub->isFlyingNewTask = true;
    for (auto* button : {"Money", "Diamonds", "Tickets", "OpenSettings"})
        EXPECT_EQ(ScreenAfter(std::string("tap ") + button), "MainScreen") << button;
    hub->isFlyingNewTask = false;
    bar->_interactable = false;
    EXPECT_EQ(ScreenAfter("tap Money"), "MainScreen");
    bar->_interactable = true;
    EXPECT_EQ(told, 0);

    bar->Init(hub, {.diamond = true, .tickets = true, .money = true, .settings = true}); // binds each once
    // Stars were not among the panels asked for in Init.
    EXPECT_FALSE(bar->IsCurrencyPanelEnable(RewardTypeEnum::Stars));
    for (auto [type, panel] : {std::pair{RewardTypeEnum::Money, "Money"},
                               {RewardTypeEnum::Diamond, "Diamonds"},
                               {RewardTypeEnum::Tickets, "Tickets"}})
        EXPECT_EQ(bar->GetCurrencyTransform(type)->Parent()->Name(), panel);
    EXPECT_EQ(ScreenAfter("tap Money"), "CoinsHintScreen");
    // With a second binding left from the repeated Init, a single tap would make this 2.
    EXPECT_EQ(told, 1);
    EXPECT_EQ(ScreenAfter("tap Close"), "MainScreen");
    EXPECT_EQ(ScreenAfter("tap Tickets"), "TicketsHintScreen");
    EXPECT_EQ(told, 2);
    EXPECT_EQ(ScreenAfter("tap Close"), "MainScreen");

    EXPECT_EQ(ScreenAfter("tap Diamonds"), "ShopGemsScreen");
    EXPECT_EQ(ScreenAfter("tap Close"), "MainScreen");
}

// From the hub the hint offers PlayLevel and leads into a level. Above a running level that button
// is absent, and a tap on the coin just closes the hint, after which the level takes input again.
TEST_F(TopBarTest, HintsLeadIntoALevelAndOnlyCloseAboveOne) {
    StartAtLevel(2);
    game->EnterHub();
    EXPECT_EQ(ScreenAfter("tap Tickets\nwait 0.8\ntap PlayLevel\nuntil Wheel 10\nwait 1"), "GameScreen");
    game->PassTutorials();
    EXPECT_EQ(ScreenAfter("tap Money"), "CoinsHintScreen");
    EXPECT_FALSE(FindShown("PlayLevel"));
    EXPECT_EQ(ScreenAfter("tap Coin"), "GameScreen");
    EXPECT_TRUE(GUIController::Instance()->CurrentScreen()->CanUseButton());
    EXPECT_TRUE(FindShown("Boosters"));
}

TEST_F(TopBarTest, SettingsKeepALevelInProgressForEachLanguage) {
    StartAtLevel(2);
    game->EnterLevel();
    // The same session object is read before and after each change of language, so its answers
    // follow the language chosen at that moment.
    auto& session = *RepositoryBase::CoreRepository().WordConnectGameBoard;
    game->Play("swipe NOW\nwait 1\ntap Gear\nwait 0.5\ntap Exit\nwait 2");
    ASSERT_EQ(session.FoundsWordCount(), 1);

    EXPECT_EQ(ScreenAfter("tap OpenSettings\nwait 0.8\ntap ChangeLanguage\nwait 0.6\ntap German"),
              "ScreenSettings");
    EXPECT_EQ(Localization::Language(), "German");
    // The word found in English does not count in German, though the level is still 2. Going back
    // to English brings the 1 back.
    EXPECT_EQ(session.FoundsWordCount(), 0);
    EXPECT_EQ(session.SessionLevel(), 2);
    game->Play("tap English");
    EXPECT_EQ(session.FoundsWordCount(), 1);
    EXPECT_EQ(ScreenAfter("tap Close"), "ScreenSettings"); // the choice of languages alone
    EXPECT_EQ(ScreenAfter("tap Close"), "MainScreen");
}

TEST_F(TopBarTest, TheHubOffersNoLevelThatTheChosenLanguageLacks) {
    // The player stands at level 24, and the lists are cut so that German ends at 23 while the
    // others have 24. Play must then be missing in German alone.
    StartAtLevel(24);
    for (const auto& levels : RepositoryBase::ConfigRepository().MainLevels()->_levelContainerList)
        levels->_levelsNames.resize(levels->_language == LanguageTypeEnum::German ? 23 : 24);
    game->EnterHub();
    // Closes twice, first the choice of languages and then the settings, so that the hub is in
    // front when Play is looked for.
    auto playsIn = [&](const std::string& language) {
        game->Play("tap OpenSettings\nwait 0.8\ntap ChangeLanguage\nwait 0.6\ntap " + language +
                   "\ntap Close\nwait 0.6\ntap Close\nwait 1");
        return FindShown("Play").Present();
    };
    EXPECT_FALSE(playsIn("German"));
    EXPECT_TRUE(playsIn("English"));
}

TEST_F(TopBarTest, SettingsSwitchAndTellWhoThePlayerIs) {
    StartAtLevel(2);
    game->EnterHub();
    auto data = DataController::Instance();
    data->getUserData()->userId = "0123456789abcdef";
    std::string copied;
    // Catches the text that the game would put on the clipboard.
    Part<Device>().setClipboard = [&](const std::string& text) { copied = text; };
    game->Play("tap OpenSettings\nwait 0.8\ntap Player\ntap Vibration\ntap Close\nwait 0.8");
    EXPECT_EQ(copied, "userID - 0123456789abcdef; facebookId - ; firebaseId - ");
    EXPECT_FALSE(data->GetSettingData()->useVibrations);
    // Changed while the settings are closed; the label must show the new id when they open again.
    data->getUserData()->userId = "short";
    game->Play("tap OpenSettings\nwait 0.8");
    EXPECT_EQ(TextOf("PlayerId"), "User ID: short");
}

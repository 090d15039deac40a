/*
 * Opens the daily level editor over a running game and steps through levels, boards and languages
 * by its buttons and its panel. The settings are cut down first, so that the expected numbers are
 * few and known.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "cheats/CheatLevelPanel.h"
#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "daily/DailyLevelsConfig.h"
#include "daily/GameBoardLogic.h"
#include "engine/LogLines.h"
#include "engine/objects/Templates.h"
#include "level/GameController.h"

using namespace Quillmere;

TEST(CheatLevelPanel, StepsThroughLevelsAndTheirBoards) {
    PlayerFolder folder;
    folder.StandAtLevel(25);
    GameRun game(folder);
    game.EnterHub();
    auto& levels = RepositoryBase::ConfigRepository().DailyLevels()->_dailyLevels[0]._gameLevels;
    levels.resize(3);
    // Added to the board that the third level already has, these make three, shown as 3.1 to 3.3.
    // It must happen before the editor is created.
    for (auto word : {"ANT", "WASP"}) {
        auto board = MakeShared<GameBoardSettings>();
        board->EnglishGameBoard->CurrentWords = {word};
        levels[2]->gameLevelInfo->GameBoardSettings.push_back(board);
    }
    Templates::Create("widgets/DailyEditor");
    game.Run(1.5);
    auto logic = GameManager::Instance()->GameController()->CurrentGameLogic();
    EXPECT_EQ(logic->ActiveLevelData()->Words()[0], "GRAPE");

    auto step = [&](const std::string& button, const std::string& number) {
        game.Play("tap " + button + "\nwait 0.3");
        EXPECT_EQ(FindShown("EditorLevel")->Get<Text>()->text, number);
    };
    // Starts from level 1; a level with a single board shows no second number.
    for (std::string number : {"2", "3.1", "3.2", "3.3"}) step("EditorNext", number);
    EXPECT_EQ(logic->ActiveLevelData()->Words()[0], "WASP");
    step("EditorNext", "1");
    // Going back past the first level lands on the last level's first board, not on 3.3.
    step("EditorPrevious", "3.1");
    step("EditorPrevious", "2");

    auto panel = CheatLevelPanel::Instance();
    // Six changes lead once round, back to English.
    for (std::string language : {"Turkish", "French", "Portuguese", "German", "Spanish", "English"}) {
        panel->ChangeLanguage(true);
        EXPECT_EQ(FindShown("EditorLanguageLabel")->Get<Text>()->text, language);
    }
    // Created only now, so that earlier lines are not counted.
    LogLines lines;
    panel->Check();
    EXPECT_EQ(lines.lines.size(), 3u) << lines.All(); // one for each board of the last level
}

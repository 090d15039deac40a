#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "level/SessionGameBoardInfo.h"

using namespace Quillmere;

namespace {

SessionGameBoardInfo& Session() { return *RepositoryBase::CoreRepository().WordConnectGameBoard; }

} // namespace

TEST(Combo, CanBeBoughtBackAfterAMistake) {
    PlayerFolder folder;
    folder.StandAtLevel(12); // TRAIN RAIN ANT TIN ART
    GameRun game(folder);
    auto& diamonds = DataController::Instance()->GetGameData()->CurrentDiamond;
    diamonds = 4;
    game.EnterLevel();
    game.Play("swipe RAIN\nwait 2\nswipe ANT\nwait 2\nswipe TIN\nwait 3");
    EXPECT_EQ(Session().ComboValue(), 1); // the first two words only warm up
    game.Play("swipe NIAT\nwait 3");
    EXPECT_EQ(Session().ComboValue(), 0);
    game.PassTutorials();

    game.Play("tap ComboRestore\nuntil ShopGemsScreen 3\nwait 1"); // a diamond is missing
    EXPECT_EQ(Session().ComboValue(), 0);
    EXPECT_EQ(diamonds, 4);
    diamonds = 12;
    game.Play("tap Close\nwait 2\ntap ComboRestore\nwait 2");
    EXPECT_EQ(Session().ComboValue(), 1);
    EXPECT_EQ(diamonds, 7);

    game.Play("swipe ART\nwait 0.1\nswipe TRAIN\nuntil ScreenLevelCompleted 15"); // two drops in a row
    EXPECT_EQ(Session().CompletedComboCount(), 1);
}

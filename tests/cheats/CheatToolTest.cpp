#include "cheats/CheatTool.h"

#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "engine/objects/Templates.h"

using namespace Quillmere;

namespace {

struct CountingPanel : BaseCheatPanel {
    int shown = 0;
    static void Describe(TypeBuilder& type) { type.Base<BaseCheatPanel>(); }
    void OnPanelShowed() override { ++shown; }
};

} // namespace

TEST(CheatTool, IsThereWhenTheFirstSceneNamesItAndOpensOnItsFirstTab) {
    PlayerFolder folder;
    folder.StandAtLevel(4);
    TypeRegistry::Instance().Add<CountingPanel>();
    GameRun game(folder, [](StartSettings& settings) {
        Files::Mount(TEST_FILES "/content");
        settings.cheatTool = Templates::Load("widgets/CheatTool");
    });
    EXPECT_TRUE(ZampUnifiedControl::Instance()->useCheatTool);
    game.EnterHub();
    auto tool = CheatTool::Instance();
    EXPECT_FALSE(FindShown("CheatWindow"));
    tool->ShowPanel();
    game.Play("until StatsPage 1\nwait 0.1\ntap ADS\nwait 0.1");
    EXPECT_TRUE(FindShown("AdsPage"));
    EXPECT_FALSE(FindShown("StatsPage"));
    game.Play("tap CheatClose\nwait 0.1");
    EXPECT_FALSE(FindShown("CheatWindow"));
    tool->ShowPanel();
    EXPECT_EQ(World::FindObject("StatsPage")->Get<CountingPanel>()->shown, 2);

    DataController::Instance()->GetGameData()->CurrentLevel = 9;
    game.Play("tap CheatClear\nuntil FirstWord 20");
    EXPECT_EQ(DataController::Instance()->GetGameData()->CurrentLevel, 1);
}

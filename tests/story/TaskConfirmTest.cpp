/*
 * Tests the bubble in which a task is confirmed, on a real hub but with a listener in place of the
 * screen that would take its calls. The listener and both actions write into one string, so a
 * single comparison tells which calls came, how often and in what order.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "engine/objects/Templates.h"
#include "story/hub/TaskConfirm.h"
#include "ui/GUIController.h"

using namespace Quillmere;
using enum ReversalType;

namespace {

// Writes down what the bubble tells its screen.
struct Listener : Component, IScreenWithTaskConfirm {
    std::string told;
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void ShowTaskConfirm(TaskConfirmContainer::TaskConfirmData) override {}
    void AcceptTask() override { told += "accept "; }
    void AbortTask() override { told += "abort "; }
};

struct TaskConfirmTest : testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;
    Ref<TaskConfirmContainer> bubble;
    Ref<Listener> screen;

    TaskConfirmTest() {
        folder.StandAtLevel(5);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        game->PassTutorials();
        auto page = &GUIController::Instance()->CurrentScreen()->Host();
        bubble = Templates::Create("widgets/TaskConfirm", page)->Get<TaskConfirmContainer>();
        screen = page->Add<Listener>();
    }
    void Show(Vector2 place, bool isTalker = false, bool isLowTalker = false) {
        // The words added here have no space after them, unlike those of the listener. The string
        // "accept done" thus proves that the screen was told before the action ran.
        bubble->Show(screen, {.targetObject = {},
                              .createPos = place,
                              .offset = {},
                              .iconSprite = {},
                              .nameText = {},
                              .completeAction = {screen.Find(), [this] { screen->told += "done"; }},
                              .isTalker = isTalker,
                              .isLowTalker = isLowTalker,
                              .abortAction = {screen.Find(), [this] { screen->told += "paid back"; }}});
    }
    // Measures from where the icon is now, so it can be called again after a draw that failed.
    void Draw(float dx, float dy) { // the icon, to that distance from its mark
        Vector2 way =
            FindShown("Mark")->WorldPosition() + Vector2{dx, dy} - FindShown("Panel/Icon")->WorldPosition();
        way = way * Transform::UnitsPerWorldUnit;
        game->Play("drag Panel/Icon " + std::to_string(way.x) + " " + std::to_string(way.y) + "\nwait 0.7");
    }
};

} // namespace

TEST_F(TaskConfirmTest, LiesAwayFromTheNearerEdge) {
    // The place decides the side: x -2 leans right, 0.5 leans left, and y -2 turns the bubble up
    // while -1.5 does not yet. For a talker the same corner gives another side, UpRight becoming
    // Down.
    struct {
        Vector2 place;
        bool isTalker, isLowTalker;
        ReversalType type;
    } cases[] = {{{-2, 0}, false, false, DownRight},  {{0, 0}, false, false, Down},
                 {{0.5f, 0}, false, false, DownLeft}, {{0.5f, -2}, false, false, UpLeft},
                 {{-2, -2}, false, false, UpRight},   {{-1.35f, -1.5f}, false, false, Down},
                 {{-2, -2}, true, false, Down},       {{-2, 0}, true, true, UpLeft}};
    for (const auto& one : cases) {
        Show(one.place, one.isTalker, one.isLowTalker);
        EXPECT_EQ(bubble->CurrentReversalType(), one.type) << one.place.x << " " << one.place.y;
    }
}

TEST_F(TaskConfirmTest, TheIconMustReachItsPlace) {
    Show({0, 0});
    game->Run(0.6);
    // This ends about 0.78 from the mark and is refused; the next, at about 0.64, is near enough.
    Draw(0.6f, 0.5f);
    EXPECT_TRUE(bubble->IsShow());
    Draw(0.5f, 0.4f);
    EXPECT_FALSE(bubble->IsShow());
    EXPECT_EQ(screen->told, "accept done");
}

TEST_F(TaskConfirmTest, IsAbortedOnce) {
    Show({0, 0});
    game->Run(0.6);
    bubble->Abort();
    // A second call must not pay the price back twice.
    bubble->Abort();
    game->Run(0.5);
    EXPECT_EQ(screen->told, "abort paid back");
}

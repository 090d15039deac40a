/*
 * Checks how a room item and its parts appear and are saved, how the copy is laid out against the
 * item, and when the dust effect reports back. The fixture builds a corner widget on the current
 * screen and takes the shelf from it; the tests drive these widgets directly and compare them with
 * each other or with the saved home.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "engine/data/Files.h"
#include "engine/objects/Templates.h"
#include "renovation/Renovation.h"
#include "renovation/room/RoomCurrentBuildItem.h"
#include "renovation/room/RoomItemBuildEffect.h"
#include "renovation/room/RoomItemWithModules.h"
#include "ui/GUIController.h"

using namespace Quillmere;

// A shelf with books on it, and the copy that shows their looks.
struct RoomItemsTest : testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;
    Ref<Object> corner;
    Ref<RoomItemWithModules> shelf;

    RoomItemsTest() {
        folder.StandAtLevel(5);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        // The content folder is mounted before any template is created by name.
        Files::Mount(TEST_FILES "/content");
        corner = Templates::Create("widgets/RoomCorner", &GUIController::Instance()->CurrentScreen()->Host());
        shelf = corner->GetDown<RoomItemWithModules>();
    }
};

TEST_F(RoomItemsTest, PartsFollowTheirItem) {
    auto books = shelf->Modules().front();
    // Item 3 of room 0 starts out not built, so neither the shelf nor its books may be drawn.
    shelf->Init(0, 3, false, 0);
    EXPECT_FALSE(shelf->Get<Image>()->IsEnabled());
    EXPECT_FALSE(books->Get<Image>()->IsEnabled());
    // Only the shelf is told, and the books have to follow it.
    shelf->Place(2);
    EXPECT_TRUE(books->Get<Image>()->IsEnabled());
    const auto& saved = Renovation::Instance()->CurrentHome()->Rooms.front()->RoomItems;
    ASSERT_EQ(saved.size(), 1u); // one thing, however many parts it has
    EXPECT_EQ(saved.front()->Index, 3);
    EXPECT_EQ(saved.front()->VariantIndex, 2);
}

TEST_F(RoomItemsTest, TheCopyLiesOverTheItem) {
    auto copy = corner->GetDown<RoomCurrentBuildItem>();
    auto books = shelf->Modules().front();
    // One part is handed over, so Part1 takes the place of the books and Part2 must be switched
    // off.
    copy->UpdateVariant({}, 1, false, {}, {Shared<Sprite>()});
    copy->UpdateRect(shelf->Rect(), {}, {books->Rect()});
    // The copy stands directly before the shelf among its siblings, while its own canvas carries
    // order 7.
    EXPECT_EQ(copy->Host().SiblingIndex() + 1, shelf->Host().SiblingIndex());
    EXPECT_EQ(copy->Host().AnchoredPosition(), shelf->Host().AnchoredPosition());
    EXPECT_EQ(copy->Host().Size(), shelf->Host().Size());
    EXPECT_EQ(copy->Get<Canvas>()->order, 7);
    EXPECT_TRUE(copy->Get<Image>()->keepAspect);
    EXPECT_EQ(corner->Find("Copy/Part1")->Size(), books->Host().Size());
    EXPECT_FALSE(corner->Find("Copy/Part2")->IsSwitchedOn());
}

TEST_F(RoomItemsTest, DustHidesWhatChanges) {
    std::string told;
    auto dust = Templates::Create("widgets/RoomDust", corner)->Get<RoomItemBuildEffect>();
    dust->Play(Action::Free([&told] { told += "full "; }), Action::Free([&told] { told += "end"; }));
    // The checks fall at 0.2, 0.6 and 1.6 seconds in all. The first callback must come between the
    // first two and the second one after 0.6, so what lies under the dust can change in between.
    game->Run(0.2); // thirteen clouds
    EXPECT_EQ(told, "");
    game->Run(0.4);
    EXPECT_EQ(told, "full ");
    game->Run(1);
    EXPECT_EQ(told, "full end");
}

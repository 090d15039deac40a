/*
 * Checks how story places are put on the hub and how they are recorded once announced. The first
 * test hands the spawner a place made by hand and then switches between blur, map and chests. The
 * second works on place records alone, which write to the story data of the running game.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "engine/data/Resources.h"
#include "renovation/map/HousesMap.h"
#include "story/MainStory.h"
#include "story/configs/LocationInformation.h"
#include "story/configs/LocationItemConfig.h"
#include "story/configs/StoryLevel.h"
#include "story/locations/LocationSpawner.h"

using namespace Quillmere;

TEST(LocationSpawner, ShowsAPlaceWithItsLight) {
    PlayerFolder folder;
    folder.StandAtLevel(5);
    GameRun game(folder);
    game.EnterHub();
    DataController::Instance()->getUserData()->oldUser = false;
    auto spawner = LocationSpawner::Instance();
    EXPECT_FALSE(FindShown("Location")); // new players see their home

    auto group = MakeShared<StoryLevel>();
    group->LocationInfo->locationBack = MakeShared<LocationItemConfig>();
    auto& art = *group->LocationInfo->locationBack;
    // The second ray gets a picture and the first gets none, so only Ray2 may appear.
    art.locationBackSprite = art.ray2Sprite = Resources::Load<Sprite>("art/locations/pier");
    spawner->LocationSpawn(group);
    game.Frame();
    EXPECT_TRUE(FindShown("Location"));
    EXPECT_TRUE(FindShown("Ray2"));
    EXPECT_FALSE(FindShown("Ray1"));

    GameManager::Instance()->OnStateBlurAction(true);
    game.Play("wait 0.3");
    EXPECT_TRUE(FindShown("Calm"));
    spawner->ShowMap();
    // The chests background switches the map off while it is up, and hiding it brings the map back
    // at once, without a frame in between.
    spawner->ShowChestsBackground();
    game.Play("wait 0.3");
    EXPECT_FALSE(spawner->HousesMap()->Host().IsSwitchedOn());
    spawner->HideChestsBackground();
    EXPECT_TRUE(spawner->HousesMap()->Host().IsSwitchedOn());
    EXPECT_FALSE(FindShown("Calm"));
}

TEST(LocationInfo, APlaceIsAnnouncedOnce) {
    PlayerFolder folder;
    GameRun game(folder);
    LocationInfo place, corner;
    place.locationNameKeyLocalization = "pier";
    corner.locationNameKeyLocalization = "pier.end";
    corner.LocationType = LocationTypeEnum::SubLocation;
    EXPECT_FALSE(place.IsShowingLocationNewScreen());
    // The second round must add nothing. Both places are recorded, which makes two entries and not
    // four, although the corner still answers that it was not shown.
    for (int i = 0; i < 2; ++i) {
        place.SetShowingLocationNewScreen();
        corner.SetShowingLocationNewScreen();
    }
    EXPECT_TRUE(place.IsShowingLocationNewScreen());
    EXPECT_FALSE(corner.IsShowingLocationNewScreen()); // it never counts
    EXPECT_EQ(DataController::Instance()->GetStoryData()->LocationFoundedArray.size(), 2u);
}

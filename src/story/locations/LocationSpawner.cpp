/*
 * Chooses and shows the picture behind the game, and fades the grounds that lie over it. The
 * choice comes from the story's progress: at first the player's home, later the location of the
 * current level or of the last completed one. A location brings its own aspect ratio and its
 * optional mirrors and rays. The chests' ground works together with the map and the blur: they are
 * changed while it covers them, so the order of its fade and those changes matters.
 */
#include "story/locations/LocationSpawner.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/data/Log.h"
#include "engine/data/Resources.h"
#include "engine/render/Textures.h"
#include "engine/ui/CanvasGroup.h"
#include "minigames/MiniGameController.h"
#include "renovation/Renovation.h"
#include "renovation/RoomContentConfig.h"
#include "renovation/map/HousesMap.h"
#include "renovation/room/BackgroundHomeSpawner.h"
#include "story/MainStory.h"
#include "story/configs/LocationInformation.h"
#include "story/configs/LocationItemConfig.h"
#include "story/configs/StoryLevel.h"

namespace Quillmere {

void LocationSpawner::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LocationSpawner, _backgroundHomeSpawner, _housesMap, _chestsBackground,
           anim, locationBack, blur, mobileBlur, locationBlackout, locationMirrors, locationRay1,
           locationRay2, locationRay3, locationRay4, aspectRatioList, backTwoSprite);
}

void LocationSpawner::OnCreate() {
    Part<Known>().instance = this;
    _locationInfoConfig = Resources::Load<LocationInfoConfig>("configs/LocationInfoConfig");
}

void LocationSpawner::OnStart() {
    // From here on a call of the manager's blur action ends in ChangeStateBlur, also when this
    // class makes the call itself.
    if (auto manager = GameManager::Instance())
        manager->OnStateBlurAction = {this, &LocationSpawner::ChangeStateBlur};
}

static Shared<LocationInformation> LocationOf(const Shared<StoryLevel>& group) {
    // Levels without a back picture give an empty result, so callers that got a location may use
    // its locationBack without another check.
    bool hasPictures = group && group->LocationInfo && group->LocationInfo->locationBack;
    return hasPictures ? group->LocationInfo : Shared<LocationInformation>();
}

// The task that it belongs to counts as done already, but is still being told.
static bool IsInMiniGame() {
    auto manager = GameManager::Instance();
    auto miniGames = manager ? manager->GetMiniGameController() : Ref<MiniGameController>();
    return miniGames && miniGames->CurrentMiniGameConfig();
}

static int CurrentEpisode() {
    auto story = MainStory::Instance();
    return IsInMiniGame() ? story->StoryCompletedData()->EpisodeNumber : story->currentEpisode;
}

// Where the story is, or was last.
static Shared<LocationInformation> CurrentLocation() {
    auto story = MainStory::Instance();
    // During a mini-game the current level is passed over, and the last completed one gives the
    // picture. The same holds when the current level has no picture of its own.
    auto location = IsInMiniGame() ? Shared<LocationInformation>() : LocationOf(story->CurrentStoryLevel());
    return location ? location : LocationOf(story->LastCompletedStoryLevel());
}

static Shared<Sprite> PictureOfHome() {
    auto renovation = Renovation::Instance();
    // Must come before SelectHomeIndex is read, or the picture could be that of a home chosen
    // earlier.
    renovation->UpdateSelectHome(); // as the hub will
    int home = renovation->SelectHomeIndex;
    auto art = renovation->RoomContent(home, 0);
    if (!art) return {};
    return renovation->IsRoomClean(home, 0) ? art->BackNormal() : art->BackMess();
}

void LocationSpawner::ReadAhead() {
    auto location = CurrentEpisode() > 0 ? CurrentLocation() : Shared<LocationInformation>();
    auto picture = location ? location->locationBack->locationBackSprite : PictureOfHome();
    if (picture) Textures::ReadAhead(*picture);
}

void LocationSpawner::LocationSpawn() {
    bool isOldUser = DataController::Instance()->getUserData()->oldUser;
    if (!isOldUser) SetLocationBlackout(false);
    // New users see their home whatever the episode, and old users see it until the episode number
    // is above zero.
    if (!isOldUser || CurrentEpisode() <= 0) return ShowHome();
    _backgroundHomeSpawner->DisableAll();
    auto location = CurrentLocation();
    if (!location) return;
    ShowLocation(*location->locationBack);
    // The location may ask for a blackout, but it is held back while the game is starting.
    SetLocationBlackout(location->IsNeedBlackout && !GameManager::Instance()->IsStartingGame);
}

void LocationSpawner::LocationSpawn(const Shared<StoryLevel>& storyLevel) {
    if (auto location = LocationOf(storyLevel)) ShowLocation(*location->locationBack);
}

void LocationSpawner::ShowHome() {
    locationBack->Host().SetActive(false);
    _backgroundHomeSpawner->Load();
}

void LocationSpawner::ShowLocation(const LocationItemConfig& art) {
    locationBack->sprite = art.locationBackSprite;
    locationBack->Host().SetActive(true);
    SetRatio(art.AspectRatio);
    const std::pair<Ref<Image>, Shared<Sprite>> overlays[] = {{locationMirrors, art.mirrorsSprite},
                                                              {locationRay1, art.ray1Sprite},
                                                              {locationRay2, art.ray2Sprite},
                                                              {locationRay3, art.ray3Sprite},
                                                              {locationRay4, art.ray4Sprite}};
    // An overlay that this location has no sprite for is switched off, so that the one before it
    // does not leave its mirrors or rays behind.
    for (const auto& [image, sprite] : overlays) {
        if (!image) continue;
        if (sprite) image->sprite = sprite;
        image->Host().SetActive(!!sprite);
    }
}

void LocationSpawner::SetRatio(float ratio) {
    for (const auto& fit : aspectRatioList)
        if (fit) fit->ratio = ratio;
}

void LocationSpawner::ShowAndHideHub(bool isShow) {
    constexpr float hubRatio = 0.462f;
    // Without a location there is no ratio to go back to, so the hub's is not set either.
    if (auto location = CurrentLocation()) SetRatio(isShow ? hubRatio : location->locationBack->AspectRatio);
}

void LocationSpawner::Show(bool useAnim) {
    // Playing is skipped while the animator is in either state, so repeated calls do not start the
    // animation again.
    if (!anim->IsIn("Show") && !anim->IsIn("Visible")) anim->Play(useAnim ? "Show" : "Visible");
}

void LocationSpawner::Hide(bool useAnim) {
    if (!anim->IsIn("Hide") && !anim->IsIn("Invisible")) anim->Play(useAnim ? "Hide" : "Invisible");
    _backgroundHomeSpawner->DisableAll();
}

void LocationSpawner::SetLocationBlackout(bool isActive) {
    if (locationBlackout) locationBlackout->SetActive(isActive);
}

void LocationSpawner::ShowMap() {
    // A map that is already on is left alone, and its houses are not shown afresh.
    if (_housesMap->Host().IsSwitchedOn()) return;
    Log::Info("Show map");
    _housesMap->Host().SetActive(true);
    _housesMap->FastShowHouses();
}

void LocationSpawner::HideMap() {
    Log::Info("Hide map");
    _housesMap->Host().SetActive(false);
}

// Comes and goes softly.
static Tween FadeGround(const Ref<Object>& ground, bool isActive) {
    auto group = ground->GetOrAdd<CanvasGroup>();
    // Only a ground that was off starts from clear. One caught in the middle of a fade goes on
    // from its present alpha, without a jump.
    if (!ground->IsSwitchedOn()) group->alpha = 0;
    ground->SetActive(true);
    // The ground stays on until the fade has ended, and only then is it switched off if it was
    // fading out. Callers kill their earlier fade first, so that two do not pull at one alpha.
    return Tween::Fade(group, isActive ? 1 : 0, 0.25f).OnEnd(Action::Free([ground, isActive] {
        ground->SetActive(isActive);
    }));
}

void LocationSpawner::ShowChestsBackground() {
    _chestsFade.Kill();
    _covering = CoverWithChests();
}

// What is behind changes unseen.
Routine LocationSpawner::CoverWithChests() {
    _chestsFade = FadeGround(_chestsBackground, true);
    // The map and the blur wait for the fade to end, since until then they can still be seen
    // through the ground.
    co_await _chestsFade;
    HideMap();
    GameManager::Instance()->OnStateBlurAction(true);
}

void LocationSpawner::HideChestsBackground() {
    // The routine is stopped first. If it were still waiting for its fade, it could later hide the
    // map and turn the blur on again after this method had undone both.
    _covering.Stop();
    _chestsFade.Kill();
    if (!DataController::Instance()->getUserData()->oldUser) ShowMap();
    // As long as the chests' ground is still on, the blur goes at once beneath it, and the fade
    // that follows uncovers the finished picture.
    GameManager::Instance()->OnStateBlurAction(false);
    _chestsFade = FadeGround(_chestsBackground, false);
}

void LocationSpawner::TryForceUpdateHomeBackground() {
    // The home is loaded again only if it is on screen and the story has not yet left it.
    if (MainStory::Instance()->currentEpisode <= 0 && _backgroundHomeSpawner->Host().IsSwitchedOn())
        _backgroundHomeSpawner->Load();
}

// Under the chests' background nobody sees it change.
void LocationSpawner::ChangeStateBlur(bool isActive) {
    auto ground = mobileBlur ? mobileBlur : blur;
    // Turning off a ground that is already off ends here; otherwise FadeGround would switch it on
    // just to fade it out.
    if (!ground || (!isActive && !ground->IsSwitchedOn())) return;
    _groundFade.Kill();
    if (!_chestsBackground->IsSwitchedOn()) {
        _groundFade = FadeGround(ground, isActive);
        return;
    }
    // A fade that was killed halfway may have left the alpha low, so it is made full before the
    // ground is switched at once.
    ground->GetOrAdd<CanvasGroup>()->alpha = 1;
    ground->SetActive(isActive);
}

} // namespace Quillmere

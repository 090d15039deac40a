/*
 * Covers the screen with groups of elements that grow in one after another, changes what is behind
 * them, and shrinks them away in reverse order. Appearance goes from cover to animation.
 * Disappearance starts with the animation, runs the caller's action under the cover, and then
 * either opens the loading screen for a needed download or goes on to the map.
 */
#include "story/locations/MapTransitionAppearanceEffect.h"

#include "core/GameManager.h"
#include "core/sound/SoundManager.h"
#include "engine/animation/Tween.h"
#include "services/dlc/DLCManager.h"
#include "story/MainStory.h"
#include "story/screens/ScreenMapTransition.h"
#include "ui/GUIController.h"
#include "ui/screens/LoadingScreen.h"

namespace Quillmere {

void MapTransitionAppearanceEffect::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), MapTransitionAppearanceEffect, appearanceGroups, staticBack,
           mapTransitionAnimGroup);
}

void MapTransitionAppearanceEffect::SetScaleForAll(float scale) {
    for (const auto& group : appearanceGroups)
        for (const auto& element : group.appearanceElements) element->SetScale(scale);
}

void MapTransitionAppearanceEffect::ScaleGroup(const AppearanceGroup& group, float scale) {
    SoundManager::PlayEffect(ClipType::Fabric);
    for (const auto& element : group.appearanceElements) Tween::Scale(element, {scale, scale}, SPEED);
}

Routine MapTransitionAppearanceEffect::PopIn() {
    for (const auto& group : appearanceGroups) {
        ScaleGroup(group, 1);
        // The wait sets the pace between groups. The scaling itself is not awaited, so a group may
        // still be growing when the next one starts.
        co_await Seconds(SPEED_CHANGE_GROUP);
    }
}

Routine MapTransitionAppearanceEffect::PopOut() {
    for (auto group = appearanceGroups.rbegin(); group != appearanceGroups.rend(); ++group) {
        ScaleGroup(*group, 0);
        co_await Seconds(SPEED_CHANGE_GROUP);
    }
}

Routine MapTransitionAppearanceEffect::Appearance() {
    ShowBack(false);
    ShowAnimation(false);
    // Elements must start from nothing, or those left at full size would have no growth to show.
    SetZeroScaleForAll();
    co_await PopIn();
    ShowBack(true);
    co_await Seconds(TIME_WAIT_AFTER_APPEARANCE);
    ShowBack(false);
    ShowAnimation(true);
    co_await PopOut();
}

Routine MapTransitionAppearanceEffect::Disappearance(Action hideAction) {
    ShowAnimation(true);
    SetZeroScaleForAll();
    co_await PopIn();
    // Called only after the last group has had its turn, so that what it hides goes away behind
    // the cover.
    hideAction();
    ShowBack(true);
    co_await Seconds(TIME_WAIT_AFTER_APPEARANCE);
    ShowBack(false);
    ShowAnimation(false);
    if (!TryDownloadEpisode()) IncludeMap();
}

bool MapTransitionAppearanceEffect::TryDownloadEpisode() {
    std::string bundle = DLCManager::Instance()->IsNeedDownloadContent();
    // No bundle name means nothing to load, and the caller goes on to the map.
    if (bundle.empty()) return false;
    GUIController::Instance()->FoundScreen<LoadingScreen>()->Init(
        bundle, {this, &MapTransitionAppearanceEffect::OnEpisodeDownloaded});
    GUIController::Instance()->ShowScreen<LoadingScreen>(false);
    return true;
}

void MapTransitionAppearanceEffect::OnEpisodeDownloaded() {
    // If the story has no next location to open, the player is taken out of the story level
    // instead.
    if (!MainStory::Instance()->TryOpenNextLocation()) GameManager::Instance()->TryExitFromStoryLevel(false);
}

Routine MapTransitionAppearanceEffect::IncludeMap() {
    Host().SetActive(true);
    // The map is opened while the elements still cover the screen, so that shrinking them uncovers
    // it.
    GetUp<ScreenMapTransition>()->OpenMap();
    co_await PopOut();
    co_await Seconds(TIME_WAIT_AFTER_APPEARANCE);
}

} // namespace Quillmere

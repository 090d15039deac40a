/*
 * Announces new chests and, when they are still owed, grants them. Init or InitReceived stores the
 * chest, its count and the closing action, and the continue button then fires the trigger "Add".
 * The methods registered in Describe do the rest: AddReward grants the chests and EndAddNewChest
 * hides the screen. The flag _isAdded, shared by the set-up and AddReward, decides whether a grant
 * is still due.
 */
#include "economy/chests/NewChestScreen.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "economy/chests/ChestDataHandler.h"
#include "economy/chests/ChestsConfig.h"
#include "economy/chests/ReceiveChests.h"
#include "engine/animation/Tween.h"
#include "engine/platform/Localization.h"

#include <fmt/format.h>

namespace Quillmere {

void NewChestScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), NewChestScreen, _continueBtn, _anim, _iconImage, _title, _nameText,
           _counterText, _hubPlace)
        .Method("AddReward", &NewChestScreen::AddReward)
        .Method("UpdateChestBadge", &NewChestScreen::UpdateChestBadge)
        .Method("StartFlyArtifact", &NewChestScreen::StartFlyArtifact)
        .Method("PlayAddArtifactSound", &NewChestScreen::PlayAddArtifactSound)
        .Method("EndAddNewChest", &NewChestScreen::EndAddNewChest)
        .Awaits("Add", "AddReward")
        .Awaits("Add", "EndAddNewChest");
}

void NewChestScreen::Init(ChestType type, Action closeAction, const std::string& source, int value) {
    _source = source;
    _closeAction = std::move(closeAction);
    _rewardChestCount = value;
    _rewardChestType = type;
    _isAdded = false;
    // Each set-up puts the flight back to the hub and the title back to the default, so FlyTo and
    // SetTitle have to come after it.
    _flightEnd = _hubPlace;
    _title->SetKey("chest.new");
    _counterText->text = value >= 2 ? fmt::format("x{}", value) : "";
    auto chest = RepositoryBase::ConfigRepository().Chests->GetChestsUI()->GetChestUI(type);
    // With no look for this type, the name and icon keep what they had; the fields for the grant
    // are already set by now.
    if (!chest) return;
    _nameText->text = Localization::Translate(chest->ChestNameKey());
    _iconImage->sprite = chest->Icon();
}

void NewChestScreen::InitReceived(ChestType type, Action closeAction, int value) {
    Init(type, std::move(closeAction), "", value);
    // This must follow Init, which clears the flag; the other way round AddReward would grant the
    // chests a second time.
    _isAdded = true;
}

void NewChestScreen::OnStart() { _continueBtn->clicked.Add(this, &NewChestScreen::Continue); }

void NewChestScreen::OnEnable() {
    SoundManager::PlayEffect(ClipType::NewItem);
    SoundManager::Instance()->ChangeMusicVolume(0.5f, 0.5f);
}

void NewChestScreen::OnHide() { SoundManager::Instance()->ChangeMusicVolume(1, 0.5f); }

void NewChestScreen::Continue() { _anim->SetTrigger("Add"); }

void NewChestScreen::AddReward() {
    // The flag is raised as it is read, so a repeated call grants nothing more until the next
    // Init.
    if (!std::exchange(_isAdded, true)) ReceiveChests(_rewardChestType, _rewardChestCount, _source);
}

void NewChestScreen::UpdateChestBadge() {
    auto& chests = DataController::Instance()->ChestDataHandler();
    chests.UpdatePlayerChests();
    chests.UpdateOnChestDataChanged(0);
}

// While the clip makes it small.
void NewChestScreen::StartFlyArtifact() {
    SoundManager::PlayEffect(ClipType::FlyDefault);
    Tween::Move(&_iconImage->Host(), _flightEnd->WorldPosition(), 0.5f).Ease(Easing::InQuad);
}

void NewChestScreen::PlayAddArtifactSound() { SoundManager::PlayEffect(ClipType::DropToJournal); }
// The action is moved out before hiding, so a second call has none left to pass on.
void NewChestScreen::EndAddNewChest() { Hide(std::exchange(_closeAction, {})); }

} // namespace Quillmere

/*
 * Shows the piggy bank either at rest or taking in a reward. SimpleActivate and ShowFill each
 * leave a flag that says whether a fill is due, and TryStartFillAnim, called by name from the
 * appearing clip, uses it up. StartFill changes the bank and saves, while ShowFill only displays
 * an amount already added. EndFill hands control to the level-completed screen.
 */
#include "shop/screens/PiggyBankContainer.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "level/screens/ScreenLevelCompleted.h"
#include "shop/PiggyBankController.h"
#include "ui/GUIController.h"

namespace Quillmere {

// The three methods are bound by string, so whatever calls them by name must be changed along with
// them.
void PiggyBankContainer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), PiggyBankContainer, anim, badjFull, addCountText, _fillCurrencyIcon_1,
           _fillCurrencyIcon_2, _addedCurrencyIcon, _coinSprite, _gemsSprite)
        .Method("TryStartFillAnim", &PiggyBankContainer::TryStartFillAnim)
        .Method("EndFill", &PiggyBankContainer::EndFill)
        .Method("PlayCoinsSound", &PiggyBankContainer::PlayCoinsSound);
}

void PiggyBankContainer::OnStart() {
    for (const auto& icon : {_fillCurrencyIcon_1, _fillCurrencyIcon_2, _addedCurrencyIcon})
        if (icon) icon->sprite = PiggyBankController::Instance()->UseGems() ? _gemsSprite : _coinSprite;
}

int PiggyBankContainer::RewardForLevel() { return PiggyBankController::Instance()->RewardForLevel(); }

void PiggyBankContainer::SimpleActivate() {
    // Clears a fill left over from earlier, or the clip would play it here.
    _needUseFillAnim = false;
    Host().SetActive(true);
    FullBadjEnable(DataController::Instance()->GetGameData()->CurrentPiggyBankGems >=
                   PiggyBankController::Instance()->MaxGemsCount());
}

void PiggyBankContainer::StartFill(int value) {
    // Fill changes the bank and returns whether it is full, which picks the clip and the badge.
    ShowFill(value, PiggyBankController::Instance()->Fill(value));
    DataController::Instance()->Save();
}

void PiggyBankContainer::ShowFill(int added, bool isFull) {
    _needUseFillAnim = true;
    _isDropCoins = isFull;
    // An added 5 reads "+5"; a full bank shows no number.
    addCountText->text = isFull ? "" : "+" + std::to_string(added);
    Host().SetActive(true);
    FullBadjEnable(isFull);
}

void PiggyBankContainer::FullBadjEnable(bool enable) {
    if (badjFull) badjFull->SetActive(enable);
}

void PiggyBankContainer::AnimateShow() {
    if (Host().IsActiveInScene()) anim->Play("Appearance");
}

void PiggyBankContainer::AnimateHide() {
    if (Host().IsActiveInScene()) anim->Play("Hide");
}

void PiggyBankContainer::TryStartFillAnim() {
    // Reading the flag also clears it, so a second call without a new ShowFill plays nothing.
    if (std::exchange(_needUseFillAnim, false)) anim->Play(_isDropCoins ? "DropCoins" : "Fill");
}

// The complete button is activated from here, so a fill clip that never calls this would not
// activate it.
void PiggyBankContainer::EndFill() {
    GUIController::Instance()->FoundScreen<ScreenLevelCompleted>()->ActivateCompleteButton();
}

void PiggyBankContainer::PlayCoinsSound() { SoundManager::PlayEffect(ClipType::Coins); }

} // namespace Quillmere

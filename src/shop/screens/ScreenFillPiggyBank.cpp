/*
 * Plays the scene in which the piggy bank takes its share of a level, then moves on to the
 * level-completed screen. The bank is filled before the animation starts, so the routine only
 * shows a result that already stands. Both the end of the routine and the skip button lead to
 * Leave, and _isSkip makes sure that just one of them does.
 */
#include "shop/screens/ScreenFillPiggyBank.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"
#include "level/screens/ScreenLevelCompleted.h"
#include "shop/PiggyBankController.h"
#include "ui/GUIController.h"
#include "ui/VeilHandover.h"

namespace Quillmere {

void ScreenFillPiggyBank::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ScreenFillPiggyBank, _veil, _anim, _piggyBankSkeleton,
           _piggyBankCountPanel, _addGemsCountText, _skipButton, _gemsDropEffect)
        .Method("ShowInfo", &ScreenFillPiggyBank::ShowInfo);
}

void ScreenFillPiggyBank::OnScreenCreated() {
    _skipButton->clicked.Add(this, [this] { Skip(); });
}

void ScreenFillPiggyBank::OnShow() {
    Log::Info("Show Fill Piggy");
    // The screen can be shown again, so the flag and the count panel are reset here.
    _isSkip = false;
    _piggyBankCountPanel->End();
    SoundManager::Instance()->StopMusic();
    SoundManager::PlayEffect(ClipType::OpenFillPiggyBank);
    Fill();
    _filling = PlayFilling();
}

void ScreenFillPiggyBank::Fill() {
    auto bank = PiggyBankController::Instance();
    // Changes the bank, so it must run once per showing; the balance read below already includes
    // the share.
    auto share = bank->TakeLevelShare();
    _isFull = share.isFull;
    _piggyBankCountPanel->SetCount(bank->GetCurrentBalance());
    _addGemsCountText->text = "+" + std::to_string(share.added);
}

// The waits add up to 5 seconds (1 + 1.3 + 0.7 + 1 + 1), whether the bank is full or not. A full
// bank drops gems instead of showing the added count.
Routine ScreenFillPiggyBank::PlayFilling() {
    _piggyBankSkeleton->Play("1_pig_begin");
    co_await Seconds(1);
    if (!_isFull) _anim->Play("AppearanceCount");
    _piggyBankSkeleton->Play("2_pig_actions");
    co_await Seconds(1.3);
    if (_isFull) _gemsDropEffect->Play();
    co_await Seconds(0.7);
    _piggyBankCountPanel->Appearance();
    auto bank = PiggyBankController::Instance();
    // The title appears only once the bank holds at least the minimum.
    if (DataController::Instance()->GetGameData()->CurrentPiggyBankGems >= bank->MinGemsCount())
        _anim->Play("AppearanceTitle");
    co_await Seconds(1);
    _piggyBankSkeleton->Play("3_pig_end");
    co_await Seconds(1);
    _isSkip = true; // too late for it
    Leave();
}

void ScreenFillPiggyBank::Skip() {
    // The first tap finds false and goes on; later taps, or one after the routine has ended, find
    // true and stop.
    if (std::exchange(_isSkip, true)) return;
    // Without this the routine would run on and call Leave a second time.
    _filling.Stop();
    _piggyBankCountPanel->End();
    Leave();
}

Task<> ScreenFillPiggyBank::Leave() {
    constexpr float fading = 0.5f;
    _anim->SetTrigger("Continue");
    // The veil is kept for the same half second that is waited below, so both use one constant.
    VeilHandover::Keep(_veil, fading);
    co_await Seconds(fading);
    GUIController::Instance()->ShowScreen<ScreenLevelCompleted>(false);
}

} // namespace Quillmere

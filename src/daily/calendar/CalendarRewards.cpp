/*
 * Leads a won day to its reward. The star lands, the bar fills and raises ProgressChanged, and
 * OnProgressBarFilled asks the selected month for a due reward. ShowBox then claims and grants it,
 * and OnRewardBoxClosed frees the way for another. _claimed holds the index throughout and serves
 * as the lock that IsHandingOut reports. Initialize must run before the rest, as it sets the
 * screen and the day source and subscribes to the bar.
 */
#include "daily/calendar/CalendarRewards.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "daily/DailyLevelInfo.h"
#include "daily/screens/CalendarScreen.h"
#include "engine/platform/Localization.h"
#include "ui/InfoPanelWithDescription.h"

namespace Quillmere {

void CalendarRewards::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CalendarRewards, _progressbar, _rewardBoxContainer, _giftInfoPanelPrefab,
           _starFlyObject, _boxScale, _finalBoxScale, _offsetRightPanelPosition, _offsetLeftPanelPosition);
}

void CalendarRewards::Initialize(Ref<CalendarScreen> screen) {
    _screen = std::move(screen);
    _dailyLevelInfo = &RepositoryBase::CoreRepository().DailyLevelInfo();
    _progressbar->ProgressChanged.Add(this, &CalendarRewards::OnProgressBarFilled);
}

CalendarMonth CalendarRewards::SelectedMonth() const {
    // Built anew at each call, so it follows a change of the selected month.
    return CalendarMonth(_dailyLevelInfo->CalendarDate());
}

void CalendarRewards::SetProgressbarInfo() {
    CalendarMonth month = SelectedMonth();
    _progressbar->Init(this, month.Reward(month.FinalIndex()));
    _progressbar->UpdateProgress(false);
    _progressbar->UpdateMiniBoxes();
}

bool CalendarRewards::TrySetMissingReward() {
    auto config = RepositoryBase::ConfigRepository().DailyLevels();
    int monthsBack = config->ShowPreviousMonths() ? config->PreviousMonthsCount() : 0;
    for (int back = 0; back <= monthsBack; ++back) {
        if (CalendarMonth(DateTime::Today().AddMonths(-back)).DueReward() < 0) continue;
        // Nothing is selected for back = 0, so the caller has to have the current month selected
        // already.
        if (back > 0) _dailyLevelInfo->SelectMonthBack(back);
        return true;
    }
    return false;
}

void CalendarRewards::StartAnimateFlyStarToProgressBar(const Ref<Object>& winningCell) {
    // Without a star the bar still has to fill, since its event is what starts the handing out.
    if (!winningCell) return OnStarToProgressBarAnimationCompleted();
    SoundManager::PlayEffect(ClipType::Fly);
    _starFlyObject->SetWorldPosition(winningCell->WorldPosition());
    _starFlyObject->SetActive(true);
    // The target is read once, before the bar grows: after HoldBackLastDay it is the end of the
    // bar without the new day.
    Tween::Move(_starFlyObject, _progressbar->FilledEnd(), 0.7f)
        .Ease(Easing::InOutCubic)
        .OnEnd({this, &CalendarRewards::OnStarToProgressBarAnimationCompleted});
}

void CalendarRewards::OnStarToProgressBarAnimationCompleted() {
    _starFlyObject->SetActive(false);
    _progressbar->UpdateProgress(true);
}

// Not before the screen stands, which reports again, and not while a box is being handed out.
void CalendarRewards::OnProgressBarFilled() {
    if (IsHandingOut() || !_screen->IsOpened()) return;
    CalendarMonth month = SelectedMonth();
    // Set before the mini box jumps, so a further ProgressChanged during the jump is turned away.
    // The month itself is marked only in ShowBox.
    _claimed = month.DueReward();
    // Buttons stay off while a reward is due and come back at once when there is none.
    _screen->SetCanUseButton(_claimed < 0);
    if (_claimed < 0) return;
    if (_claimed == month.FinalIndex())
        ShowBox(RewardBoxType::Red, _progressbar->FinalBoxTran(), _finalBoxScale);
    else
        ShowMiniBox(_claimed);
}

void CalendarRewards::ShowMiniBox(int index) {
    // The index of a reward is also its place among the bar's mini boxes, so these must have been
    // built by UpdateMiniBoxes; at() throws if the index is out of range.
    auto box = _progressbar->MiniBoxes().at(static_cast<std::size_t>(index));
    box->StartFlyJump({this, [this, box] { ShowBox(RewardBoxType::Green, &box->Host(), _boxScale); }});
}

// What is in the box belongs to the player from here on, in the save that marks it: the box only shows it.
void CalendarRewards::ShowBox(RewardBoxType boxType, const Ref<Object>& startFlyBoxPos,
                              Vector2 startFlyBoxScale) {
    CalendarMonth month = SelectedMonth();
    auto reward = month.Reward(_claimed);
    // The reward is read and claimed through the same _claimed index, which must stay unchanged
    // until the box closes.
    month.Claim(_claimed);
    _rewardBoxContainer->Init(reward, _screen->ScreenName, "");
    _rewardBoxContainer->GrantNow();
    _rewardBoxContainer->Show(boxType, {this, &CalendarRewards::OnRewardBoxClosed}, startFlyBoxPos,
                              startFlyBoxScale, TypeOpenBox::TapOpenBox_AutoFly, false, true);
    _screen->HideUI(true);
}

void CalendarRewards::OnRewardBoxClosed() {
    // Cleared before the screen is told, so that it finds IsHandingOut false and a new
    // ProgressChanged is let through.
    _claimed = -1;
    _progressbar->UpdateMiniBoxes();
    _screen->OnExitFromRewardContainer();
}

void CalendarRewards::CreateGiftInfoPanel(const Ref<Object>& target, int value) {
    // No bubble opens while the screen doesn't allow a day to be selected.
    if (_screen->CanSelectDay()) InfoPanelCreator::CreateGiftInfoPanel(target, value);
}

// The rewards stay on the screen: they lie towards its middle, further the more there are.
void CalendarRewards::OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) {
    // A cast to a reference: a prefab of another type would throw here instead of being passed
    // over.
    auto& bubble = dynamic_cast<InfoPanelWithDescription&>(panel);
    bubble.SetDescription(Localization::Format(_DESCRIPTION_KEY, value));
    float x = target->WorldPosition().x;
    // With the default offsets, three rewards at x = 2 give -200 * 3 = -600, and at x = -2 they
    // give 600. Between -1 and 1 the bubble stays centred on its target.
    float offset = x <= -1 ? _offsetLeftPanelPosition : x >= 1 ? _offsetRightPanelPosition : 0;
    bubble.SetFieldOffset(offset * static_cast<float>(GiftReward()->GetRewardList().size()));
}

} // namespace Quillmere

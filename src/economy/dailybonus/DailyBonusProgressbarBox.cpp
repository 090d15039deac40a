/*
 * Shows one box of the bar as open or closed, and a panel with its contents when the info button
 * is tapped. The open panel is kept on the bar, not here, so the boxes share it: whichever box is
 * tapped, an open panel is hidden first.
 */
#include "economy/dailybonus/DailyBonusProgressbarBox.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "economy/dailybonus/DailyBonusProgressBar.h"
#include "engine/data/Log.h"

namespace Quillmere {

void DailyBonusProgressbarBox::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), DailyBonusProgressbarBox, counterText, boxContainer, doneContainer,
           infoButton);
}

void DailyBonusProgressbarBox::Init(Ref<DailyBonusProgressBar> target, int newDayNumber, bool isAlreadyDone,
                                    const Shared<Quillmere::RewardBox>& reward, bool isLast) {
    targetProbressbar = std::move(target);
    dayNumber = newDayNumber;
    rewardBox = reward;
    _isLast = isLast;
    if (counterText) counterText->text = std::to_string(dayNumber);
    SetIsDone(isAlreadyDone);
    if (!infoButton) return;
    // Clearing the old handlers keeps a second Init from making one tap run twice, which would
    // open the panel and hide it at once.
    infoButton->clicked.RemoveAll();
    infoButton->clicked.Add(this, &DailyBonusProgressbarBox::OnInfoClicked);
}

void DailyBonusProgressbarBox::SetIsDone(bool done) {
    isDone = done;
    doneContainer->SetActive(isDone);
    boxContainer->SetActive(!isDone);
}

void DailyBonusProgressbarBox::OnInfoClicked() {
    SoundManager::PlayEffect(ClipType::Click);
    CreateGiftInfoPanel(&infoButton->Host(), 0);
}

void DailyBonusProgressbarBox::CreateGiftInfoPanel(const Ref<Object>& target, int) {
    Log::Info("CreateGiftInfoPanel");
    // A tap while a panel is open just closes it, even if it belongs to another box; opening this
    // one takes a further tap.
    if (auto open = targetProbressbar->CurrentGiftInfoPanel) return open->Hide(false);
    auto panel = Object::Copy(targetProbressbar->GiftInfoPanelPrefab(), &infoButton->Host());
    targetProbressbar->CurrentGiftInfoPanel = panel;
    panel->Host().SetActive(true);
    panel->Init(this, rewardBox);
    bool isAtLeftEdge = target->WorldPosition().x < -0.9f;
    // Being last goes before the test for the left edge, so such a box shifts its panel by -200
    // wherever it stands.
    panel->SetFieldOffset(_isLast ? -200 : isAtLeftEdge ? 180 : 0);
    int step = DataController::Instance()->GetDailyBonusData()->ProgressbarDayIndex;
    // The panel gets the number of steps still to go: a box on step 10 with the player on 7 gives
    // 3.
    if (auto described = panel.As<InfoPanelWithDescription>())
        described->SetDescription(dayNumber - step, true);
}

void DailyBonusProgressbarBox::HideGiftInfoPanel(bool isFast) {
    if (auto open = targetProbressbar->CurrentGiftInfoPanel) open->Hide(isFast);
}

// Without this the bar would go on holding the old panel, and later taps would try to hide it
// instead of opening a new one.
void DailyBonusProgressbarBox::OnDestoryGiftInfoPanel() { targetProbressbar->CurrentGiftInfoPanel = {}; }

} // namespace Quillmere

/*
 * Runs the choice of an item's look, from the first preview to confirming or closing. Initialize
 * wires the buttons, Setup hands over the item and the callbacks, and Show previews look 0 and
 * waits for the top bar before it lets clicks through. Setup has to come before Show, which uses
 * the item and the choose callback right away. _canUseButton guards the click handlers, and
 * _currentIndex carries the chosen look to the confirmation, the cost icon and the fail bubble.
 */
#include "renovation/screens/ChooseVariantPanel.h"

#include "core/ElementAt.h"
#include "core/configs/SharedConfigs.h"
#include "core/data/RewardItemInfo.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "renovation/HouseBalance.h"
#include "renovation/Renovation.h"
#include "renovation/RenovationBalanceConfig.h"
#include "renovation/room/RoomItemWithModules.h"
#include "renovation/screens/RoomItemButton.h"
#include "renovation/screens/RoomScreen.h"
#include "renovation/screens/room/RoomItemChoice.h"
#include "story/TaskController.h"
#include "ui/FailBubble.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"
#include "ui/tutorial/TutorialManager.h"

#include <algorithm>

namespace Quillmere {

namespace {

// The parts of an item with modules, in the same look.
struct ModuleLook {
    ChooseVariantPanel::Sprites sprites;
    RoomCurrentBuildItem::Rects rects;

    // An item without modules leaves both lists empty. Otherwise they are filled in step, so entry
    // i of each belongs to the same part.
    ModuleLook(const Ref<VisualRoomItem>& item, int variant) {
        auto whole = item.As<RoomItemWithModules>();
        if (!whole) return;
        for (const auto& module : whole->Modules()) {
            sprites.push_back(ElementAt(module->OwnVariants(), variant));
            rects.push_back(module->Rect());
        }
    }
};

Shared<Sprite> SecondPicture(const VisualRoomItem& item) {
    return item.DopImage() ? item.DopImage()->sprite : Shared<Sprite>();
}

} // namespace

void ChooseVariantPanel::Describe(TypeBuilder& type) {
    // EndHideAnim is tied to the clip by name and is what switches the panel's object off;
    // CloseAsync only starts the clip and waits.
    FIELDS(type.Base<Component>(), ChooseVariantPanel, _anim, _failBubbles, closeButton, confirmButton,
           roomButtons, _tutorialArrowVariantsContainer, _tutorialArrowSelect)
        .Method("EndHideAnim", &ChooseVariantPanel::EndHideAnim)
        .Awaits("Dialog_Hiding", "EndHideAnim");
}

void ChooseVariantPanel::Initialize() {
    // The panel has to sit below a RoomScreen, since the other methods use this reference without
    // a check.
    _roomScreen = Host().GetUp<RoomScreen>();
    auto& configs = RepositoryBase::ConfigRepository();
    _spritesConfig = configs.Sprites();
    _rewardSpritesConfig = configs.RewardSprites();
    _renovationBalanceConfig = configs.RenovationBalance;
    closeButton->clicked.Add(this, &ChooseVariantPanel::OnCloseButtonClicked);
    confirmButton->clicked.Add(this, &ChooseVariantPanel::OnConfirmButtonClicked);
    for (const auto& button : roomButtons) {
        button->Initialize();
        button->Clicked.Add(this, &ChooseVariantPanel::OnItemButtonClicked);
    }
    for (const auto& bubble : _failBubbles) bubble->Initialize();
}

void ChooseVariantPanel::Setup(Ref<VisualRoomItem> currentItem, ChooseAction chooseAction, Action closeAction,
                               Callback<int> confirmAction) {
    _currentItem = std::move(currentItem);
    _chooseAction = std::move(chooseAction);
    _closeAction = std::move(closeAction);
    _confirmAction = std::move(confirmAction);
    SetupDecorationButtons();
}

void ChooseVariantPanel::SetupDecorationButtons() {
    auto house = _renovationBalanceConfig->GetHouseBalance(Renovation::Instance()->CurrentHomeIndex());
    auto balance = house->GetBuildItemBalance(_currentItem->Index());
    // Button i stands for look i and payment entry i, so the order of roomButtons ties picture,
    // price and click together.
    for (int i = 0; const auto& button : roomButtons) {
        switch (balance->GetPaymentType(i)) {
        case PaymentType::Free: button->HideCostInfoPanel(); break;
        case PaymentType::Ads:
            button->SetCostInfoPanel(_spritesConfig->GetSprite("icn.ads"),
                                     Localization::Translate("infinity.offer.button"));
            break;
        case PaymentType::Currency:
            auto cost = balance->GetDecorationCostInfo(i);
            button->SetCostInfoPanel(_rewardSpritesConfig->GetRewardSprite(cost->rewardType),
                                     std::to_string(cost->rewardValue));
        }
        ++i;
    }
}

void ChooseVariantPanel::Show() {
    _canUseButton = false; // until it has come
    Host().SetActive(true);
    OnShow();
}

Task<> ChooseVariantPanel::OnShow() {
    // Look 0 is chosen anew on each Show, so an index left from an earlier item can't be confirmed
    // by mistake.
    ChooseVariant(0);
    UpdateUI();
    auto topBar = _roomScreen->GetTopBar();
    // Stays off while the panel is open; CloseAsync turns it on again.
    topBar->_interactable = false;
    co_await topBar->ShowAsync();
    _canUseButton = _isShow = true;
    _roomScreen->TryShowTutorials();
    // ChooseVariant(0) may already have put the arrow at _tutorialArrowSelect. This takes it back
    // to the looks, or hides both arrows when another step is running.
    PointAt(IsTaught() ? _tutorialArrowVariantsContainer : Ref<Object>());
}

// Leaves out ChooseVariant(0), so the look chosen before stays chosen.
void ChooseVariantPanel::RepeatShow() {
    Host().SetActive(true);
    _canUseButton = _isShow = true;
}

void ChooseVariantPanel::UpdateUI() {
    if (!_currentItem) return;
    for (int i = 0; const auto& button : roomButtons)
        button->SetItemSprite(ElementAt(_currentItem->SpriteVariants(), i++));
    // The rects of the parts do not depend on the look, so index 0 serves for all of them.
    _roomScreen->Get<RoomItemChoice>()->UpdateRectForCurrentBuildElement(
        _currentItem->Rect(), _currentItem->DopRect(), ModuleLook(_currentItem, 0).rects);
}

void ChooseVariantPanel::ChooseVariant(int currentButtonIndex) {
    _currentIndex = currentButtonIndex;
    for (int i = 0; const auto& button : roomButtons) button->SetSelectStateView(i++ == _currentIndex);
    // The room gets its sprite from OwnVariants, even where the buttons show overrides. The false
    // asks for the change with its animation.
    _chooseAction(ElementAt(_currentItem->OwnVariants(), _currentIndex), _currentIndex, false,
                  SecondPicture(*_currentItem), ModuleLook(_currentItem, _currentIndex).sprites);
    if (!IsTaught()) return;
    PointAt(_tutorialArrowSelect);
}

// An empty reference equals neither arrow, so PointAt({}) hides both.
void ChooseVariantPanel::PointAt(const Ref<Object>& shownArrow) const {
    for (const auto& arrow : {_tutorialArrowVariantsContainer, _tutorialArrowSelect})
        arrow->SetActive(arrow == shownArrow);
}

bool ChooseVariantPanel::IsTaught() {
    auto tutorials = TutorialManager::Instance();
    return tutorials->IsShowTutorial() && tutorials->CurrentStepType() == TutorialType::OpenFeature &&
           tutorials->CurrentStepIndex() == 2;
}

void ChooseVariantPanel::OnItemButtonClicked(Ref<RoomItemButton> button) {
    if (!_canUseButton) return;
    SoundManager::PlayEffect(ClipType::Click);
    // The button's place in the list is the number of the look: the third button gives 2.
    ChooseVariant(static_cast<int>(std::ranges::find(roomButtons, button) - roomButtons.begin()));
}

void ChooseVariantPanel::OnConfirmButtonClicked() {
    if (!_canUseButton) return;
    // Locked before the callback runs, so a second tap can't confirm twice. InteractableEnable,
    // RepeatShow or a finished Show lifts the lock again.
    _canUseButton = false;
    ConfirmVariant();
}

void ChooseVariantPanel::ConfirmVariant() {
    PointAt({});
    if (IsTaught()) TutorialManager::Instance()->CompleteCurrentStep();
    SoundManager::PlayEffect(ClipType::SetObject);
    _confirmAction(_currentIndex);
}

void ChooseVariantPanel::OnCloseButtonClicked() {
    // Reads the flag and clears it in one go, so further taps do nothing while the top bar is
    // hiding.
    if (std::exchange(_canUseButton, false)) OnCloseClick();
}

Task<> ChooseVariantPanel::OnCloseClick() {
    // The owner hears of the closing at once; the room's UI and the panel itself follow only after
    // the top bar has gone.
    _closeAction();
    auto topBar = _roomScreen->GetTopBar();
    co_await topBar->HideAsync();
    topBar->_interactable = true;
    ClearData();
    Close();
}

// Brings back the room's UI and clears the current task. The panel's own item and callbacks stay
// until the next Setup.
void ChooseVariantPanel::ClearData() {
    Log::Info("Clear Data in ChoiceRoomItemScreen");
    _roomScreen->ShowUI(true, {});
    TaskController::Instance()->SetCurrentTaskInfo({});
}

Task<> ChooseVariantPanel::CloseAsync() {
    _roomScreen->GetTopBar()->_interactable = true;
    AnimateHide();
    // Both flags fall as the animation starts, so IsShow is already false while the panel can
    // still be seen. Whoever awaits the task goes on after the length of the clip.
    _canUseButton = _isShow = false;
    co_await Seconds(_anim->ClipLength("Dialog_Hiding"));
}

void ChooseVariantPanel::AnimateHide() { _anim->Play("Dialog_Hiding"); }

Ref<Object> ChooseVariantPanel::CostIconTransform() const {
    return roomButtons[static_cast<std::size_t>(_currentIndex)]->IconCenter();
}

// The bubbles run in the same order as the buttons, and there must be one for each look that can
// be chosen.
void ChooseVariantPanel::ShowFailBubble(const std::string& textKey) {
    _failBubbles[static_cast<std::size_t>(_currentIndex)]->SetText(textKey).Show();
}

} // namespace Quillmere

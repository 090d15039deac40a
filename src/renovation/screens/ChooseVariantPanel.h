#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Button.h"
#include "renovation/room/VisualRoomItem.h"

namespace Quillmere {

class FailBubble;
class RenovationBalanceConfig;
class RoomItemButton;
class RoomScreen;
struct RewardSpritesConfig;
struct SpritesConfig;

// Lets the player choose how an item looks: it shows in the room at once, and is paid for on confirmation.
class ChooseVariantPanel : public Component {
public:
    using Sprites = VisualRoomItem::Sprites;
    // The look, its number, whether it comes without animation, the second picture, the parts.
    using ChooseAction = Callback<Shared<Sprite>, int, bool, Shared<Sprite>, Sprites>;

    static void Describe(TypeBuilder& type);
    void Initialize();
    void Setup(Ref<VisualRoomItem> currentItem, ChooseAction chooseAction, Action closeAction,
               Callback<int> confirmAction);
    void Show();
    void RepeatShow(); // as it was, after another screen covered it
    void Close() { CloseAsync(); }
    Task<> CloseAsync();
    void ChooseVariant(int currentButtonIndex);
    void UpdateUI();
    void ShowFailBubble(const std::string& textKey); // on the chosen look
    void InteractableEnable(bool enable) { _canUseButton = enable; }
    void AnimateHide();
    void EndHideAnim() { Host().SetActive(false); }

    Ref<Object> CostIconTransform() const;
    int CurrentIndex() const { return _currentIndex; }
    bool IsShow() const { return _isShow; }

private:
    static bool IsTaught(); // by the step that explains looks
    void SetupDecorationButtons();
    void PointAt(const Ref<Object>& shownArrow) const; // or at none
    Task<> OnShow();
    void OnItemButtonClicked(Ref<RoomItemButton> button);
    void OnConfirmButtonClicked();
    void ConfirmVariant();
    void OnCloseButtonClicked();
    Task<> OnCloseClick();
    void ClearData();

    Ref<Animator> _anim;
    std::vector<Ref<FailBubble>> _failBubbles;
    Ref<Button> closeButton, confirmButton;
    std::vector<Ref<RoomItemButton>> roomButtons;
    Ref<Object> _tutorialArrowVariantsContainer, _tutorialArrowSelect;

    Ref<RoomScreen> _roomScreen;
    Ref<VisualRoomItem> _currentItem;
    Shared<SpritesConfig> _spritesConfig;
    Shared<RewardSpritesConfig> _rewardSpritesConfig;
    Shared<RenovationBalanceConfig> _renovationBalanceConfig;
    ChooseAction _chooseAction;
    Action _closeAction;
    Callback<int> _confirmAction;
    int _currentIndex = 0;
    bool _canUseButton = true, _isShow = false;
};

} // namespace Quillmere

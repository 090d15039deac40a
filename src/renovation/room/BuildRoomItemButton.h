/*
 * Holds what a single task button needs between being set up and being paid for. Room creates the
 * button and passes in its callbacks, so the button reports taps and payments without knowing who
 * handles them. Init has to come before a click or a confirmation, because both call the stored
 * callbacks directly. The getters let those handlers read the price, place and kind of task from
 * the button they receive.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/SpriteAnimation.h"
#include "engine/ui/Text.h"
#include "renovation/room/Room.h"

namespace Quillmere {

class SmartHintArrow;

// The button of one task of a room: its cleaning, or an item that can be built.
class BuildRoomItemButton : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(Ref<VisualRoomItem> visualRoomItem, bool isClean, int index, RewardTypeEnum currencyType,
              int cost, std::string nameKey, bool useInTutorial, Shared<Sprite> typeIcon,
              Shared<Sprite> currencyIcon, Room::ClickAction clickAction, Room::TryUseAction tryUseAction,
              Room::ConfirmAction showTaskConfirmAction);
    void OnClick();
    void ShowTaskConfirm(); // once its price has arrived
    // Passes the payment on through the callback; the button itself neither checks nor spends
    // currency.
    void TryUse();
    void InvokeShowTutorial(Action endTutorAction);
    // Does nothing unless a tutorial is running, so it can be called after any task.
    void TryEndTutor();

    void Hide();
    void Show();
    void StartFly(); // once until it hides
    void MakeInvisible();

    Routine ShowSmartHint(bool canShowArrow, float period);
    void StopSmartHint();

    Ref<Image> TypeImg() const { return typeImg; }
    Ref<Object> StarTran() const { return starTran; }
    Ref<Button> GetButton() const { return buildButton; }
    Vector2 ConfirmOffset() const { return _confirmOffset; }
    Vector2 CreatePosForTaskConfirm() const { return _createPosForTaskConfirm; }
    RewardTypeEnum CurrencyType() const { return _currencyType; }
    int Cost() const { return _cost; }
    int IndexInGroup() const { return _indexInGroup; }
    bool IsTutor() const { return _isTutor; }
    bool IsClean() const { return _isClean; }

protected:
    void OnStart() override;

private:
    void ShowPrice();
    TaskConfirmContainer::TaskConfirmData ConfirmData();
    Routine cr_ShowArrow(bool canShowArrow, float period);

    Ref<SpriteAnimation> _clickAnimation;
    Ref<Button> buildButton;
    Ref<Text> costText;
    Ref<Object> _costContainer, _freeCostContainer;
    Ref<Animator> anim;
    Ref<Object> starTran, frameTran; // where its price lands, and where the bubble opens
    Ref<SmartHintArrow> _arrowHint;
    Ref<Image> typeImg, currencyImg;

    // Place of the item in the room's list; the cleaning button is given -1.
    int _indexInGroup = 0;
    Room::ClickAction _clickAction;
    Action _endTutorAction;
    Room::TryUseAction _tryUseAction;
    Room::ConfirmAction _showTaskConfirmAction;
    Routine _hint;
    Ref<VisualRoomItem> _visualRoomItem; // none for the cleaning
    Vector2 _confirmOffset, _createPosForTaskConfirm;
    RewardTypeEnum _currencyType{};
    // Kept as a key and translated each time the confirmation data is built.
    std::string _nameKey;
    int _cost = 0;
    bool _isTutor = false, _isClean = false, _flyingActive = false;
};

} // namespace Quillmere

#pragma once

#include "core/Quillmere.h"
#include "core/timers/TimerModel.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Floats over a house of the map and tells how it is with it.
class HousePin : public Component {
public:
    Event<> Clicked;

    static void Describe(TypeBuilder& type);
    void Initialize();
    void Show() { ShowAsync(); }
    void Hide() { HideAsync(); }
    void ShowLocked();
    void ShowOpened();
    Ref<HousePin> SetComplete(); // it shows when it is told to
    Ref<HousePin> SetChest(Ref<TimerModel> timer, Shared<Sprite> chest);
    Ref<Object> SmartHintContainer() const { return _smartHintContainer; }
    Vector2 ButtonCenter() const { return _button->Host().WorldPosition(); }

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    static constexpr float _MAX_DELAY = 0.6f;

    Task<> ShowAsync();
    Task<> HideAsync();
    void StartAnimationMovement();
    Task<> Bob(float up);
    void StopMovement();
    void ShowFace(bool isLocked, bool isSmall);
    void OnClicked();
    void Follow();
    void OnTimerChanged(float seconds);
    void OnTimerCompleted(Ref<TimerModel>) { TurnToChest(); }
    void OnTimeReseted() { TurnToClock(); }
    Task<> TurnToChest();
    Task<> TurnToClock();

    float _showDuration = 0.25f, _movementAnimationDuration = 1.2f, _heightMovementOffset = 10;
    Shared<Sprite> _mark, _clock, _worked;
    Ref<Object> _smartHintContainer;
    Ref<Object> _chestImagePosition; // where other signs than the one for work stand
    Ref<Object> _houseBelow;         // takes taps, too
    Ref<Image> _iconImage, _iconLockImage;
    Ref<Button> _button;
    Ref<Text> _timerText;

    Shared<Sprite> _chest;
    Ref<TimerModel> _timer;
    Task<> _movementSequence;
    Vector2 _startScale{1, 1}, _startLocalPosition, _imageStartPosition, _lockedScale{0.6f, 0.6f};
    bool _interactive = false, _smallPin = false;
    int _changes = 0; // of being shown or hidden
};

} // namespace Quillmere

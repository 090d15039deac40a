/*
 * Declares the button that carries a level's yield into the event's stage. Setup readies it as the
 * screen opens, and Show, which the class does not call itself, plays the rest. Hide and OnDisable
 * make it ready to be shown again.
 */
#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "events/CoreEventsData.h"
#include "events/screens/EventItemBalloons.h"

namespace Quillmere {

class ScreenLevelCompleted;
struct SpritesConfig;

// The running event on the level-completed screen. What the level yielded flies from here into the stage.
class LevelCompletedCoreEventButton : public Component {
public:
    static void Describe(TypeBuilder& type);
    virtual void Initialize();
    Task<> Show();
    void Hide();
    bool Shown() const { return _shown; }

protected:
    void OnDisable() override;

private:
    static constexpr const char *_INCREASE_LABEL_TEMPLATE = "+{0}",
                                *_INCREASE_ANIMATION_KEY = "IncreaseItemsCount";

    void Setup();
    void SetupView();
    void SetupAnimation();
    void Release();
    void OnTimerChanged(Ref<ActiveEventData> run) { _timerLabel->text = run->TimerText(); }
    Task<> IncreaseProgress();
    void EnableProgressAnimation() { _enableProgressAnimation = true; }
    void OnClicked();

    Ref<Slider> _slider;
    Ref<Object> _fillImage, _balloonsEndPoint;
    Ref<Image> _iconImage;
    Ref<Button> _coreEventButton;
    Ref<Text> _timerLabel, _itemsCountLabel;

    Owned<EventItemBalloons> _eventItems;
    // Set together with the run but not cleared by Release, so having it does not mean that a run
    // is there.
    Shared<CoreEventsConfig::Event> _eventInfo;
    Tween _sliderTween;
    Ref<Animator> _animator;
    Shared<SpritesConfig> _spritesConfig;
    Ref<CoreEventsData> _coreEventData;
    // Empty from Release until a Setup finds a run to show, which can happen during any wait in
    // Show.
    Ref<ActiveEventData> _activeEventData;
    Shared<CoreEventsConfig> _coreEventsConfig;
    Ref<ScreenLevelCompleted> _levelCompletedScreen;
    Subscription _timer;
    float _showAnimationDuration = 0, _increaseAnimationDuration = 0;
    // Set before Show first waits, which also keeps out a second call during the entry clip.
    bool _shown = false;
    bool _enableProgressAnimation = true; // once a level
};

} // namespace Quillmere

#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Text.h"
#include "events/CoreEventsData.h"
#include "events/screens/EventItemBalloons.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

class CoreEventProgressbar;
class CoreEventsService;
class EnergyHintService;
class GeneralCoreInfo;
class MainScreen;
class ScreenLevelCompleted;
struct SpritesConfig;

// The screen of the live events. Whatever needs the player's attention happens here: a waiting event begins,
// collected items enter the stage, a full stage pays, an event that is over takes its leave.
class CoreEventInfoScreen : public GUIScreen {
public:
    enum class ViewType { Play, Okay, Reward, Expired };

    static void Describe(TypeBuilder& type);
    Task<> HideAsync();

protected:
    void OnScreenCreated() override;
    void OnShow() override { Open(); }
    void OnHide() override;

private:
    static constexpr const char *_STAGE_KEY = "event.stage", *_OKAY_KEY = "btn.title.ok",
                                *_GOT_IT_KEY = "button.got_it", *_PLAY_KEY = "button.title.play",
                                *_TIME_FINISHED_KEY = "time.finished",
                                *_EVENT_FINISHED_KEY = "core.event.finished",
                                *_WON_TITLE_KEY = "core.event.won.title", *_WON_KEY = "core.event.won",
                                *_STAGE_COMPLETE_KEY = "event.reward.stage_complete",
                                *_STAGE_LABEL_TEMPLATE = "{0} {1}";

    Task<> Open();
    void TakeRun();
    void MoveItemsToStage();
    bool TryCompleteStage();
    void ChooseView();
    int ShownStage() const;
    void SetupAnimation();
    void SetView();
    void FitPanel();
    Task<> Appear();
    Task<> PlayItemsCountAnimation();
    void OnActiveEventTimerChanged(Ref<ActiveEventData> run) { _timerLable->text = run->TimerText(); }

    Task<> OpenReward();
    void OnRewardScreenClosed();

    Task<> OnCloseClicked();
    Task<> OnPlayClicked();
    void EndEvent();
    void StartGame();
    bool CanPayLevel() const;
    Task<> StartNextLevel();

    Ref<Image> _itemImage, _mainEventImage;
    Ref<Button> _playButton, _closeButton;
    Ref<Object> _panel, _itemRect, _itemsCountToAddHeight;
    Ref<Text> _titleLable, _stageLable, _timerLable, _itemsCountLabel, _playButtonLable, _descriptionLable;
    Ref<CoreEventProgressbar> _progressbar;
    float _shownDuration = 0.3f, _fillProgressbarDuration = 0.8f, _addItemCountLabelMovementDuration = 1;

    Ref<CanvasGroup> _canvasGroup;
    Ref<MainScreen> _mainScreen;
    Ref<ScreenLevelCompleted> _levelCompletedScreen;
    Ref<CoreEventsData> _coreEventsData;
    Ref<CoreEventsService> _coreEventsService;
    Ref<EnergyHintService> _energyHintService;
    Ref<GeneralCoreInfo> _generalCoreInfo;
    Shared<SpritesConfig> _spritesConfig;
    Shared<CoreEventsConfig> _coreEventsConfig;
    Owned<EventItemBalloons> _balloons;
    Tween _fadeTween;
    Action _earlyTap; // on a button while the items still flew

    Ref<ActiveEventData> _activeEventData; // kept from one opening to the next
    Shared<CoreEventsConfig::Event> _eventInfo;
    Shared<GeneralEventData> _generalEventData;
    Subscription _timer;
    Ref<GUIScreen> _previousScreen;
    Vector2 _itemsCountToAddLabelStartPosition, _panelSize;
    ViewType _viewType{};
    int _itemsCountToAdd = 0;                // into the stage, by this opening
    bool _activationLaunch = false;          // this opening began the event
    bool _enoughToPassStageOnScreen = false; // this opening filled the stage
};

} // namespace Quillmere

#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "events/CoreEventsData.h"
#include "events/screens/EventItemBalloons.h"
#include "ui/GUIController.h"

namespace Quillmere {

class AdsEntryPointService;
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
    void OnShow() override;
    void OnHide() override;

private:
    static constexpr const char *_STAGE_KEY = "event.stage", *_OKAY_KEY = "btn.title.ok",
                                *_GOT_IT_KEY = "button.got_it", *_PLAY_KEY = "button.title.play",
                                *_TIME_FINISHED_KEY = "time.finished",
                                *_EVENT_FINISHED_KEY = "core.event.finished",
                                *_STAGE_COMPLETE_KEY = "event.reward.stage_complete",
                                *_STAGE_LABEL_TEMPLATE = "{0} {1}";

    void OnActiveEventTimerChanged(Ref<ActiveEventData> run) { _timerLable->text = run->TimerText(); }

    Ref<Image> _itemImage, _mainEventImage;
    Ref<Button> _playButton, _closeButton;
    Ref<Object> _itemRect, _itemsCountToAddHeight;
    Ref<Text> _titleLable, _stageLable, _timerLable, _itemsCountLabel, _playButtonLable, _descriptionLable;
};

} // namespace Quillmere

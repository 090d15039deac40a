#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "events/CoreEventsData.h"

namespace Quillmere {

class MainScreen;
struct SpritesConfig;

// The running event on the hub: how long it lasts, how full its stage is, and the way to its screen.
class HubCoreEventButton : public Component {
public:
    static void Describe(TypeBuilder& type);
    virtual void Initialize();
    virtual void Dispose(); // lets go of the run

private:
    void Setup();
    void Show();
    void OnTimerChanged(Ref<ActiveEventData> run) { _timerLabel->text = run->TimerText(); }
    void OnClicked();

    Ref<Image> _iconImage;
    Ref<Button> _coreEventButton;
    Ref<Text> _timerLabel;
    Ref<Slider> _slider;
    Ref<Object> _fillImage;

    Ref<MainScreen> _mainScreen;
    Shared<SpritesConfig> _spritesConfig;
    Ref<CoreEventsData> _coreEventData;
    Ref<ActiveEventData> _activeEventData;
    Shared<CoreEventsConfig> _coreEventsConfig;
    Subscription _timer, _progress;
};

} // namespace Quillmere

#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/async/Scheduler.h"
#include "engine/async/Task.h"
#include "engine/base/Event.h"
#include "engine/objects/Object.h"
#include "ui/ScreenInterfaces.h"

namespace Quillmere {

class AnalyticsService;
class TopBar;
enum class Events : int;

ENUM(ScreenLayer, None, Bottom, Main, Top, Popup)

// Base of every screen. The controller shows it; its own animations tell when they have ended:
// EndAnimateShow after showing, EndAnimationHide after hiding. Templates are stored inactive.
class GUIScreen : public Component {
public:
    enum class StateAnimationEnum { None, Showed, Hided };

    Event<> Opened, Closed, OpenedAsync;
    std::string ScreenName; // in analytics
    int ShownCount = 0, HiddenCount = 0;
    StateAnimationEnum StateAnimation = StateAnimationEnum::None;
    bool isFlyingNewTask = false;
    bool SkipHideAnim = false; // a story task starts fast from here

    static void Describe(TypeBuilder& type);

    virtual bool CanUseButton() const; // only in front
    virtual void SetCanUseButton(bool value) { _canUseButton = value; }

    // Whether its class or a base of it has one of these names.
    bool IsOneOf(std::initializer_list<std::string_view> classNames) const;

    void InitializeScreen(); // once
    void Show(Action completeShowAction = {});
    void Hide(Action exitAction = {});
    void AddAfterHide(Action action); // to what is asked for already
    void Exit();
    void EndAnimationHide();
    virtual void EndAnimateShow();
    Task<> OnHiddenAsync();
    void SendButtonPressed(const std::string& buttonName) const; // to analytics

    bool IsShowed() const { return _presence != Presence::Hidden; }
    bool InHidingProcess() const { return _presence == Presence::Leaving; }
    bool IsInFront() const; // neither leaving nor below another screen
    bool IsIgnoreForHistory() const { return _isIgnoreForHistory; }
    int OffsetZ() const { return offsetZ; }
    void SetOffsetZ(int value) { offsetZ = value; } // counts from the next sorting on
    float DrawKey() const { return static_cast<float>(guiLayer) + static_cast<float>(offsetZ) / 100; }
    Ref<TopBar> GetTopBar() const { return topBar; }

protected:
    bool _isIgnoreForHistory = false;
    virtual void OnScreenCreated() {}
    virtual void OnShow() {} // a frame after the activation
    virtual void OnHide() {}
    virtual void AnimateHide();
    virtual Task<> OnOpenedAsync(float awaitTime);
    void InitTopBar();
    void OnDisable() override { _presence = Presence::Hidden; }

    Ref<AnalyticsService> _analyticsService;
    Ref<TopBar> topBar;
    bool diamondEnable = false, energyEnable = false, starsEnable = false, ticketsEnable = false;
    bool moneyEnable = false, settingsButtonEnable = false, settingsDropDownEnable = false;

private:
    enum class Presence { Hidden, Shown, Leaving };

    void ApplyEffect(bool isAppear);
    Routine OnShowNextFrame();
    void SendEvent(Events event);

    ScreenLayer guiLayer = ScreenLayer::Main;
    int offsetZ = 0;
    Action _additionalEndHideAnimationAction, _additionalEndShowAnimationAction;
    Presence _presence = Presence::Hidden;
    bool _initialized = false, _canUseButton = true;
};

} // namespace Quillmere

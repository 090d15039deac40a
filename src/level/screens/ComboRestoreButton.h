/*
 * A button component with one container for each price view (free, ads, currency) and a panel for
 * a missing connection. Its owner calls Initialize, listens to ButtonClicked and does the
 * restoring itself. Show and Hide start the matching task and let it run, so whoever must wait for
 * the end awaits ShowAsync or HideAsync instead.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Tween.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "ui/AnimationState.h"

namespace Quillmere {

class AnalyticsService;
class CurrencyService;
struct GameFeature;

// Offers to restore a broken combo: free, for currency, or for a rewarded video.
class ComboRestoreButton : public Component {
public:
    Event<> ButtonClicked;

    static void Describe(TypeBuilder& type);
    void Initialize();
    void Show(bool freeState) { ShowAsync(freeState); }
    Task<> ShowAsync(bool freeState);
    void ShowInstantly(bool freeState);
    void Hide() { HideAsync(); }
    Task<> HideAsync();
    void HideInstantly();
    void ShowNoInternetPanel();
    void HideNoInternetPanel();

    // One end of the flight of the drop in ComboRestoreOffer.
    Vector2 ButtonCenter() const { return Host().WorldPosition(); }
    Ref<Engine::Button> Button() const { return _restoreButton; }
    // Reads the switch of the host, not _animationState. ComboRestoreOffer takes true to mean that
    // an offer is already on screen and makes no second one.
    bool IsActive() const { return Host().IsSwitchedOn(); }

protected:
    void OnFrame() override;

private:
    enum class View { Free, Ads, Currency };

    void SetupView(bool freeState);
    View FindView() const;
    Task<> ChangeView();
    void OnButtonClicked();

    Ref<Engine::Button> _restoreButton;
    Ref<Object> _adsStateContainer, _freeStateContainer, _currencyContainer, _noInternetPanel;
    Ref<Image> _currencyIcon;
    Ref<Text> _currencyText;
    float _showDuration = 0.25f, _showNoInternetPanelDuration = 0.2f, _hideNoInternetPanelAfterDuration = 2;

    Shared<GameFeature> _gameFeature;
    Ref<CurrencyService> _currencyService;
    Ref<AnalyticsService> _analyticsService;
    Tween _showTween, _showNoInternetPanelTween, _panelWait;
    Vector2 _startScale{1, 1};
    AnimationState _animationState = AnimationState::Hide;
    View _view = View::Free;
    bool _freeState = false;
};

} // namespace Quillmere

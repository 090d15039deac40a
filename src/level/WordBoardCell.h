#pragma once

#include "engine/animation/Tween.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "ui/UIMonoBehaviour.h"

namespace Quillmere {

class CurrencyService;

// One tile of the crossword.
class WordBoardCell : public UIMonoBehaviour {
public:
    enum class State { Blank, Hint, Found, LoadFounded };
    enum class SelectedType { None, Hint, Swipe };

    Ref<Text> letterText;
    Color normalTextColor, foundTextColor;
    int Row = 0, Col = 0;
    bool HasCoin = false;
    State CurrentState = State::Blank;
    Callback<int, int> OnCellClicked;

    static void Describe(TypeBuilder& type);
    void Initialize();
    void OnClick() { OnCellClicked(Row, Col); }

    WordBoardCell& SetState(State state, SelectedType selectedType);
    WordBoardCell& SetCoinState(bool shown);
    WordBoardCell& SetBackground(State state);
    void SetFrameState(bool shown) { _frame->Host().SetActive(shown); }
    bool IsFrameActivated() const { return _frame->Host().IsSwitchedOn(); }
    bool IsFound() const { return CurrentState == State::Found || CurrentState == State::LoadFounded; }
    Ref<Object> GetModifierContainer() const { return _modifierContainer; }

    // The tile's letter flies in from that place in the world, where it is that large, in front of everything
    // in the parent.
    Task<> PlayLetterAnimationAsync(float delay, float duration, Ref<Object> parent, Vector2 start,
                                    float startSize);
    // The coin, which is the player's already, flies to the display.
    Task<> AwardGemsAsync(Ref<Object> endFlyPos, float flyDelay, float flyDuration, Ref<Object> point);
    void PlayFoundedEffect();
    void TryDisableEffects();

protected:
    void OnStart() override;

private:
    Task<> GiveWay(Ref<Text> letter, float after);

    Ref<Image> _letterBackground, _frame;
    Shared<Sprite> _defaultBackground, _foundedBackground, _hintBackground;
    Ref<Object> coinObject, _foundedEffect, _modifierContainer;
    Ref<CurrencyService> _currencyService;
    Tween _foundedEffectShowing, _pulse;
    Vector2 _restScale{1, 1};
    bool _isNeedAnimateFly = false;
};

} // namespace Quillmere

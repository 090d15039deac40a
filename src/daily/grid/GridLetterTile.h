#pragma once

#include "daily/grid/LetterTile.h"

namespace Quillmere {

struct SettingData;

// A letter of the daily grid.
class GridLetterTile : public LetterTile {
public:
    bool IsHideLetter = false;
    std::string Word;              // the one on the board that it belongs to
    int HideLetterInIndexWord = 0; // its place in that word

    static void Describe(TypeBuilder& type);
    bool CanSelect() const { return _canSelect; }
    void SetCanSelect(bool value) { _canSelect = value; }
    bool IsHintDisplayed() const { return _isHintDisplayed; }
    bool IsAutoHint() const { return _isAutoHint; } // shown by a found extra word, not by a booster

    using LetterTile::Setup;
    void Setup(char16_t letter, bool isNeedHideLetter) override; // leaves it hidden
    void SetHideLetter(bool isHide) override;
    void SetSelected(bool isSelected, bool justSelected);
    void Show();
    void Hide();
    void ShowHint(bool isAutoHint);
    void HideHint();

    void Shake();                 // no such word
    void Twist();                 // found before
    void GrowFrom(Vector2 scale); // to its size of rest
    void PunchLetter(float duration, float toScale);
    Tween MoveLetterToStartPosition(float startDelay, float moveAnimationDuration);
    // Both leave the grid; the delay lengthens the way.
    void FlyLetter(Vector2 toPos, Callback<Ref<Object>> animFinished, float startDelay,
                   float moveAnimDuration, float toScale);
    void ScaleLetter(Callback<Ref<Object>> animFinished, float startDelay, float animDuration, float toScale);
    void Remove(bool isZero, const Callback<Ref<Object>>& animFinished = {});

protected:
    void OnCreate() override;

private:
    Shared<Sprite> normalBgSprite, selectBgSprite, hintBgSprite;
    Color normalLetterColorTheme, selectedLetterColorTheme, hintLetterColorTheme;
    int shakeAmount = 3, twistAmount = 3, pulseAmount = 1;
    float shakeForce = 10, shakeAnimDuration = 0.05f;
    float twistForce = 8, twistAnimDuration = 0.07f;
    float pulseForce = 1.12f, pulseAnimDuration = 0.16f;
    Shared<SettingData> _settingData;
    Vector2 _scale{1, 1}; // of rest
    float _startPositionY = 0;
    bool _canSelect = true, _isHintDisplayed = false, _isAutoHint = false;
};

} // namespace Quillmere

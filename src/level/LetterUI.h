/*
 * Declares a wheel tile that shows a letter, its selected look and short animations. The wheel
 * sets its origin first, then starts the animations without waiting for them, and asks
 * IsAnimatePlaying before a shuffle.
 */
#pragma once

#include "engine/animation/Tween.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "ui/UIMonoBehaviour.h"

namespace Quillmere {

class BlickEffect;

// One letter of the wheel.
class LetterUI : public UIMonoBehaviour {
public:
    Ref<Text> letterText;

    static void Describe(TypeBuilder& type);
    bool Selected() const { return _selected; }
    // A pump or gleam does not count here, so neither holds up a shuffle.
    bool IsAnimatePlaying() const { return _isAnimePlaying || _isAnimateScale || _isSetPositionPlaying; }
    void ChangeState(bool isSelected);
    Task<> Scale(bool isUp);
    Task<> Shake(float awaitTime);
    Task<> Pump();
    void Blick() { BlickAsync(); } // a gleam
    Task<> BlickAsync();
    void SetOrigin(Vector2 position);                            // of rest, in its size of now
    Task<> SetPositionsAsync(Vector2 position, float awaitTime); // it counts as moving for that time
    void Reset();

protected:
    void OnEnable() override;

private:
    Ref<Image> _letterBackground;
    Shared<Sprite> _defaultState, _selectedState;
    int _shakeAmount = 3, _pulseAmount = 1;
    float _shakeForce = 10, _shakeAnimDuration = 0.05f;
    float _pulseForce = 1.2f, _pulseAnimDuration = 0.2f;
    float _pumpForce = 1.15f, _pumpDuration = 0.15f;
    Ref<BlickEffect> _blickEffect;
    float _blickDuration = 0.6f;
    Tween _pumpTween;
    // What Reset and Scale return to; set by SetOrigin, the position also by SetPositionsAsync.
    Vector2 _originScale{1, 1}, _originPosition;
    int _scaling = 0; // the latest one counts
    // _isAnimePlaying belongs to Shake alone and also keeps a second shake out.
    bool _selected = false, _isAnimePlaying = false, _isAnimateScale = false, _isSetPositionPlaying = false;
};

} // namespace Quillmere

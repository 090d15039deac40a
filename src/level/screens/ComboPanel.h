/*
 * Declares the combo bar with its level limits, a queue of pending drops, the task that flies them
 * and the tween that slides the bar. Callers can ask whether drops are still under way and can
 * follow the slide.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/animation/Tween.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"

#include <deque>

namespace Quillmere {

class ComboDropContainer;
class ComboFailEffect;
class ComboRestoreOffer;
class SessionGameBoardInfo;

// The combo bar. Each found word sends a drop into it, one after the other.
class ComboPanel : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Initialize();
    void SetLevel(int words, int comboWordsMax, bool isCanShowComboBonus);
    void ShowIfOpen();
    void Clear(); // an empty bar without flights
    void SetComboProgress();
    void PlayState(std::string_view state); // only while the bar is shown

    void OnFailCombo();
    void OnComboProgress(int comboValue, int comboMax, Vector2 wordPosition);
    void SetComboBonusText(int value);

    // True for waiting drops as well as for the one in the air.
    bool IsAnimateFlyCombo() const { return !_comboAnimationInfos.empty(); }
    int ComboWordsMax() const { return _comboWordsMax; }
    // The slide of the moment; the next change of the bar replaces it.
    Tween ProgressSlide() const { return _comboSlide; }
    void ShowComboComplete() { _comboCompleteEffectObject->SetActive(true); }
    void ForgetFlights();

private:
    // One step as it was when the word was found, since the session may have moved on by the time
    // its drop flies.
    struct ComboAnimationInfo {
        int Value, ValueMax;
        Vector2 Position;
    };
    Task<> FlyDrops();
    float Tone(int comboValue) const;

    Ref<Animator> comboProgressAnim;
    Ref<Slider> _comboProgress;
    Ref<Text> _comboTitle, comboBonusText;
    Ref<Object> _comboCompleteEffectObject, startFlyParticleTransform;
    Ref<ComboFailEffect> comboFailEffect;
    Ref<ComboDropContainer> dropContainer;
    std::string _comboTitleLocalizationKey = "combo.title";
    // Tones for combos of 2 to 5, rising with the combo by default.
    float _toneStep_2 = 1, _toneStep_3 = 1.35f, _toneStep_4 = 1.5f, _toneStep_5 = 1.6f;

    Ref<ComboRestoreOffer> _restoreOffer;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    std::deque<ComboAnimationInfo> _comboAnimationInfos;
    // Kept so that ForgetFlights can drop a flight under way.
    Task<> _flight;
    Tween _comboSlide;
    // Zero until SetLevel, and SetComboProgress does nothing until then.
    int _currentWords = 0, _comboWordsMax = 0;
    // Also false until SetLevel, so earlier combo steps are ignored.
    bool _isCanShowComboBonus = false;
};

} // namespace Quillmere

#pragma once

#include "core/data/Data.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"
#include "ui/UIMonoBehaviour.h"

namespace Quillmere {

// The strip above the wheel: the letters swiped so far, then the verdict.
class SelectedLetters : public UIMonoBehaviour {
public:
    static void Describe(TypeBuilder& type);
    Vector2 PlaceOfLetter(std::size_t index) const; // in the world
    float SizeOfLetters() const;

    void SetSelectedLetters(const std::string& text);
    void SetWrong();
    void SetAlreadyFound();
    void SetCorrect();
    // The word slides away and something flies to the target; done when both are. The next swipe need not
    // wait.
    Task<> SetExtraWord(Ref<Object> animateTo, Ref<Object> containerParent);

protected:
    void OnCreate() override;

private:
    static constexpr float _SHAKE_AMOUNT = 10, _SHAKE_ANIMATION_DURATION = 0.05f,
                           _FADE_ANIMATION_DURATION = 0.25f;

    void StopMoving();
    Routine ShakeAndFade();
    void FadeOutContainer();
    void SlideAway();
    Task<> MoveText(Ref<Object> containerParent);
    Completion<> FlyTo(Ref<Object> target) const;

    Ref<Object> container, _selectedEffect, _startFlyingParticlePosition;
    Ref<Image> backgroundImage;
    Ref<Text> selectedLettersText;
    Shared<Sprite> _defaultSprite, _extraSprite, _wrongSprite;
    float _timeAnimateExtraWordFounded = 0.3f, _timeFadeOutBackground = 0.25f, _timeMoveText = 0.25f;
    float _timeAlphaText = 0.18f, _timeAwaitMoveText = 0.1f, _timeAwateStartAnimate = 0.1f;
    float _timeAwateStartEffectAnimate = 0.1f;
    Shared<SettingData> _settingData;
    Routine _shaking;
};

} // namespace Quillmere

/*
 * A strip of text under one canvas group: the text holds the letters, and the group is what moves
 * and fades.
 */
#pragma once

#include "core/data/Data.h"
#include "engine/ui/Text.h"
#include "ui/UIMonoBehaviour.h"

namespace Quillmere {

// The strip with the letters swiped on the daily grid.
class SelectedWordHandler : public UIMonoBehaviour {
public:
    static void Describe(TypeBuilder& type);
    void Initialize();
    void SetSelectedLetters(const std::string& text);
    void FadeOut();
    void ShakeAndFadeOut();
    void SetColorAlpha(float value);

private:
    void StopAnimations();
    Routine ShakeThenFade();

    Ref<CanvasGroup> container;
    Ref<Text> selectedLettersText;
    // The duration is that of one swing, so 3 swings and the return take 2 seconds before the
    // fade.
    float shakeForce = 10, shakeAmount = 3, shakeAnimDuration = 0.5f, fadeAnimDuration = 0.5f;
    Shared<SettingData> _settingData;
    // Kept so that StopAnimations can end it.
    Routine _shaking;
};

} // namespace Quillmere

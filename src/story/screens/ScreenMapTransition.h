#pragma once

#include "story/locations/MapTransitionAnimBack.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// The way to another place of the story.
class ScreenMapTransition : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    void Continue(); // covers the way again, and goes on
    void OpenMap();
    void PlayAnimBackSound();
    void UpdateAnimBack();
    void ClearAnimBacks();

protected:
    void OnShow() override;
    void AnimateHide() override { ExitOnceOpen(); }

private:
    static constexpr float _ANIM_TIME = 3, _WAIT_FOR_START_SOUND_TIME = 1, TimeToOpen = 0.6f;

    Routine ContinueInTime();
    Routine PlaySoundInTime();
    Task<> ExitOnceOpen();
    static bool IsAtNewLocation();

    std::vector<Ref<MapTransitionAnimBack>> animateBacks; // templates
    Ref<Object> parentAnimateBacks;
    Ref<MapTransitionAnimBack> actualBack;
};

} // namespace Quillmere

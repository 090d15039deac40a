#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"

namespace Quillmere {

// The journal's cover and the sheets that fan out from below it when it opens.
class JournalBook : public Component {
public:
    Event<> FannedOut; // the page below can be seen

    static void Describe(TypeBuilder& type);
    float Open(bool isOutAlready); // the seconds that it takes
    Task<> Close();

private:
    void StartOpenBookAnimation() { FanOut(); }
    void DefaultStateBookAnimation();
    Task<> FanOut();
    Task<> TurnSheet(Ref<Object> sheet);
    void PoseSheet(Object& sheet, Vector2 rotation) const;

    void PlayOpenJournalSound();
    void PlayAudioFallingBook();
    void PlayAudioFlippingSinglePage();
    void PlayAudioShowBook();

    std::vector<Ref<Object>> bookPages;
    Ref<Animator> bookAnimator;
    std::string animationEndName, animationHideName;
    Ref<Object> bookCover;
    // Degrees around the spine, and of tilt.
    Vector2 middlePageRotation{-55, 3}, endPageRotation{-90, 10}, pageScaleAnimation{1, 1};
    float bookCoverHideTime = 0.3f, bookPageShowTimePause = 0.06f, bookPageShowAnimateTime = 0.12f;
    float bookHideTimePause = 0.2f;
};

} // namespace Quillmere

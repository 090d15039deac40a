/*
 * Slides Nora in and out by moving her horizontal anchor, with a clapping loop that runs beside
 * it. _isHere turns true in Show and false in Hide, and the ends of the slides depend on it.
 */
#include "ui/NoraGreeting.h"

#include "core/sound/SoundManager.h"
#include "engine/animation/Tween.h"
#include "engine/async/Scheduler.h"

namespace Quillmere {

// The way from -307 to 143 is 450 units, covered in 0.3 seconds.
static constexpr float NoraAway = -307, NoraHere = 143, NoraTime = 0.3f;

void NoraGreeting::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), NoraGreeting, _noraRectTransform, _skipNoraButton);
}

void NoraGreeting::OnCreate() { _skipNoraButton->clicked.Add(this, &NoraGreeting::Hide); }

void NoraGreeting::Clap() { _claps = ClapOnAndOn(); }

Routine NoraGreeting::ClapOnAndOn() {
    co_await Seconds(_TIME_WAIT_FOR_FIRST_CLAP);
    // Has no end of its own; Hide stops it through _claps after the slide out.
    for (;;) {
        SoundManager::PlayEffect(ClipType::Clap);
        co_await Seconds(_TIME_WAIT_FOR_CLAP);
    }
}

void NoraGreeting::Show() {
    _isHere = true;
    _noraRectTransform->SetAnchoredPosition({NoraAway, _noraRectTransform->AnchoredPosition().y});
    _noraRectTransform->SetActive(true);
    // Hide may come during this slide, so the end reads _isHere and does not bring the button back
    // then.
    Tween::AnchorX(_noraRectTransform, NoraHere, NoraTime)
        .Ease(Easing::OutCubic)
        .OnEnd({this, [this] { _skipNoraButton->Host().SetActive(_isHere); }});
}

void NoraGreeting::Hide() {
    // Further taps end here, so one Show gives at most one Gone.
    if (!std::exchange(_isHere, false)) return;
    _skipNoraButton->Host().SetActive(false);
    Tween::AnchorX(_noraRectTransform, NoraAway, NoraTime)
        .Ease(Easing::InCubic)
        .OnEnd({this, [this] {
                    _noraRectTransform->SetActive(false);
                    _claps.Stop();
                    Gone.Raise();
                }});
}

} // namespace Quillmere

/*
 * Sends a row of item pictures to an end point, one shortly after another, while an icon beats for
 * them. A flight takes three calls in order: HideAll clears the row, Prepare switches on as many
 * as are needed, and FlyAsync sends those that are on.
 */
#include "events/screens/EventItemBalloons.h"

#include "core/sound/SoundManager.h"
#include "engine/async/Scheduler.h"

namespace Quillmere {

EventItemBalloons::EventItemBalloons(const Object& parent)
    : _balloons(parent.GetAllDown<EventItemAnimationController>()) {
    for (const auto& balloon : _balloons) balloon->Initialize();
}

void EventItemBalloons::HideAll() {
    for (const auto& balloon : _balloons) balloon->Host().SetActive(false);
}

void EventItemBalloons::Prepare(int count, const Shared<Sprite>& icon) {
    for (const auto& balloon : _balloons) {
        // Balloons beyond the count are left as they are, not switched off, so without HideAll
        // before it an old one would fly along. A count above the number of balloons uses them
        // all.
        if (--count < 0) break;
        balloon->ResetView();
        balloon->SetIcon(icon);
        balloon->Host().SetActive(true);
    }
}

Task<> EventItemBalloons::FlyAsync(Ref<Object> end, Ref<Object> icon) {
    Task<> last;
    float delay = 0;
    for (const auto& balloon : _balloons) {
        if (!balloon->Host().IsSwitchedOn()) continue;
        last = Fly(balloon, delay, end, icon);
        // The next one starts a little before this one has fully popped up: with a show clip of
        // 0.5 s the delays are 0, 0.45 and 0.9 s.
        delay += 0.9f * balloon->ShowDuration();
    }
    co_await last;
}

Task<> EventItemBalloons::Fly(Ref<EventItemAnimationController> balloon, float delay, Ref<Object> end,
                              Ref<Object> icon) {
    co_await balloon->ShowAsync(delay);
    Beat(icon, balloon->HideDuration());
    co_await balloon->HideAsync(end->WorldPosition());
}

// When the balloon arrives.
Task<> EventItemBalloons::Beat(Ref<Object> icon, float hideDuration) {
    int beat = ++_beats;
    co_await Seconds(0.5 * static_cast<double>(hideDuration));
    SoundManager::PlayEffect(ClipType::DropToProgressbar);
    // An overtaken beat has still played its sound, but leaves the icon's scale to the newer one.
    if (beat != _beats) co_return;
    co_await (_beat = Tween::Scale(icon, {1.3f, 1.3f}, 0.2f * hideDuration));
    if (beat == _beats) _beat = Tween::Scale(icon, {1, 1}, 0.2f * hideDuration);
}

void EventItemBalloons::ForceStop() {
    ++_beats;
    _beat.Complete();
    for (const auto& balloon : _balloons) balloon->ForceStop();
}

float EventItemBalloons::FirstShowDuration() const {
    return _balloons.empty() ? 0 : _balloons.front()->ShowDuration();
}

float EventItemBalloons::FirstTotalDuration() const {
    return _balloons.empty() ? 0 : _balloons.front()->TotalDuration();
}

} // namespace Quillmere

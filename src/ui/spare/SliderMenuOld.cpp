/*
 * Drives a scroll view whose slides are spread evenly from the scroll value 1 down to 0. In each
 * frame OnFrame can scale the slides, lets a touch stop a flight and put the magnet off, and
 * otherwise lets Pull draw the view to the nearest slide. SetPosition starts a flight to a chosen
 * slide, and the magnet waits until it has finished.
 */
#include "ui/spare/SliderMenuOld.h"

#include "engine/async/Scheduler.h"
#include "engine/ui/Pointer.h"

#include <algorithm>
#include <cmath>

namespace Quillmere {

void SliderMenuOld::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), SliderMenuOld, _scrollView, _useScale, _useMagnet, _flyStepwise,
           _activeScale, timeMagnetActive, _magnetTransition, speedMagnet, _velocityFreeScroll,
           _flyingOffset);
}

void SliderMenuOld::Init(std::vector<Ref<Object>> contentList) {
    _slides = std::move(contentList);
    if (!_scrollView) _scrollView = GetDown<ScrollView>();
    if (_scrollView) SetValue(0);
}

float SliderMenuOld::Value() const {
    Vector2 position = _scrollView->Position();
    return _scrollView->vertical ? position.y : position.x;
}

void SliderMenuOld::SetValue(float value) { _scrollView->SetPosition({value, value}); }

float SliderMenuOld::Step() const {
    // Five slides stand 0.25 apart; with one or none the 1 avoids a division by zero.
    return _slides.size() > 1 ? 1 / static_cast<float>(_slides.size() - 1) : 1;
}

void SliderMenuOld::OnFrame() {
    if (!_scrollView || !_scrollView->content || _slides.empty()) return;
    if (_useScale) ScaleSlides();
    if (!Pointer::Touches().empty()) {
        _flight.Stop();
        _magnetFrom = Clock::Time() + static_cast<double>(timeMagnetActive);
    }
    if (_useMagnet && _flight.Finished() && Clock::Time() >= _magnetFrom) Pull();
    _lastPlace = _scrollView->content->AnchoredPosition();
}

void SliderMenuOld::ScaleSlides() {
    float value = Value(), step = Step(), place = 1;
    for (const auto& slide : _slides) {
        // A slide is active within half a step of its place, so with five slides the second, at
        // 0.75, is active from 0.625 to 0.875.
        bool active = std::abs(value - place) <= step / 2;
        if (slide) slide->SetScale(Lerp(slide->Scale(), active ? _activeScale : Vector2{1, 1}, 0.1f));
        place -= step;
    }
}

void SliderMenuOld::Pull() {
    float seconds = Clock::Delta();
    Vector2 moved = _scrollView->content->AnchoredPosition() - _lastPlace;
    // Speed is turned into a distance for this frame: at 80 units a second and 0.02 seconds, a
    // move of more than 1.6 units is left to glide.
    if (moved.Length() > _velocityFreeScroll * seconds) return;
    float value = Value(), nearest = std::clamp(std::round(value / Step()) * Step(), 0.0f, 1.0f);
    float reach = (_magnetTransition > 0 ? _magnetTransition : speedMagnet) * seconds;
    // The move is held within reach and also within the distance left, so it can't overshoot the
    // slide.
    if (value != nearest) SetValue(value + std::clamp(nearest - value, -reach, reach));
}

void SliderMenuOld::SetPosition(int index) {
    if (!_scrollView || index < 0 || index >= static_cast<int>(_slides.size())) return;
    _flight.Stop();
    _flight = FlyTo(1 - (Step() + _flyingOffset) * static_cast<float>(index));
}

Routine SliderMenuOld::FlyTo(float target) {
    co_await Seconds(0.2);
    if (_flyStepwise)
        for (float value = Value(); std::abs(value - target) > 0.0005f; co_await NextFrame())
            SetValue(value = Lerp(value, target, 0.1f));
    // Lerp only nears the target, so the last bit is set outright; without _flyStepwise this is
    // the whole move.
    SetValue(target);
}

} // namespace Quillmere

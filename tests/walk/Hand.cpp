/*
 * Turns taps, drawn ways and pauses into pointer events spread over frames, with chance deciding
 * the trembling and the lengths of holds. Each wait goes through Frame, which also gives the
 * second finger its turn.
 */
#include "walk/Hand.h"

#include "engine/async/FrameLoop.h"
#include "engine/base/App.h"
#include "engine/render/View.h"
#include "engine/ui/Pointer.h"

using namespace Engine;

Vector2 Hand::Trembling(Vector2 screen) {
    return screen + Vector2{static_cast<float>(Pick(3) - 1), static_cast<float>(Pick(3) - 1)};
}

void Hand::Frame() {
    MoveOther();
    Part<FrameLoop>().Step(1.0 / _framesASecond);
}

void Hand::MoveOther() {
    // Any number but 0 means no change: a lying finger lifts in one frame of 6, a lifted one comes
    // down in one of 400, if it has a place.
    if (_other ? Pick(6) : Pick(400) || _places.empty()) return;
    if (_other) return Pointer::Release(*std::exchange(_other, {}), Second);
    _other = _places[static_cast<std::size_t>(Pick(static_cast<int>(_places.size())))];
    Pointer::Press(*_other, Second);
}

void Hand::HoldAt(Vector2 screen, int frames) {
    for (; frames > 0; --frames) {
        Frame();
        if (Pick(4) == 0) Pointer::Move(Trembling(screen));
    }
}

void Hand::Tap(Vector2 screen) {
    Pointer::Press(screen);
    // Holds for 1 to 10 frames, but one tap in 8 may take up to 60.
    HoldAt(screen, 1 + Pick(Pick(8) ? 10 : 60));
    Pointer::Release(Trembling(screen));
}

void Hand::Draw(const std::vector<Vector2>& way) {
    Vector2 from = View::ToScreen(way.front());
    Pointer::Press(from);
    HoldAt(from, 1 + Pick(Pick(3) ? 3 : 40));
    int steps = 3 + Pick(8);
    for (std::size_t i = 1; i < way.size(); ++i)
        for (int step = 1; step <= steps; ++step) {
            float part = static_cast<float>(step) / static_cast<float>(steps);
            Pointer::Move(Trembling(View::ToScreen(Lerp(way[i - 1], way[i], part))));
            Frame();
        }
    Pointer::Release(View::ToScreen(way.back()));
}

void Hand::Pause(double from, double to) {
    // At 60 frames a second, Pause(2, 4) with a pick of 50 lasts 180 frames.
    for (int frames = static_cast<int>(_framesASecond * (from + (to - from) * Pick(101) / 100)); frames > 0;
         --frames)
        Frame();
}

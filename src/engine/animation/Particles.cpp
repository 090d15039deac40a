/*
 * Emits, moves and draws short-lived pictures. Play restarts the clock and emits the burst;
 * OnFrame then adds more at the steady rate until the duration is over, moves what is in _flying
 * and removes what has outlived its life. Draw only reads that list. With rests set, the object is
 * switched off once nothing is emitted or flying, and EffectPool takes that as the sign that it
 * can be lent again.
 */
#include "engine/animation/Particles.h"

#include "engine/async/Clock.h"
#include "engine/render/Painter.h"

#include <numbers>
#include <random>

namespace Engine {

namespace {

// Apart from the chance of game rules, so that a picture more changes no run.
float Spread(float middle, float spread) {
    static std::minstd_rand source(1);
    // The remainder runs from 0 to 20000, so the factor runs from -1 to 1. A remainder of 5000
    // gives -0.5, and Spread(400, 150) is then 325.
    return middle + spread * (static_cast<float>(source() % 20001) / 10000 - 1);
}

Vector2 Direction(float degrees) {
    float radians = degrees * std::numbers::pi_v<float> / 180;
    return {std::cos(radians), std::sin(radians)};
}

} // namespace

void Particles::Describe(TypeBuilder& type) {
    type.Base<Graphic>()
        .Field("sprite", &Particles::sprite)
        .Field("duration", &Particles::duration)
        .Field("rate", &Particles::rate)
        .Field("burst", &Particles::burst)
        .Field("life", &Particles::life)
        .Field("lifeSpread", &Particles::lifeSpread)
        .Field("speed", &Particles::speed)
        .Field("speedSpread", &Particles::speedSpread)
        .Field("angle", &Particles::angle)
        .Field("angleSpread", &Particles::angleSpread)
        .Field("size", &Particles::size)
        .Field("sizeSpread", &Particles::sizeSpread)
        .Field("spin", &Particles::spin)
        .Field("gravity", &Particles::gravity)
        .Field("sizeCourse", &Particles::sizeCourse)
        .Field("alphaCourse", &Particles::alphaCourse)
        .Field("colors", &Particles::colors)
        .Field("playOnEnable", &Particles::playOnEnable)
        .Field("rests", &Particles::rests);
}

void Particles::OnEnable() {
    if (playOnEnable) Play();
}

void Particles::OnDisable() {
    _emitting = false;
    _flying.clear();
}

// Particles still in the air from an earlier run stay; only the clock and the fraction owed start
// anew.
void Particles::Play() {
    _emitting = true;
    _time = _due = 0;
    for (int i = 0; i < burst; ++i) Emit();
}

void Particles::Stop() { _emitting = false; }

void Particles::Emit() {
    Rect area = Host().LocalRect();
    Vector2 half = area.Size() / 2, place{Spread(0, half.x), Spread(0, half.y)};
    // The number in the air picks the colour, so a burst into an empty list goes through the
    // colours in turn.
    Color tint = colors.empty() ? Color{} : colors[static_cast<std::size_t>(_flying.size()) % colors.size()];
    _flying.push_back({area.Centre() + place,
                       Direction(Spread(angle, angleSpread)) * Spread(speed, speedSpread), 0,
                       std::max(Spread(life, lifeSpread), 0.05f), Spread(size, sizeSpread), Spread(0, 180),
                       Spread(0, spin), tint});
}

void Particles::OnFrame() {
    float delta = Clock::Delta();
    if (_emitting) {
        _time += delta;
        // The fraction that is left waits for the next frame, so the rate holds at any frame
        // length. A rate of 50 over 0.03 s owes 1.5: one is emitted and 0.5 stays.
        for (_due += rate * delta; _due >= 1; --_due) Emit();
        if (duration > 0 && _time >= duration) _emitting = false;
    }
    for (Particle& one : _flying) {
        one.age += delta;
        one.speed += gravity * delta;
        one.place += one.speed * delta;
        one.turn += one.spin * delta;
    }
    std::erase_if(_flying, [](const Particle& one) { return one.age >= one.life; });
    // Comes after the removal, so that the object rests in the same frame in which its last
    // particle goes.
    if (rests && !IsAlive()) Host().SetActive(false);
}

void Particles::Draw(Painter& painter) {
    Region region = sprite ? Textures::Of(*sprite) : Textures::White();
    static std::vector<Vector2> points(4);
    static const std::vector<Vector2> corners{{0, 0}, {1, 0}, {1, 1}, {0, 1}};
    for (const Particle& one : _flying) {
        float part = one.age / one.life;
        float extent = one.size * (sizeCourse.keys.empty() ? 1 : sizeCourse.At(part));
        // Without a curve it fades slowly at first: at half its life the alpha is still 0.75.
        float alpha = alphaCourse.keys.empty() ? 1 - part * part : alphaCourse.At(part);
        Matrix place = Matrix::Place(one.place, one.turn, {extent, extent});
        // The corners are moved by half a unit, so that the picture turns and grows about its
        // middle.
        for (std::size_t i = 0; i < 4; ++i) points[i] = place.Apply(corners[i] - Vector2{0.5f, 0.5f});
        painter.Fan(region, points, corners, one.color * color * Color{1, 1, 1, alpha});
    }
}

} // namespace Engine

/*
 * Builds a short sound in one buffer by adding notes, slides and noise on top of each other. Each
 * step returns the effect itself, so that steps can be chained. Their order matters for Echo,
 * which answers only what is already there. Finish comes last and once: it closes the loop or
 * fades the end, sets the loudness and hands the buffer over.
 */
#include "sounds/Effect.h"

#include "sounds/Instruments.h"
#include "sounds/Loudness.h"
#include "sounds/Room.h"
#include "sounds/Score.h"

#include <algorithm>
#include <numbers>
#include <random>

namespace Sounds {

// Is 0 at both ends and 1 in the middle, so slides and air start and stop without a click.
static double Arch(double part) { return std::sin(std::numbers::pi * part); }

Effect::Effect(double seconds, bool loop)
    : _samples(At(seconds + (loop ? 2 : 0))), _length(At(seconds)), _loop(loop) {}

Effect& Effect::Play(const std::string& instrument, double start, double pitch, double force) {
    PlayNote(instrument, {start, 0.3, pitch, force}, _samples);
    return *this;
}

Effect& Effect::PlayAll(const std::string& instrument, double start, double step,
                        const std::vector<double>& pitches) {
    for (double pitch : pitches) {
        Play(instrument, start, pitch);
        start += step;
    }
    return *this;
}

Effect& Effect::Glide(double start, double length, double from, double to, double volume) {
    double turn = 0;
    for (std::size_t i = 0, first = At(start); i < At(length) && first + i < _samples.size(); ++i) {
        double part = static_cast<double>(i) / Rate / length;
        // The angle is summed step by step, since the frequency changes with each sample; the wave
        // stays unbroken. Pitch moves evenly in semitones: from 0 to 24 it is 12 halfway.
        turn += 2 * std::numbers::pi * Frequency(from + (to - from) * part) / Rate;
        _samples[first + i] += static_cast<float>(volume * std::sin(turn) * Arch(part));
    }
    return *this;
}

Effect& Effect::Air(double start, double length, double from, double to, double volume) {
    double smooth = 0, smoother = 0, rumble = 0;
    // Seeded by the start, so each run makes the same noise.
    std::minstd_rand random(static_cast<unsigned>(At(start) + 1));
    for (std::size_t i = 0, first = At(start); i < At(length) && first + i < _samples.size(); ++i) {
        double part = static_cast<double>(i) / Rate / length, bright = from + (to - from) * part;
        smooth += (std::uniform_real_distribution(-1.0, 1.0)(random) - smooth) * bright;
        smoother += (smooth - smoother) * bright;
        // Two low passes take the hiss away, and a third, ten times slower, finds the rumble that
        // is subtracted below.
        rumble += (smoother - rumble) * bright / 10;
        _samples[first + i] += static_cast<float>(volume * (smoother - rumble) * Arch(part));
    }
    return *this;
}

Effect& Effect::Echo(double volume) {
    Room room(1.2);
    for (float& sample : _samples) {
        auto [left, right] = room(sample, sample);
        sample += static_cast<float>(volume) * (left + right) / 2;
    }
    return *this;
}

Samples Effect::Finish() {
    if (_loop) {
        for (std::size_t i = _length; i < _samples.size(); ++i) _samples[i - _length] += _samples[i];
        _samples.resize(_length);
    } else {
        // A tail that is cut off would click.
        std::size_t fade = std::min(At(0.1), _length / 2);
        // The last sample becomes 0. The fade takes 0.1 s, but at most half of the sound: 0.075 s
        // of 0.15.
        for (std::size_t i = 0; i < fade; ++i)
            _samples[_length - 1 - i] *= static_cast<float>(i) / static_cast<float>(fade);
    }
    float peak = 0;
    for (float sample : _samples) peak = std::max(peak, std::abs(sample));
    // Loudness 0.1 is the aim, unless the peak would pass 0.9: with loudness 0.05 and peak 0.6 the
    // factor is 1.5, not 2.
    double volume = std::min(0.1 / Loudness({&_samples, 1}), 0.9 / peak);
    for (float& sample : _samples) sample *= static_cast<float>(volume);
    return std::move(_samples);
}

} // namespace Sounds

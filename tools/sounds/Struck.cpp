/*
 * Sounds a note as a sum of sines, one for each overtone, that rise quickly and then fade. String
 * works out the overtones of a plucked string, which the call then scales to the note's pitch and
 * force.
 */
#include "sounds/Struck.h"

#include "sounds/Score.h"

#include <algorithm>
#include <numbers>
#include <utility>

namespace Sounds {

void Struck::operator()(const Note& note, Samples& track) const {
    // Pitch 20 halves the fades, and -20 doubles them.
    double shorter = std::exp2(-note.pitch / 20); // high strings fade sooner
    // After the note's end the sound falls to about 0.05 within the damper's seconds, on top of
    // its own fade. Damper and attack must be above 0.
    double damped = std::exp(-3 / (damper * Rate)), rise = 1 / (attack * Rate);
    const std::size_t first = At(note.start), length = At(note.length);
    for (const Overtone& tone : overtones) {
        double speed = 2 * std::numbers::pi * Frequency(note.pitch) * tone.ratio / Rate;
        if (speed > 2.4) continue; // nearly beyond what can be written
        double kept = std::exp(-1 / (tone.fade * shorter * Rate)), loud = note.force * tone.volume;
        // A sine by its two last values.
        double before = 0, now = std::sin(speed), turn = 2 * std::cos(speed);
        // Stops at the track's end, or once the overtone is too faint to matter.
        for (std::size_t i = 0; first + i < track.size() && loud > 2e-4; ++i) {
            track[first + i] += static_cast<float>(now * loud * std::min(1.0, static_cast<double>(i) * rise));
            // The next sine is twice the cosine of the step times this one, less the one before,
            // which spares a call of sin for each sample.
            before = std::exchange(now, turn * now - before);
            loud *= i < length ? kept : kept * damped;
        }
    }
}

std::vector<Overtone> Struck::String(int count, double dark, double place, double fade, double stretch) {
    std::vector<Overtone> tones;
    for (int i = 1; i <= count; ++i) {
        // An overtone that is still at the plucked place stays silent: at 0.5 that is every second
        // one.
        double volume = std::abs(std::sin(std::numbers::pi * i * place)) / std::pow(i, dark);
        // Stiffness sharpens the high overtones: with a stretch of 0.0003 the ninth lies at about
        // 9.11 instead of 9.
        tones.push_back({i * std::sqrt(1 + stretch * i * i), volume, fade / std::pow(i, 0.8)});
    }
    return tones;
}

} // namespace Sounds

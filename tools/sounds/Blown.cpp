/*
 * Renders a sustained note by reading one stored turn of its tone again and again at the speed of
 * its pitch. The call operator builds that turn from the overtones, lets Add play it once, or
 * twice for a chorus, and lays filtered noise over it. Swell shapes tone and noise alike, and both
 * are added to the track, so notes may overlap.
 */
#include "sounds/Blown.h"

#include "sounds/Score.h"

#include <algorithm>
#include <numbers>
#include <random>

namespace Sounds {

// The table holds one value more, so that reading between places 1023 and 1024 stays inside it.
static constexpr std::size_t Size = 1024; // of the wave
static constexpr double Turn = 2 * std::numbers::pi;

void Blown::operator()(const Note& note, Samples& track) const {
    Samples wave = Wave(note.pitch);
    // The two players stand half of the chorus above and below the note, which keeps their middle
    // in tune.
    Add(wave, note, track, chorus / 2, 0);
    if (chorus > 0) {
        // Softer than the first: equals would silence each other with each beat.
        for (float& value : wave) value *= 0.35f;
        Add(wave, note, track, -chorus / 2, 0.37);
    }
    if (breath > 0) AddBreath(note, track);
}

double Blown::Swell(const Note& note, double t) const {
    // "out" stays 1 until the note's length is over, then falls to 0 within the release. Halfway
    // through the attack the first factor is 0.25 * 2 = 0.5.
    double in = std::min(1.0, t / attack), out = std::min(1.0, (note.length + release - t) / release);
    return in * in * (3 - 2 * in) * out * out;
}

Samples Blown::Wave(double pitch) const {
    Samples wave(Size + 1);
    // At pitch 14 this is 0.5, so each further overtone is halved once more; the first keeps its
    // volume.
    double bright = std::exp2(-std::max(0.0, pitch) / 14); // high notes are rounder
    for (std::size_t k = 0; k < overtones.size(); ++k) {
        double volume = overtones[k] * std::pow(bright, k), turn = Turn * static_cast<double>(k + 1) / Size;
        for (std::size_t i = 0; i <= Size; ++i)
            wave[i] += static_cast<float>(volume * std::sin(turn * static_cast<double>(i)));
    }
    return wave;
}

void Blown::Add(const Samples& wave, const Note& note, Samples& track, double detune, double phase) const {
    double speed = Frequency(note.pitch + detune) / Rate;
    std::size_t first = At(note.start), count = At(note.length + release);
    for (std::size_t i = 0; i < count && first + i < track.size(); ++i) {
        double t = static_cast<double>(i) / Rate;
        // The trembling sets in after about 0.27 s and is full at 0.93 s; 0.0578 turns semitones
        // into a share of the speed.
        double depth = trembling * 0.0578 * std::clamp(t * 1.5 - 0.4, 0.0, 1.0);
        phase += speed * (1 + depth * std::sin(Turn * 4.6 * t));
        phase -= std::floor(phase);
        double place = phase * Size;
        auto at = static_cast<std::size_t>(place);
        double value = wave[at] + (wave[at + 1] - wave[at]) * (place - static_cast<double>(at));
        track[first + i] += static_cast<float>(value * Swell(note, t) * note.force);
    }
}

void Blown::AddBreath(const Note& note, Samples& track) const {
    std::minstd_rand random(static_cast<unsigned>(At(note.start) + 1));
    // A band filter an octave above the note; "low" must be renewed before "band", which uses it.
    double speed = 2 * std::sin(std::numbers::pi * Frequency(note.pitch) * 2 / Rate), low = 0, band = 0;
    std::size_t first = At(note.start), count = At(note.length + release);
    for (std::size_t i = 0; i < count && first + i < track.size(); ++i) {
        double t = static_cast<double>(i) / Rate;
        double noise = std::uniform_real_distribution(-1.0, 1.0)(random);
        low += speed * band;
        band += speed * (noise - low - 0.5 * band);
        double start = 1 + 2 * std::exp(-t / 0.05);
        track[first + i] += static_cast<float>(breath * band * start * Swell(note, t) * note.force);
    }
}

} // namespace Sounds

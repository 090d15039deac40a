/*
 * Keeps a table from instrument names to the functions that sound them, and plays a note by
 * looking its instrument up. Struck, Blown and Brush can all be called with a note and a track, so
 * the table holds them alike, each with its own settings. Brush adds to what the track already
 * holds, so notes may overlap.
 */
#include "sounds/Instruments.h"

#include "sounds/Blown.h"
#include "sounds/Score.h"
#include "sounds/Struck.h"

#include <algorithm>
#include <functional>
#include <map>
#include <random>
#include <stdexcept>

namespace Sounds {

// A brush on a drum's skin; the higher the note, the brighter.
static void Brush(const Note& note, Samples& track) {
    // Seeded by the note's first sample, so the same note gets the same noise each time.
    std::minstd_rand random(static_cast<unsigned>(At(note.start) + 1));
    // Pitch 0 gives 0.25 and pitch 21 or more 0.6; pitch -12 would give 0.05 and is held at 0.08.
    double bright = std::clamp(0.25 + note.pitch / 60, 0.08, 0.6), smooth = 0, smoother = 0, rumble = 0;
    std::size_t first = At(note.start), count = At(0.35);
    for (std::size_t i = 0; i < count && first + i < track.size(); ++i) {
        double t = static_cast<double>(i) / Rate;
        smooth += (std::uniform_real_distribution(-1.0, 1.0)(random) - smooth) * bright;
        smoother += (smooth - smoother) * bright;
        // Follows the slowest part of the noise, which is taken away below so that no deep thump
        // is left.
        rumble += (smoother - rumble) * 0.05;
        // Full after about 12 ms. When the loop ends at 0.35 s the fall has come to about 0.002,
        // so the cut is hardly heard. The note's length plays no part.
        double swell = std::min(1.0, t / 0.012) * std::exp(-t / 0.055);
        track[first + i] += static_cast<float>((smoother - rumble) * swell * note.force);
    }
}

// Built before main, so no static object of another file may play a note while it is being built.
static const std::map<std::string, std::function<void(const Note&, Samples&)>> Instruments = {
    {"harp", Struck{Struck::String(10, 1.5, 0.35, 1.5), 0.003, 0.9}},
    {"guitar", Struck{Struck::String(12, 1.25, 0.22, 0.9), 0.0025, 0.35}},
    {"piano", Struck{Struck::String(9, 1.7, 0.13, 1.6, 0.0003), 0.006, 0.4}},
    {"bass", Struck{Struck::String(6, 1.6, 0.3, 0.7), 0.008, 0.3}},
    {"box", Struck{{{1, 1, 1.1}, {2.01, 0.12, 0.6}, {4.1, 0.14, 0.25}, {6.3, 0.06, 0.1}}, 0.002, 1.2}},
    {"kalimba", Struck{{{1, 1, 0.55}, {2, 0.1, 0.3}, {5.4, 0.1, 0.05}}, 0.003, 0.5}},
    {"coin", Struck{{{1, 1, 0.16}, {1.5, 0.5, 0.1}, {2.74, 0.25, 0.06}, {4.1, 0.1, 0.03}}, 0.0015, 0.4}},
    {"wood", Struck{{{1, 1, 0.035}, {2.6, 0.5, 0.016}, {5.1, 0.25, 0.008}}, 0.0008, 0.1}},
    {"drum", Struck{{{1, 1, 0.1}, {1.6, 0.4, 0.05}, {2.4, 0.2, 0.03}}, 0.002, 0.2}},
    {"flute", Blown{{1, 0.28, 0.1, 0.03}, 0.09, 0.22, 0.16, 0, 0.025}},
    {"organ", Blown{{1, 0.45, 0.12, 0.2, 0.03, 0.06}, 0.07, 0.3, 0.03, 0.07, 0}},
    {"strings", Blown{{1, 0.5, 0.33, 0.2, 0.12, 0.08, 0.05}, 0.7, 1.1, 0.08, 0.12, 0}},
    {"brush", Brush},
};

void PlayNote(const std::string& instrument, const Note& note, Samples& track) {
    auto found = Instruments.find(instrument);
    if (found == Instruments.end()) throw std::runtime_error("no instrument: " + instrument);
    found->second(note, track);
}

} // namespace Sounds

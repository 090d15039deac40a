// Makes every sound of the game:  MakeSounds FOLDER
// All of them are in C major, so that letters, coins and rewards sound well together.

#include <fmt/format.h>
#include <sndfile.h>

#include <algorithm>
#include <cmath>
#include <functional>
#include <map>
#include <numbers>
#include <random>
#include <stdexcept>
#include <string>
#include <utility>
#include <vector>

static constexpr int Rate = 44'100;

// Semitones above middle C.
static double Pitch(double note) { return 261.63 * std::exp2(note / 12); }

class Sound {
public:
    explicit Sound(double seconds, bool loop = false) : _samples(At(seconds)), _loop(loop) {}

    // A struck string or bell: loud at once, then fading. The colour adds overtones.
    Sound& Pluck(double start, double note, double fade, double volume = 0.5, double colour = 0.3) {
        return Add(start, fade * 5, [=](double t) {
            double turn = 2 * std::numbers::pi * Pitch(note) * t;
            double tone = std::sin(turn) + colour * std::sin(2 * turn) * std::exp(-t / fade) +
                          colour / 2 * std::sin(3.01 * turn) * std::exp(-2 * t / fade);
            return volume * tone * std::exp(-t / fade) * std::min(1.0, t / 0.004);
        });
    }
    // A tone that glides from one note to another.
    Sound& Glide(double start, double from, double to, double length, double volume = 0.4) {
        double turn = 0;
        return Add(start, length, [=](double t) mutable {
            turn += 2 * std::numbers::pi * Pitch(from + (to - from) * t / length) / Rate;
            return volume * (std::sin(turn) + 0.2 * std::sin(2 * turn)) * Arch(t / length);
        });
    }
    // Air that rushes by; the brightness goes from one value to another, 0 to 1.
    Sound& Air(double start, double length, double from, double to, double volume = 0.4) {
        double smooth = 0, smoother = 0, rumble = 0;
        std::mt19937 random(7);
        return Add(start, length, [=](double t) mutable {
            double bright = from + (to - from) * t / length;
            double noise = std::uniform_real_distribution(-1.0, 1.0)(random);
            smooth += (noise - smooth) * bright;
            smoother += (smooth - smoother) * bright;
            rumble += (smoother - rumble) * bright / 10;
            return volume * (smoother - rumble) * Arch(t / length);
        });
    }
    // A soft, long chord.
    Sound& Pad(double start, double length, std::initializer_list<double> notes, double volume = 0.03) {
        for (double note : notes)
            Add(start, length + 1.5, [=](double t) {
                double turn = 2 * std::numbers::pi * Pitch(note) * t;
                double swell = std::min({1.0, t / 1.5, (length + 1.5 - t) / 1.5});
                return volume * swell * (std::sin(turn) + std::sin(1.004 * turn) + 0.25 * std::sin(2 * turn));
            });
        return *this;
    }

    void Write(const std::string& file) {
        float peak = 0;
        for (float sample : _samples) peak = std::max(peak, std::abs(sample));
        for (float& sample : _samples) sample *= 0.85f / std::max(peak, 0.01f);
        if (!_loop) FadeOut(At(0.03));
        SF_INFO info{0, Rate, 1, SF_FORMAT_OGG | SF_FORMAT_VORBIS, 0, 0};
        SNDFILE* out = sf_open(file.c_str(), SFM_WRITE, &info);
        if (!out) throw std::runtime_error(file + ": " + sf_strerror(nullptr));
        for (std::size_t done = 0; done < _samples.size(); done += 4096) // the encoder's stack is small
            sf_write_float(out, _samples.data() + done,
                           static_cast<sf_count_t>(std::min<std::size_t>(4096, _samples.size() - done)));
        sf_close(out);
    }

private:
    // A tail that is cut off would click.
    void FadeOut(std::size_t length) {
        length = std::min(length, _samples.size());
        for (std::size_t i = 0; i < length; ++i)
            _samples[_samples.size() - 1 - i] *= static_cast<float>(i) / static_cast<float>(length);
    }
    static std::size_t At(double seconds) { return static_cast<std::size_t>(seconds * Rate); }
    static double Arch(double part) { return std::sin(std::numbers::pi * std::clamp(part, 0.0, 1.0)); }

    // What sounds beyond the end of a loop goes on at its beginning.
    template <class Wave> Sound& Add(double start, double length, Wave wave) {
        for (std::size_t i = 0; i < At(length); ++i) {
            std::size_t place = At(start) + i;
            if (place >= _samples.size() && !_loop) break;
            _samples[place % _samples.size()] += static_cast<float>(wave(static_cast<double>(i) / Rate));
        }
        return *this;
    }

    std::vector<float> _samples;
    bool _loop;
};

static Sound Notes(std::initializer_list<double> notes, double step, double fade, double colour = 0.3) {
    Sound sound(step * static_cast<double>(notes.size()) + fade * 4);
    double start = 0;
    for (double note : notes) sound.Pluck(std::exchange(start, start + step), note, fade, 0.5, colour);
    return sound;
}

// Four chords of one bar each, with a melody that leaves room.
static Sound Music(double bar, const std::vector<std::vector<double>>& chords,
                   const std::vector<double>& melody, double fade) {
    Sound sound(bar * static_cast<double>(chords.size()), true);
    for (std::size_t i = 0; i < chords.size(); ++i) {
        double start = bar * static_cast<double>(i);
        sound.Pad(start, bar, {chords[i][0] - 24, chords[i][0] - 12, chords[i][1] - 12, chords[i][2] - 12});
        for (std::size_t k = 0; k < 4; ++k)
            sound.Pluck(start + bar / 4 * static_cast<double>(k), chords[i][k % 3], fade, 0.08, 0.1);
    }
    double step = bar * static_cast<double>(chords.size()) / static_cast<double>(melody.size());
    for (std::size_t i = 0; i < melody.size(); ++i)
        if (melody[i] > -50) sound.Pluck(step * static_cast<double>(i), melody[i], fade * 1.4, 0.2, 0.15);
    return sound;
}

static constexpr double __ = -99; // a rest
static const std::vector<double> C{0, 4, 7}, F{5, 9, 12}, G{7, 11, 14}, Am{9, 12, 16}, Em{4, 7, 11},
    Dm{2, 5, 9};

static const std::map<std::string, std::function<Sound()>> Sounds = {
    {"click", [] { return Sound(0.12).Pluck(0, 24, 0.02, 0.5, 0.1).Air(0, 0.02, 0.6, 0.3, 0.2); }},
    // Played higher by a tenth for each letter: from E these steps meet G, B and C.
    {"swipe", [] { return Sound(0.3).Pluck(0, 16, 0.06, 0.5, 0.2); }},
    {"swipe_back", [] { return Sound(0.25).Glide(0, 14, 7, 0.12); }},
    {"wrong", [] { return Sound(0.4).Pluck(0, -5, 0.08, 0.5, 0.4).Pluck(0.09, -8, 0.09, 0.5, 0.4); }},
    {"whoosh", [] { return Sound(0.35).Air(0, 0.32, 0.05, 0.35); }},
    {"coin", [] { return Notes({31, 36}, 0.06, 0.09, 0.5); }},
    {"gem", [] { return Notes({28, 33, 40}, 0.05, 0.14, 0.15); }},
    {"chime", [] { return Notes({12, 16, 19, 24}, 0.07, 0.22); }},
    {"pop", [] { return Sound(0.2).Glide(0, 0, 19, 0.07, 0.6).Air(0, 0.06, 0.5, 0.1, 0.3); }},
    {"window",
     [] { return Sound(0.5).Air(0, 0.2, 0.05, 0.25, 0.3).Pluck(0.08, 7, 0.1).Pluck(0.13, 12, 0.1); }},
    {"close",
     [] { return Sound(0.4).Air(0, 0.2, 0.25, 0.05, 0.3).Pluck(0.04, 12, 0.07).Pluck(0.1, 7, 0.07); }},
    {"show", [] { return Sound(0.4).Air(0, 0.25, 0.04, 0.2, 0.3).Pluck(0.1, 16, 0.08, 0.3); }},
    {"tutorial", [] { return Notes({7, 12, 16}, 0.09, 0.15); }},
    {"finger", [] { return Sound(0.5).Air(0, 0.45, 0.03, 0.12, 0.4); }},
    {"combo", [] { return Notes({16, 23}, 0.05, 0.16, 0.5); }}, // rises as "swipe" does
    {"combo_fail", [] { return Notes({7, 3, 0}, 0.1, 0.14, 0.4); }},
    {"level_complete", [] { return Notes({0, 4, 7, 12, 16, 19, 24}, 0.09, 0.4); }},
    {"clap", [] { return Sound(0.25).Air(0, 0.05, 0.7, 0.4, 0.8).Air(0.018, 0.09, 0.5, 0.2, 0.5); }},
    // A quill on paper, for as long as somebody speaks.
    {"typing",
     [] {
         Sound sound(1.2, true);
         for (double start : {0.0, 0.12, 0.2, 0.34, 0.42, 0.55, 0.68, 0.76, 0.91, 1.04})
             sound.Air(start, 0.07, 0.55, 0.25, 0.5).Air(start + 0.04, 0.05, 0.2, 0.45, 0.3);
         return sound;
     }},
    {"shine",
     [] {
         Sound sound(4, true);
         double start = 0;
         for (double note : {24.0, 31.0, 28.0, 36.0, 31.0, 40.0, 33.0, 36.0})
             sound.Pluck(std::exchange(start, start + 0.5), note, 0.3, 0.2, 0.05);
         return sound;
     }},
    {"start", [] { return Notes({7, 12, 14, 19}, 0.08, 0.2); }},
    {"page", [] { return Sound(0.4).Air(0, 0.16, 0.5, 0.15, 0.5).Air(0.12, 0.2, 0.2, 0.5, 0.35); }},
    {"drop", [] { return Sound(0.3).Glide(0, 19, 4, 0.1, 0.5).Pluck(0.08, 0, 0.06, 0.4); }},
    {"energy", [] { return Sound(0.5).Glide(0, 0, 24, 0.25, 0.3).Pluck(0.2, 24, 0.12); }},
    {"star", [] { return Notes({24, 28, 31, 36}, 0.04, 0.12, 0.2); }},
    {"splash",
     [] {
         return Sound(1.8)
             .Air(0, 1.1, 0.03, 0.2, 0.4)
             .Pluck(0.35, 0, 0.4)
             .Pluck(0.5, 7, 0.4)
             .Pluck(0.65, 16, 0.5);
     }},
    {"shuffle", [] { return Notes({12, 16, 14, 19, 17, 24}, 0.05, 0.06); }},
    {"hammer",
     [] {
         return Sound(0.4)
             .Air(0, 0.05, 0.8, 0.2, 0.8)
             .Pluck(0, -12, 0.09, 0.8, 0.6)
             .Pluck(0.02, 24, 0.05, 0.2);
     }},
    {"fireworks",
     [] {
         return Sound(1.2)
             .Glide(0, 0, 26, 0.35, 0.25)
             .Air(0.35, 0.7, 0.7, 0.1, 0.5)
             .Pluck(0.4, 28, 0.15, 0.2)
             .Pluck(0.5, 33, 0.15, 0.2);
     }},
    {"alert", [] { return Notes({12, 12, 17}, 0.11, 0.1, 0.5); }},
    {"hub",
     [] {
         return Music(6, {C, Am, F, G}, {16, __, 19, __, 12, 16, __, __, 17, __, 21, 16, 14, __, 11, __},
                      0.5);
     }},
    {"level",
     [] {
         return Music(7, {F, C, Dm, Em}, {__, 12, __, __, 16, __, __, __, 14, __, 9, __, 11, __, __, __},
                      0.7);
     }},
    {"splash_track",
     [] {
         return Music(5, {C, F, C, G}, {__, 12, 16, 19, 24, __, 21, __, 19, 16, __, 12, 14, __, __, __}, 0.5);
     }},
};

int main(int argc, char** argv) try {
    if (argc != 2) throw std::runtime_error("MakeSounds FOLDER");
    for (const auto& [name, make] : Sounds) make().Write(fmt::format("{}/{}.ogg", argv[1], name));
} catch (const std::exception& error) {
    fmt::print(stderr, "{}\n", error.what());
    return 2;
}

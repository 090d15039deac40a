/*
 * Turns a score into a stereo loop. Each voice is played on a track of its own, brought to its
 * volume and placed between left and right; then the mix goes through the room, and what sounds
 * after the end is laid over the beginning. The levelling comes last, when the loop has its final
 * length.
 */
#include "sounds/Piece.h"

#include "sounds/Instruments.h"
#include "sounds/Loudness.h"
#include "sounds/Room.h"
#include "sounds/Score.h"

#include <numbers>

namespace Sounds {

static constexpr double Tail = 6; // seconds in which the last notes and their echo fade

std::vector<Samples> PlayPiece(const std::string& file) {
    Score score = Score::Read(file);
    std::vector<Samples> mix(2, Samples(At(score.seconds + Tail)));
    for (const Voice& voice : score.voices) {
        Samples track(mix[0].size());
        for (const Note& note : voice.notes) PlayNote(voice.instrument, note, track);
        // Levelled by what was played, so the volume means the same for every instrument, and a
        // note's force counts only against the other notes of its voice.
        double volume = voice.volume / Loudness({&track, 1});
        // Side -1 gives angle 0, left only; side 0 gives 0.707 to both. The squares add up to 1,
        // so the power stays the same wherever the voice stands.
        double angle = (voice.side + 1) * std::numbers::pi / 4;
        auto left = static_cast<float>(volume * std::cos(angle));
        auto right = static_cast<float>(volume * std::sin(angle));
        for (std::size_t i = 0; i < track.size(); ++i) {
            mix[0][i] += left * track[i];
            mix[1][i] += right * track[i];
        }
    }

    Room room(2.2);
    std::size_t length = At(score.seconds);
    for (std::size_t i = 0; i < mix[0].size(); ++i) {
        auto echo = room(mix[0][i], mix[1][i]);
        for (std::size_t side = 0; side < 2; ++side) {
            // Sound from 2 s after the end lands 2 s after the beginning. That place has already
            // been through the room, so nothing echoes twice.
            float value = mix[side][i] + 0.3f * echo[side];
            if (i < length)
                mix[side][i] = value;
            else
                mix[side][i - length] += value;
        }
    }
    for (Samples& side : mix) side.resize(length);
    auto volume = static_cast<float>(0.09 / Loudness(mix)); // all pieces are equally loud
    for (Samples& side : mix)
        for (float& sample : side) sample *= volume;
    return mix;
}

} // namespace Sounds

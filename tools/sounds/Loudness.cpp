/*
 * Filters each channel roughly as the ear does, takes the power of blocks of 0.2 s over all
 * channels together, and averages the blocks that are no pauses. It needs at least one channel,
 * and samples in the first.
 */
#include "sounds/Loudness.h"

#include <algorithm>

namespace Sounds {

double Loudness(std::span<const Samples> channels) {
    const std::size_t step = At(0.2);
    std::vector<double> blocks;
    std::vector<double> low(channels.size()), body(channels.size());
    for (std::size_t first = 0; first < channels[0].size(); first += step) {
        double sum = 0;
        for (std::size_t side = 0; side < channels.size(); ++side)
            for (std::size_t i = first; i < std::min(first + step, channels[side].size()); ++i) {
                // The ear hears little of what is deep, and most of what lies above 1500 Hz.
                double sample = channels[side][i];
                low[side] += (sample - low[side]) * 0.015;
                body[side] += (sample - body[side]) * 0.3;
                // A very deep sound fills body and low alike and leaves 1.5 - 0.5 - 1 = 0; a very
                // high one hardly moves them and keeps nearly 1.5.
                double heard = 1.5 * sample - 0.5 * body[side] - low[side];
                sum += heard * heard;
            }
        blocks.push_back(sum / static_cast<double>(step));
    }
    double loudest = std::ranges::max(blocks), sum = 0, count = 0;
    // A hundredth of the power is a tenth of the amplitude.
    for (double block : blocks)
        if (block > loudest / 100) sum += block, ++count;
    return std::sqrt(sum / std::max(count, 1.0));
}

} // namespace Sounds

/*
 * Writes channels as one Ogg Vorbis file through libsndfile, in small blocks. All channels must be
 * as long as the first, which sets the number of frames.
 */
#include "sounds/SoundFile.h"

#include <sndfile.h>

#include <algorithm>
#include <stdexcept>

namespace Sounds {

void WriteSound(const std::string& file, const std::vector<Samples>& channels) {
    SF_INFO info{0, Rate, static_cast<int>(channels.size()), SF_FORMAT_OGG | SF_FORMAT_VORBIS, 0, 0};
    SNDFILE* out = sf_open(file.c_str(), SFM_WRITE, &info);
    if (!out) throw std::runtime_error(file + ": " + sf_strerror(nullptr));
    double quality = 0.25;
    // Has to come before the first samples are written.
    sf_command(out, SFC_SET_VBR_ENCODING_QUALITY, &quality, sizeof quality);
    Samples block;
    const std::size_t frames = channels[0].size(), most = 2048; // the encoder's stack is small
    for (std::size_t done = 0; done < frames; done += most) {
        block.clear();
        // The library wants the channels interleaved: left 0, right 0, left 1, right 1.
        for (std::size_t i = done; i < std::min(done + most, frames); ++i)
            for (const Samples& channel : channels) block.push_back(channel[i]);
        sf_write_float(out, block.data(), static_cast<sf_count_t>(block.size()));
    }
    // Asked before closing, which frees the handle; thrown only after it, so the file is closed
    // either way.
    bool failed = sf_error(out);
    sf_close(out);
    if (failed) throw std::runtime_error(file + ": cannot write it");
}

} // namespace Sounds

/*
 * Decodes a WAV file built in memory, piece by piece, then rewinds and does it again. Each sample
 * equals its own index, so a lost, repeated or shifted sample shows up at once.
 */
#include "engine/platform/AudioDecoder.h"
#include "engine/data/DataError.h"

#include <gtest/gtest.h>

using namespace Engine;

namespace {

// One second of a rising line, as a WAV file.
std::string RisingSound() {
    const std::uint32_t rate = 8000, size = rate * 2;
    std::string file;
    // Writes the lowest byte first, as WAV demands: 8000 in two bytes becomes 40 1F in
    // hexadecimal.
    auto put = [&](std::uint32_t value, int bytes) {
        for (int i = 0; i < bytes; ++i) file += static_cast<char>(value >> 8 * i);
    };
    // The first size counts the 36 header bytes that follow it and the samples.
    file += "RIFF", put(36 + size, 4), file += "WAVEfmt ", put(16, 4), put(1, 2), put(1, 2);
    put(rate, 4), put(rate * 2, 4), put(2, 2), put(16, 2), file += "data", put(size, 4);
    for (std::uint32_t i = 0; i < rate; ++i) put(i, 2);
    return file;
}

} // namespace

TEST(AudioDecoderTest, ReadsPieceByPieceAndAgain) {
    std::string file = RisingSound();
    AudioDecoder decoder(file);
    EXPECT_EQ(decoder.Seconds(), 1);
    for (int round = 0; round < 2; ++round) {
        std::vector<std::int16_t> all;
        // An empty piece marks the end of the sound.
        for (auto piece = decoder.Read(0.3f); !piece.empty(); piece = decoder.Read(0.3f))
            all.insert(all.end(), piece.begin(), piece.end());
        ASSERT_EQ(all.size(), 8000u);
        for (int i = 0; i < 8000; ++i) ASSERT_EQ(all[static_cast<std::size_t>(i)], i);
        decoder.Rewind();
    }
    EXPECT_THROW(AudioDecoder("not a sound"), DataError);
}

#pragma once

#include <cstdint>

namespace Engine {

// A picture's file, as tools/MakePicture writes it, begins with this; its pixels follow, packed by zstd: red,
// green, blue and alpha, a byte each, the colours multiplied by alpha.
struct PictureHeader {
    std::int32_t width = 0, height = 0;
};

inline void MultiplyByAlpha(std::uint8_t* pixel) {
    if (pixel[3] == 255) return;
    for (int i = 0; i < 3; ++i) pixel[i] = static_cast<std::uint8_t>((pixel[i] * pixel[3] + 127) / 255);
}

} // namespace Engine

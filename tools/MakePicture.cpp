// MakePicture FILE makes a picture of the PNG that it is given, which the game unpacks many times faster.
#include "engine/render/PictureFile.h"

#include <SDL.h>
#include <SDL_image.h>
#include <zstd.h>

#include <cstdio>
#include <fstream>
#include <iostream>
#include <iterator>
#include <string>

int main(int argc, char** argv) {
    if (argc != 2) return 2;
    constexpr int strength = 12; // more takes far longer, and gains a hundredth
    std::string png{std::istreambuf_iterator<char>(std::cin), {}};
    SDL_Surface* read = IMG_Load_RW(SDL_RWFromConstMem(png.data(), static_cast<int>(png.size())), 1);
    SDL_Surface* picture = read ? SDL_ConvertSurfaceFormat(read, SDL_PIXELFORMAT_RGBA32, 0) : nullptr;
    SDL_FreeSurface(read);
    if (!picture) {
        std::fprintf(stderr, "%s: %s\n", argv[1], SDL_GetError());
        return 1;
    }
    auto size = static_cast<std::size_t>(picture->pitch) * static_cast<std::size_t>(picture->h);
    auto* pixels = static_cast<std::uint8_t*>(picture->pixels);
    for (std::size_t at = 0; at < size; at += 4) Engine::MultiplyByAlpha(pixels + at);
    std::string packed(ZSTD_compressBound(size), '\0');
    packed.resize(ZSTD_compress(packed.data(), packed.size(), pixels, size, strength));
    Engine::PictureHeader header{picture->w, picture->h};
    SDL_FreeSurface(picture);
    std::ofstream file(argv[1], std::ios::binary);
    file.write(reinterpret_cast<const char*>(&header), sizeof header) << packed;
    return file.flush() ? 0 : 1;
}

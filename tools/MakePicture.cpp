// MakePicture FILE makes a picture of the PNG that it is given: width, height and pixels that are multiplied
// by their alpha, packed so that the game has them many times faster than from a PNG.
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
    std::string png{std::istreambuf_iterator<char>(std::cin), {}};
    SDL_Surface* read = IMG_Load_RW(SDL_RWFromConstMem(png.data(), static_cast<int>(png.size())), 1);
    SDL_Surface* pixels = read ? SDL_ConvertSurfaceFormat(read, SDL_PIXELFORMAT_RGBA32, 0) : nullptr;
    SDL_FreeSurface(read);
    if (!pixels) {
        std::fprintf(stderr, "%s: %s\n", argv[1], IMG_GetError());
        return 1;
    }
    std::size_t size = static_cast<std::size_t>(pixels->pitch) * static_cast<std::size_t>(pixels->h);
    auto* bytes = static_cast<Uint8*>(pixels->pixels);
    for (std::size_t i = 0; i < size; ++i)
        if (i % 4 < 3) bytes[i] = static_cast<Uint8>((bytes[i] * bytes[i / 4 * 4 + 3] + 127) / 255);
    std::string packed(ZSTD_compressBound(size), '\0');
    packed.resize(ZSTD_compress(packed.data(), packed.size(), bytes, size, 12));
    const Sint32 header[] = {pixels->w, pixels->h};
    SDL_FreeSurface(pixels);
    std::ofstream file(argv[1], std::ios::binary);
    file.write(reinterpret_cast<const char*>(header), sizeof header) << packed;
    return file.flush() ? 0 : 1;
}

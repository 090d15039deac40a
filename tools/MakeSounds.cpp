// Makes the game's sounds:
//     MakeSounds FOLDER              all effects
//     MakeSounds SCORE.txt FILE.ogg  a piece of music

#include "sounds/Effect.h"
#include "sounds/Effects.h"
#include "sounds/Piece.h"
#include "sounds/SoundFile.h"

#include <fmt/format.h>

#include <stdexcept>

int main(int argc, char** argv) try {
    if (argc == 3) {
        Sounds::WriteSound(argv[2], Sounds::PlayPiece(argv[1]));
    } else if (argc == 2) {
        for (const auto& [name, make] : Sounds::Effects())
            Sounds::WriteSound(fmt::format("{}/{}.ogg", argv[1], name), {make().Finish()});
    } else {
        throw std::runtime_error("MakeSounds FOLDER, or MakeSounds SCORE.txt FILE.ogg");
    }
} catch (const std::exception& error) {
    fmt::print(stderr, "{}\n", error.what());
    return 2;
}

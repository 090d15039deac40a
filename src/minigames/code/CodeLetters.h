#pragma once

#include "core/Quillmere.h"
#include "engine/render/Sprite.h"

namespace Quillmere {

// What the games about codes share: the letters of a code, and those that stand around them.
class CodeLetters {
public:
    // In capitals of the alphabet that the others are drawn from, where it has a letter of that look.
    static std::vector<std::string> Of(const std::string& word);
    static std::string AnyBut(const std::vector<std::string>& used);
    // The word with those letters in another colour that the player has.
    static std::string Hint(const std::vector<std::string>& word, const std::vector<bool>& done,
                            const std::string& colorStart);

    // Pictures for the first, the last and any other place of a row.
    struct Lights {
        Shared<Sprite> start, middle, end;
        static void Describe(TypeBuilder& type) { FIELDS(type, Lights, start, middle, end); }
        const Shared<Sprite>& At(std::size_t place, std::size_t count) const {
            return place == 0 ? start : place + 1 == count ? end : middle;
        }
    };
};

} // namespace Quillmere

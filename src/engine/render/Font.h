#pragma once

#include "engine/data/Geometry.h"
#include "engine/render/Textures.h"

#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <unordered_map>

typedef struct _TTF_Font TTF_Font;

namespace Engine {

// One letter as drawn; the place and size are in fractions of the font size, from the pen on the baseline.
struct LetterPicture {
    Region region;
    Rect area;
};

// A typeface. It is measured unhinted at one large size and scaled, so that line breaks never depend
// on the window; letters are drawn at about the size at which they show.
class Font {
public:
    explicit Font(const std::string& file);
    ~Font();

    bool Has(char32_t letter) const;
    float Advance(char32_t letter) const; // in fractions of the font size, as all measures
    float Kerning(char32_t left, char32_t right) const;
    float CapHeight() const { return _capHeight; }
    const LetterPicture& Picture(char32_t letter, float pixels);

private:
    TTF_Font* At(int pixels);

    std::string _file;
    std::map<int, TTF_Font*> _sizes;
    TTF_Font* _measure;
    float _capHeight;
    mutable std::unordered_map<char32_t, float> _advances;
    std::unordered_map<std::uint64_t, LetterPicture> _pictures;
    int _age = 0; // of all textures when they were made
};

// Typefaces by the names that texts use.
class Fonts {
public:
    Fonts();
    ~Fonts();

    static void Add(const std::string& name, const std::string& file);
    static void SetFallback(const std::string& file); // for signs that the others lack
    // An unknown name gives the fallback.
    static Font& Get(std::string_view name);
    static Font& For(char32_t letter, Font& preferred);

private:
    std::map<std::string, std::unique_ptr<Font>, std::less<>> _fonts;
    std::unique_ptr<Font> _fallback;
};

} // namespace Engine

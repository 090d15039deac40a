/*
 * Measures and draws letters through SDL_ttf. Measures come from one size of 256 and are given as
 * fractions, while Picture draws at a step near the size on screen and keeps the result for as
 * long as the textures keep their age. Fonts holds the typefaces by name, with a fallback for
 * unknown names and missing letters.
 */
#include "engine/render/Font.h"

#include "engine/base/App.h"
#include "engine/data/DataError.h"
#include "engine/data/Log.h"

#include <SDL_ttf.h>

#include <algorithm>
#include <cmath>

namespace Engine {

namespace {

constexpr int MeasureSize = 256;

// Letters that grow or shrink are drawn anew only from one of these steps to the next.
int StepFor(float pixels) {
    constexpr int steps[] = {10, 12, 14, 16, 18, 20,  24,  28,  32,  38,
                             44, 52, 60, 72, 88, 104, 128, 160, 200, 256};
    // Takes the first step not below the whole pixels: 20.9 gives 20, 21.7 gives 24, 5 gives 10,
    // and 300 stays at 256.
    auto step = std::ranges::lower_bound(steps, static_cast<int>(std::floor(pixels)));
    return step == std::end(steps) ? 256 : *step;
}

} // namespace

// At needs _file and _sizes, so both must be declared before _measure. _sizes holds the measuring
// font too, and the destructor closes it once with the rest.
Font::Font(const std::string& file) : _file(file), _measure(At(MeasureSize)) {
    int top = 0;
    TTF_GlyphMetrics32(_measure, 'H', nullptr, nullptr, nullptr, &top, nullptr);
    _capHeight = static_cast<float>(top) / MeasureSize;
}

Font::~Font() {
    for (auto [pixels, font] : _sizes) TTF_CloseFont(font);
}

TTF_Font* Font::At(int pixels) {
    auto& font = _sizes[pixels];
    if (font) return font;
    font = TTF_OpenFont(_file.c_str(), pixels);
    if (!font) throw DataError(_file + ": " + TTF_GetError());
    TTF_SetFontHinting(font, TTF_HINTING_NONE);
    return font;
}

bool Font::Has(char32_t letter) const { return TTF_GlyphIsProvided32(_measure, letter); }

float Font::Advance(char32_t letter) const {
    auto [known, added] = _advances.try_emplace(letter);
    if (added) {
        int advance = 0;
        TTF_GlyphMetrics32(_measure, letter, nullptr, nullptr, nullptr, nullptr, &advance);
        known->second = static_cast<float>(advance) / MeasureSize;
    }
    return known->second;
}

float Font::Kerning(char32_t left, char32_t right) const {
    return static_cast<float>(TTF_GetFontKerningSizeGlyphs32(_measure, left, right)) / MeasureSize;
}

const LetterPicture& Font::Picture(char32_t letter, float pixels) {
    // Regions point into textures of one age, so a new age drops all pictures; a reference got
    // earlier must not be kept across it.
    if (std::exchange(_age, Textures::Age()) != Textures::Age()) _pictures.clear();
    int step = StepFor(pixels);
    auto [known, added] = _pictures.try_emplace(std::uint64_t{letter} << 32 | static_cast<unsigned>(step));
    LetterPicture& picture = known->second;
    if (!added) return picture;

    TTF_Font* font = At(step);
    int left = 0, top = 0;
    TTF_GlyphMetrics32(font, letter, &left, nullptr, nullptr, &top, nullptr);
    std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> surface(
        TTF_RenderGlyph32_Blended(font, letter, {255, 255, 255, 255}), SDL_FreeSurface);
    if (!surface) return picture; // a space, or a sign that no font has
    picture.region = Textures::Add(*surface);
    float size = static_cast<float>(step);
    int baseline = std::max(TTF_FontAscent(font), top); // the picture grows upwards for marks on capitals
    // With baseline 20 and a picture 26 high, it begins 6 below the pen's line and reaches 20
    // above; dividing by a step of 24 turns -6 into -0.25.
    Vector2 min{static_cast<float>(std::min(left, 0)), static_cast<float>(baseline - surface->h)};
    Vector2 extent{static_cast<float>(surface->w), static_cast<float>(surface->h)};
    picture.area = {min / size, (min + extent) / size};
    return picture;
}

Fonts::Fonts() {
    if (TTF_Init()) throw DataError(std::string("No letters can be drawn: ") + TTF_GetError());
}

Fonts::~Fonts() {
    // Fonts must be closed while SDL_ttf still runs; left to the members' own end, they would go
    // after TTF_Quit.
    _fonts.clear();
    _fallback.reset();
    TTF_Quit();
}

void Fonts::Add(const std::string& name, const std::string& file) {
    auto& fonts = Part<Fonts>()._fonts;
    try {
        fonts[name] = std::make_unique<Font>(file);
    } catch (const DataError& error) {
        Log::Error("Font {}: {}", name, error.what());
        // The name is dropped, with any typeface it had before, so that Get gives the fallback.
        fonts.erase(name);
    }
}

void Fonts::SetFallback(const std::string& file) {
    auto& fonts = Part<Fonts>();
    fonts._fallback = std::make_unique<Font>(file);
}

Font& Fonts::Get(std::string_view name) {
    auto& fonts = Part<Fonts>();
    auto found = fonts._fonts.find(name);
    if (found != fonts._fonts.end()) return *found->second;
    if (!fonts._fallback) throw DataError("No font is set");
    return *fonts._fallback;
}

Font& Fonts::For(char32_t letter, Font& preferred) {
    auto& fallback = Part<Fonts>()._fallback;
    // The fallback also gets letters that neither typeface has.
    return !fallback || preferred.Has(letter) ? preferred : *fallback;
}

} // namespace Engine

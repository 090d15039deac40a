/*
 * Dresses the rings with the sprites of one letter and ends the game when all of them have been
 * won. Init starts the rings and looks up the sprites, going from the symbol through a similar
 * Latin letter to an enum value. A ring reports each press, which restarts the tutorial, and its
 * win, which is counted.
 */
#include "minigames/findcode/MiniGameFindCodeLetterCirclesScreen.h"

#include "engine/data/Letters.h"
#include "engine/data/Log.h"

#include <algorithm>

namespace Quillmere {

void MiniGameFindCodeLetterCirclesScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameFindCodeLetterCirclesScreen, _findCodeCircles,
           _visualData, _bigRoundImg, _middleRoundImg, _smallRoundImg, _lightImg, testSymbol);
}

void MiniGameFindCodeLetterCirclesScreen::OnShow() {
    MiniGameTutorialScreen::OnShow();
    TestInit();
}

// At the lower rim of the next ring, where no smaller one covers it.
void MiniGameFindCodeLetterCirclesScreen::PlaceTutorial() {
    // The first ring not yet won. One has to be left, because the result is dereferenced at once.
    const Object& ring = (*std::ranges::find(_findCodeCircles, false, &FindCodeCircle::IsWin))->Host();
    // The rim is at 0.5 of the height, so 0.42 lands just inside it: 210 units below the centre of
    // a ring of 500. The division turns these units into world ones.
    _tutorialObject->SetWorldPosition(ring.WorldPosition() -
                                      Vector2{0, 0.42f * ring.Size().y / Transform::UnitsPerWorldUnit});
}

void MiniGameFindCodeLetterCirclesScreen::Init(const std::string& symbol) {
    // Counting starts afresh, as OnCircleWin compares with the number of rings exactly.
    _completedCirclesCount = 0;
    for (const auto& circle : _findCodeCircles)
        circle->Init({this, &MiniGameFindCodeLetterCirclesScreen::RestartTutorial},
                     {this, &MiniGameFindCodeLetterCirclesScreen::OnCircleWin});
    auto kit =
        std::ranges::find(_visualData, ConvertCharToAvailableLetter(symbol), &VisualLetterKit::_letterType);
    // The list needs at least one kit, since the fallback is read without a check.
    if (kit == _visualData.end()) kit = _visualData.begin();
    _bigRoundImg->sprite = kit->_bigSprite;
    _middleRoundImg->sprite = kit->_middleSprite;
    _smallRoundImg->sprite = kit->_smallSprite;
    _lightImg->sprite = kit->_lightSprite;
}

void MiniGameFindCodeLetterCirclesScreen::OnCircleWin() {
    // With three rings, the first two wins return here and the third goes on.
    if (++_completedCirclesCount != static_cast<int>(_findCodeCircles.size())) return;
    Log::Info("Win mini game");
    StopTutorial(); // no ring is left to point at
    PlayAfter(0, "Hide");
}

AvailableLetterToShow
MiniGameFindCodeLetterCirclesScreen::ConvertCharToAvailableLetter(const std::string& symbol) {
    std::string letter = FormatSymbolToAvailable(symbol);
    // None marks a letter without an enum value. Г, for example, becomes I, which the enum lacks,
    // and so ends as A.
    auto type = ValueNamed(letter, AvailableLetterToShow::None);
    if (type != AvailableLetterToShow::None) return type;
    Log::Info("Нет визуала для символа {}", letter);
    return AvailableLetterToShow::A;
}

std::string MiniGameFindCodeLetterCirclesScreen::FormatSymbolToAvailable(const std::string& symbol) {
    // Paired by position, so both strings must keep the same length and order: the eighth letters
    // make Ж a W. Several letters may share one, as Б and В share B.
    static const auto cyrillic = Letters::Split("АБВГДЕЁЖЗИЙКЛМНОПРСТУФХЦЧШЩЪЫЬЭЮЯ"),
                      latin = Letters::Split("ABBIDEEWBNNKLMHOPPCIYOXVPWWBWPCOR");
    // The tables hold capitals only, so this has to come before the search.
    std::string letter = Letters::Upper(symbol);
    auto found = std::ranges::find(cyrillic, letter);
    // A symbol outside the Cyrillic list, such as a Latin letter, passes through in upper case.
    return found == cyrillic.end() ? letter : latin[static_cast<std::size_t>(found - cyrillic.begin())];
}

} // namespace Quillmere

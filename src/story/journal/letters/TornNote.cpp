/*
 * Turns the raw text of a letter into one with invisible underscores where words are missing, and
 * tells the stickers where those gaps came to lie. The underscores take part in the text's layout
 * like other letters, which is how a gap can later be found again by counting runs of them.
 * Finding a word adds its index to the saved story data and then refreshes the stickers from it.
 */
#include "story/journal/letters/TornNote.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/data/Letters.h"
#include "engine/platform/Localization.h"
#include "story/journal/letters/KeyWordsKit.h"

#include <algorithm>

namespace Quillmere {

void TornNote::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Note>(), TornNote, noteText, _smartKeyWordsKit, actualStickerKit);
}

void TornNote::UpdateUI(int index, const std::string& letterText, bool isTest) {
    Init();
    // The text has to be set before the stickers are loaded, because stickers without a saved
    // place are put on gaps read from its layout.
    noteText->text = FormatText(letterText, index);
    LoadStickers(index, isTest);
}

void TornNote::LoadStickers(int nextLetterIndex, bool isTest) {
    _smartKeyWordsKit->UpdateVisibleForStickers(nextLetterIndex, isTest);
    letterIndex = nextLetterIndex;
}

static std::string HideGaps(const std::string& text) {
    std::string hidden;
    bool isGap = false;
    for (char letter : text) {
        // Acts only where a run of underscores begins or ends. The old value of the flag picks the
        // tag, so "a __ b" becomes "a <color=#00000000>__</color> b".
        if ((letter == TornNote::SYMBOL_FOR_EMPTY) != isGap)
            hidden +=
                std::exchange(isGap, !isGap) ? TornNote::END_COLOR_TEXT : TornNote::START_INVISIBLE_TEXT;
        hidden += letter;
    }
    return hidden;
}

// A gap that nobody has measured is as wide as its word.
static std::size_t GapWidth(const MessagesConfig::MessageInfo& letter,
                            const MessagesConfig::StickerSmartPosition& position, int index) {
    if (position._spaceSize > 0) return static_cast<std::size_t>(position.SpaceSize());
    // Counted in UTF-16 units, so that a Cyrillic letter counts once and not as its two UTF-8
    // bytes. A word of five letters gets 8 underscores.
    return Letters::ToUtf16(letter.GetMessagePart(index)).size() + 3;
}

std::string TornNote::FormatText(const std::string& basedText, int index) const {
    auto letter = RepositoryBase::ConfigRepository().Messages->GetMessageInfo(index);
    if (basedText.empty() || !letter) return basedText;
    auto layout = letter->GetLanguageKitSmartPosition(GameManager::Instance()->CurrentLanguageType);
    std::vector<std::string> gaps;
    for (int i = 0; i < static_cast<int>(letter->GetMessagePartList().size()); ++i)
        gaps.emplace_back(GapWidth(*letter, *layout->GetSmartPosition(i), i), SYMBOL_FOR_EMPTY);
    return HideGaps(FillIn(basedText, gaps));
}

Vector2 TornNote::PlaceOfGap(int index) const {
    const auto& layout = noteText->Layout();
    Rect area = noteText->Host().LocalRect();
    // Text that is not set at the top is taken as centred in its area, so its first line starts
    // half the text's height above the centre.
    float top = noteText->place == TextPlace::Top ? area.max.y : area.Centre().y + layout.Extent().y / 2;
    int gap = -1, count = 0;
    float from = 0, to = 0, line = 0; // where its first and its last underscore begin
    char32_t before = 0;
    for (const auto& letter : layout.Letters()) {
        bool isGap = letter.letter == char32_t(SYMBOL_FOR_EMPTY);
        // Neighbouring underscores are one gap, so two gaps need some other letter between them to
        // be counted apart.
        if (isGap && before != letter.letter) ++gap;
        before = letter.letter;
        if (!isGap || gap != index) continue;
        if (count++ == 0) from = letter.pen.x;
        to = letter.pen.x;
        line = static_cast<float>(letter.line) + 0.5f;
    }
    // A gap that the layout does not hold gives the centre of the text's area.
    if (count == 0) return noteText->Host().LocalPosition() + area.Centre();
    // The pen marks where an underscore begins, so the width of the last one is added. With pens
    // at 100, 110 and 120 an underscore is 10 wide, and the middle is (100 + 120 + 10) / 2 = 115.
    float underscore = count > 1 ? (to - from) / static_cast<float>(count - 1) : 0;
    return noteText->Host().LocalPosition() +
           Vector2{area.min.x + (from + to + underscore) / 2, top - line * layout.LineHeight()};
}

std::string TornNote::TextWithoutColor() const {
    std::string text = noteText->text;
    for (std::string_view tag : {START_INVISIBLE_TEXT, START_RED_TEXT, END_COLOR_TEXT})
        for (auto at = text.find(tag); at != text.npos; at = text.find(tag, at)) text.erase(at, tag.size());
    return text;
}

void TornNote::ShowNextSticker() {
    auto letter = RepositoryBase::ConfigRepository().Messages->GetMessageInfo(letterIndex);
    auto& found = DataController::Instance()
                      ->GetStoryData()
                      ->FoundedTornLetters.at(static_cast<std::size_t>(letterIndex))
                      ->StickersFoundedIndexes;
    int count = actualStickerKit ? actualStickerKit->StickersCount()
                                 : static_cast<int>(letter->GetMessagePartList().size());
    for (int i = 0; i < count; ++i) {
        // Takes the lowest index not found yet: with 0 and 2 saved it adds 1. When all are found
        // nothing is added, and the stickers are only refreshed.
        if (std::ranges::find(found, i) != found.end()) continue;
        found.push_back(i);
        break;
    }
    if (actualStickerKit) return actualStickerKit->UpdateVisibleForStickers(letterIndex, {}, false);
    LoadStickers(letterIndex, false);
}

} // namespace Quillmere

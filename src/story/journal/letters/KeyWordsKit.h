#pragma once

#include "story/journal/letters/KeyWordsLanguage.h"

namespace Quillmere {

class JournalLettersPage;
class TornNote;

// The stickers of letters that were laid out by hand, for two languages. Others use the English ones.
class KeyWordsKit : public Component {
public:
    static void Describe(TypeBuilder& type);
    // The page, when there is one, knows the words; a test shows them all.
    void UpdateVisibleForStickers(int indexLetter, const Ref<JournalLettersPage>& lettersPage, bool isTest);
    std::string GetTextForSticker(int stickerId, int indexLetter) const;
    const std::vector<Ref<TornNoteKeyWord>>& Stickers() const { return ActualKit()->keyWords; }
    int StickersCount() const { return static_cast<int>(Stickers().size()); }

private:
    static constexpr float TOP_LINE_POSITION = 438, LINE_HEIGHT = 52;
    static constexpr int LINE_COUNT = 120;

    Ref<KeyWordsLanguage> ActualKit() const;
    void Place(TornNoteKeyWord& sticker, int index, int indexLetter) const;

    Ref<KeyWordsLanguage> englishKit, russianKit;
    Ref<TornNote> targetNote;
};

} // namespace Quillmere

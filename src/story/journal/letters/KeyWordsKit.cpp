/*
 * Shows the hand-laid stickers of one letter. It switches on the kit of the current language, then
 * goes through that kit's stickers and shows those whose index is saved as found. A sticker's
 * index is also the index of its word in the letter's config, so the order of the kit's list
 * matters. In a test all of them are shown, and each is first placed from the shared messages
 * config or has its present place written there.
 */
#include "story/journal/letters/KeyWordsKit.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/data/Log.h"
#include "story/configs/MessagesConfig.h"
#include "story/journal/JournalLettersPage.h"

#include <algorithm>
#include <cmath>

namespace Quillmere {

void KeyWordsKit::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), KeyWordsKit, englishKit, russianKit, targetNote);
}

static LanguageTypeEnum Language() {
    return GameManager::Instance() ? GameManager::Instance()->CurrentLanguageType : LanguageTypeEnum::English;
}

Ref<KeyWordsLanguage> KeyWordsKit::ActualKit() const {
    return Language() == LanguageTypeEnum::Russian ? russianKit : englishKit;
}

std::string KeyWordsKit::GetTextForSticker(int stickerId, int indexLetter) const {
    return RepositoryBase::ConfigRepository()
        .Messages->GetMessageInfo(std::max(indexLetter, 0))
        ->GetMessagePart(stickerId);
}

// Where nobody has said, the sticker keeps its place, and the line that is nearest to it.
void KeyWordsKit::Place(TornNoteKeyWord& sticker, int index, int indexLetter) const {
    auto& messages = *RepositoryBase::ConfigRepository().Messages;
    auto position = messages.GetMessageInfo(std::max(indexLetter, 0))
                        ->GetLanguageKitSmartPosition(Language())
                        ->GetSmartPosition(index);
    Vector2 place = sticker.Host().LocalPosition();
    if (position->_useSmartPosition)
        return sticker.Host().SetLocalPosition(
            {position->_x, TOP_LINE_POSITION - LINE_HEIGHT * static_cast<float>(position->_lineIndex)});
    Log::Info("Использована старая система");
    auto line = static_cast<int>(std::ceil((TOP_LINE_POSITION - place.y) / LINE_HEIGHT - 0.5f));
    position->SetSmartPosition(std::clamp(line, 0, LINE_COUNT - 1), place.x);
    messages.Save();
}

void KeyWordsKit::UpdateVisibleForStickers(int indexLetter, const Ref<JournalLettersPage>& lettersPage,
                                           bool isTest) {
    // Both are switched off first, so that a change of language leaves no second kit on screen.
    englishKit->Host().SetActive(false);
    russianKit->Host().SetActive(false);
    ActualKit()->Host().SetActive(true);
    const auto& letters = DataController::Instance()->GetStoryData()->FoundedTornLetters;
    auto letter = static_cast<std::size_t>(std::max(indexLetter, 0));
    for (int i = 0; i < StickersCount(); ++i) {
        auto sticker = Stickers()[static_cast<std::size_t>(i)];
        if (isTest) Place(*sticker, i, indexLetter);
        bool isFound =
            letter < letters.size() && std::ranges::find(letters[letter]->StickersFoundedIndexes, i) !=
                                           letters[letter]->StickersFoundedIndexes.end();
        // Without a page, a sticker that is not found is left just as it was, neither hidden nor
        // given a text.
        if (!isTest && !isFound) {
            if (lettersPage) sticker->Hide();
            continue;
        }
        sticker->Show();
        sticker->SetText(lettersPage && !isTest ? lettersPage->GetTextForSticker(i)
                                                : GetTextForSticker(i, indexLetter));
    }
}

} // namespace Quillmere

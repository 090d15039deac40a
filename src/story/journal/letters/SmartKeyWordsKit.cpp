/*
 * Keeps a row of stickers for the words of one letter and lays them over its text. An update walks
 * the word list of the letter, takes or makes the sticker for each word, shows or hides its paper
 * by what the save holds, and then sets its text and place. The same stickers serve one letter
 * after another. The target note must be set before an update, because a sticker without a saved
 * place asks the note where its gap is.
 */
#include "story/journal/letters/SmartKeyWordsKit.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "engine/data/Log.h"
#include "story/journal/letters/TornNote.h"

#include <algorithm>
#include <cmath>

namespace Quillmere {

void SmartKeyWordsKit::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), SmartKeyWordsKit, LINE_HEIGHT, _stickerPrefab, _testStickerPrefab,
           _useTest, _canvasGroup, _filterHelper);
}

static Shared<MessagesConfig::MessageInfo> LetterOf(int index) {
    return RepositoryBase::ConfigRepository().Messages->GetMessageInfo(index);
}

// A letter index that the save has no entry for, below zero or past the end, counts as a word not
// found.
static bool IsFound(int letter, int word) {
    const auto& letters = DataController::Instance()->GetStoryData()->FoundedTornLetters;
    if (letter < 0 || letter >= static_cast<int>(letters.size())) return false;
    const auto& found = letters[static_cast<std::size_t>(letter)]->StickersFoundedIndexes;
    return std::ranges::find(found, word) != found.end();
}

std::string SmartKeyWordsKit::GetTextForSticker(int stickerId, int indexLetter) const {
    auto letter = LetterOf(std::max(indexLetter, 0));
    const auto& keys = letter->GetMessagePartList();
    if (stickerId >= 0 && stickerId < static_cast<int>(keys.size()))
        Log::Info("MessageKey: {}", keys[static_cast<std::size_t>(stickerId)]);
    std::string word = letter->GetMessagePart(stickerId);
    Log::Info("MessagePartText: {}", word);
    return word;
}

// Keeps a sticker's place in the list equal to its word index. Asked for index 4 while two exist,
// it makes three more, numbered 2, 3 and 4.
Ref<TornNoteKeyWord> SmartKeyWordsKit::StickerAt(int index) {
    if (_createdStickers.empty()) { // those of a copied note
        _createdStickers = Host().GetAllDown<TornNoteKeyWord>();
        for (int i = 0; const auto& sticker : _createdStickers) sticker->Init(this, i++);
    }
    while (static_cast<int>(_createdStickers.size()) <= index) {
        auto sticker = Object::Copy(_useTest ? _testStickerPrefab : _stickerPrefab, &Host());
        sticker->Init(this, static_cast<int>(_createdStickers.size()));
        _createdStickers.push_back(sticker);
    }
    return _createdStickers[static_cast<std::size_t>(index)];
}

void SmartKeyWordsKit::UpdateVisibleForStickers(int indexLetter, bool isTest) {
    // Kept for Save, which is given a sticker and a line but no letter.
    _letterIndex = indexLetter;
    auto letter = LetterOf(indexLetter);
    int count = static_cast<int>(letter->GetMessagePartList().size());
    auto layout = letter->GetLanguageKitSmartPosition(GameManager::Instance()->CurrentLanguageType);
    for (int i = 0; i < count; ++i) {
        auto sticker = StickerAt(i);
        sticker->Host().SetActive(true);
        if (isTest || IsFound(indexLetter, i))
            sticker->Show();
        else
            sticker->Hide();
        // Hidden stickers get their text too, since it sets the width of the blurred paper.
        sticker->SetText(GetTextForSticker(i, indexLetter));
        Place(*sticker, *layout->GetSmartPosition(i));
    }
    // Stickers left over from a longer letter are switched off, not destroyed, and a later letter
    // takes them up again.
    for (std::size_t i = static_cast<std::size_t>(count); i < _createdStickers.size(); ++i)
        _createdStickers[i]->Host().SetActive(false);
}

// One that nobody has placed lies on its gap.
void SmartKeyWordsKit::Place(TornNoteKeyWord& sticker, const MessagesConfig::StickerSmartPosition& position) {
    // A saved place gives x and a line. Otherwise the gap's place is counted from the note's
    // origin, so the kit's own position is taken off to make it local to the kit.
    if (position._useSmartPosition)
        sticker.Host().SetLocalPosition({position._x, GetFixedStikerPositionY(position._lineIndex)});
    else
        sticker.Host().SetLocalPosition(_targetNote->PlaceOfGap(sticker.Index()) - Host().LocalPosition());
}

SmartKeyWordsKit::NearestLine SmartKeyWordsKit::GetFixedStikerPositionY(Vector2 point) const {
    NearestLine nearest{0, std::abs(point.y - TOP_LINE_POSITION), TOP_LINE_POSITION};
    for (int i = 1; i < LINE_COUNT; ++i) {
        float y = GetFixedStikerPositionY(i), distance = std::abs(point.y - y);
        if (distance < nearest.distance) nearest = {i, distance, y};
    }
    return nearest;
}

// The x is read from where the sticker stands now, so it must be moved before it is saved.
void SmartKeyWordsKit::Save(const TornNoteKeyWord& sticker, int stickerIndex, int lineIndex) {
    LetterOf(_letterIndex)
        ->GetLanguageKitSmartPosition(GameManager::Instance()->CurrentLanguageType)
        ->GetSmartPosition(stickerIndex)
        ->SetSmartPosition(lineIndex, sticker.Host().LocalPosition().x);
    Log::Info("Sticker {}: _lineIndex {}, _x {}", stickerIndex + 1, lineIndex,
              sticker.Host().LocalPosition().x);
    RepositoryBase::ConfigRepository().Messages->Save();
}

void SmartKeyWordsKit::SetStickersVisibilityForTest(bool visible) {
    _canvasGroup->alpha = visible ? 1 : 0.4f;
    _interactableForTest = visible;
}

} // namespace Quillmere

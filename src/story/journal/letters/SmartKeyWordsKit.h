#pragma once

#include "engine/ui/CanvasGroup.h"
#include "story/configs/MessagesConfig.h"
#include "story/journal/letters/TornNoteKeyWord.h"

namespace Quillmere {

class TornNote;

// Lays the stickers of a letter over its text, each on its line.
class SmartKeyWordsKit : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(Ref<TornNote> targetNote) { _targetNote = std::move(targetNote); }
    void UpdateVisibleForStickers(int indexLetter, bool isTest);
    std::string GetTextForSticker(int stickerId, int indexLetter) const;

    // For the constructor of letters.
    struct NearestLine {
        int index;
        float distance, y;
    };
    NearestLine GetFixedStikerPositionY(Vector2 point) const;
    float GetFixedStikerPositionY(int lineIndex) const {
        return TOP_LINE_POSITION - LINE_HEIGHT * static_cast<float>(lineIndex);
    }
    void SetFilterHelperPosition(Vector2 position) { _filterHelper->SetWorldPosition(position); }
    Vector2 GetLocalFilterHelperPosition() const { return _filterHelper->LocalPosition(); }
    void Save(const TornNoteKeyWord& sticker, int stickerIndex, int lineIndex);
    void SetStickersVisibilityForTest(bool visible);
    bool ItneractableForTest() const { return _interactableForTest; }

private:
    static constexpr float TOP_LINE_POSITION = 470;
    static constexpr int LINE_COUNT = 120;

    Ref<TornNoteKeyWord> StickerAt(int index);
    void Place(TornNoteKeyWord& sticker, const MessagesConfig::StickerSmartPosition& position);

    float LINE_HEIGHT = 10;
    std::vector<Ref<TornNoteKeyWord>> _createdStickers; // by the index of their word
    Ref<TornNoteKeyWord> _stickerPrefab, _testStickerPrefab;
    bool _useTest = false, _interactableForTest = true;
    Ref<CanvasGroup> _canvasGroup;
    Ref<Object> _filterHelper; // where a dragged sticker would be if it kept to no line
    Ref<TornNote> _targetNote;
    int _letterIndex = 0;
};

} // namespace Quillmere

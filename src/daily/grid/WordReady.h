#pragma once

#include "engine/ui/Text.h"
#include "ui/UIMonoBehaviour.h"

namespace Quillmere {

// A word of the list: its slots, and the finished word that takes their place.
class WordReady : public UIMonoBehaviour {
public:
    static void Describe(TypeBuilder& type);
    Ref<Object> GetContainer() const { return _container; }

    void Init(const std::string& word, float width, float height);
    void AddTilePlacementObject(Ref<Object> placement) { _placements.push_back(std::move(placement)); }
    void Active(); // the word is found

private:
    static constexpr float LetterPart = 0.69f; // of the height of a slot

    void SpreadLetters(float width);
    void HidePlacements();

    Ref<Object> _container, _wordPanel;
    Ref<CanvasGroup> _canvasGroup;
    Ref<Text> _wordText;
    float _timeChangeAlpha = 0.3f;
    std::vector<Ref<Object>> _placements;
};

} // namespace Quillmere

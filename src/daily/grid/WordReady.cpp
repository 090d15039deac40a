#include "daily/grid/WordReady.h"

#include "engine/animation/Tween.h"

namespace Quillmere {

void WordReady::Describe(TypeBuilder& type) {
    FIELDS(type.Base<UIMonoBehaviour>(), WordReady, _container, _wordPanel, _canvasGroup, _wordText,
           _timeChangeAlpha);
}

void WordReady::Init(const std::string& word, float width, float height) {
    _wordText->text = word;
    _wordPanel->SetSize({width, height});
    _canvasGroup->alpha = 0;
}

void WordReady::Active() {
    Tween::Fade(_canvasGroup, 1, _timeChangeAlpha).OnEnd(Action(this, &WordReady::HidePlacements));
}

void WordReady::HidePlacements() {
    for (const auto& placement : _placements) placement->SetActive(false);
}

} // namespace Quillmere

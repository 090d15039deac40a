/*
 * Slides a label from an offset up to its resting place while fading it in, or puts it there at
 * once. Both ways end at the position Initialize recorded, with full alpha.
 */
#include "level/screens/ParameterInfoLabel.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void ParameterInfoLabel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ParameterInfoLabel, _name, _score, _offsetY);
}

void ParameterInfoLabel::Initialize() {
    // Must run before the first Setup and not again after it: the moved position would then be
    // taken as the resting place.
    _group = Host().GetOrAdd<CanvasGroup>();
    _startPosition = Host().AnchoredPosition();
    _offsetPosition = _startPosition + Vector2{0, _offsetY};
}

void ParameterInfoLabel::Setup() {
    // Running tweens go first, or they would overwrite the reset values.
    _fade.Kill();
    _move.Kill();
    _group->alpha = 0;
    Host().SetAnchoredPosition(_offsetPosition);
    _shown = false;
}

void ParameterInfoLabel::SetTexts(const std::string& name, int score) {
    _name->text = name;
    _score->text = std::to_string(score);
}

Task<> ParameterInfoLabel::ShowAsync(std::string name, int score, float duration) {
    SetTexts(name, score);
    // The fade takes a fifth of the time: 0.2 s of a 1 s move.
    _fade = Tween::Fade(_group, 1, 0.2f * duration);
    _move = Tween::AnchorY(&Host(), _startPosition.y, duration).Ease(Easing::OutBack);
    co_await _move;
    _shown = true;
}

void ParameterInfoLabel::ShowInstantly(const std::string& name, int score) {
    SetTexts(name, score);
    ForceStop();
    _shown = true;
}

void ParameterInfoLabel::ForceStop() {
    _fade.Kill();
    _move.Kill();
    _group->alpha = 1;
    Host().SetAnchoredPosition(_startPosition);
}

} // namespace Quillmere

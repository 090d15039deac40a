/*
 * Declares a label that is prepared once with Initialize, hidden by Setup before each run, then
 * shown by ShowAsync or ShowInstantly.
 */
#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Tween.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// One part of the score. It rises into its place.
class ParameterInfoLabel : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Initialize();
    void Setup();
    Task<> ShowAsync(std::string name, int score, float duration);
    void ShowInstantly(const std::string& name, int score);
    // Jumps to the end state but leaves the texts and Shown as they are.
    void ForceStop();
    bool Shown() const { return _shown; }

private:
    void SetTexts(const std::string& name, int score);

    Ref<Text> _name, _score;
    float _offsetY = -60;
    Ref<CanvasGroup> _group;
    Vector2 _startPosition, _offsetPosition;
    Tween _fade, _move;
    // Becomes true only once the move has ended.
    bool _shown = false;
};

} // namespace Quillmere

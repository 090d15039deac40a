#pragma once

#include "core/data/GameEnums.h"
#include "engine/animation/Animator.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// The panel that says what a tutorial step is about.
class TutorialDescription : public Component {
public:
    static void Describe(TypeBuilder& type);
    // A text with "{0}" takes the word that the step teaches; without a word it says nothing.
    void SetText(const std::string& key, TutorialType stepType, int stepIndex);
    std::string TryGetDescriptionKey() const; // of a text that translates itself, else none
    void AnimateHide();

private:
    Ref<Animator> anim;
    Ref<Text> _descriptionText;
};

} // namespace Quillmere

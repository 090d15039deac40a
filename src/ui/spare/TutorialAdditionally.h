#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A hint of its own, apart from the tutorial's steps: it says something and goes at a tap.
class TutorialAdditionally : public Component {
public:
    static void Describe(TypeBuilder& type);
    // With the object that it teaches and no action, a tap presses that object's button.
    void Init(const std::string& descriptionKey, Action tapAction, bool isTutorialObjectUse);
    void TutorialObjectDisable() { tutorialObject->SetActive(false); }

private:
    void PressTaught();

    Ref<Button> tapButton, tutorialTap;
    Ref<Text> tutorialDescription;
    Ref<Object> tutorialObject;
};

} // namespace Quillmere

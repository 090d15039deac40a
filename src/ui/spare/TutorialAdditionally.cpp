/*
 * Fills in the translated hint, shows the taught object if asked and ties tapButton to a single
 * action.
 */
#include "ui/spare/TutorialAdditionally.h"

#include "engine/data/Fields.h"
#include "engine/platform/Localization.h"

namespace Quillmere {

void TutorialAdditionally::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TutorialAdditionally, tapButton, tutorialTap, tutorialDescription,
           tutorialObject);
}

void TutorialAdditionally::Init(const std::string& descriptionKey, Action tapAction,
                                bool isTutorialObjectUse) {
    tutorialDescription->text = Localization::Translate(descriptionKey);
    if (isTutorialObjectUse) {
        tutorialObject->SetActive(true);
        // A given action replaces PressTaught, so hiding the object and the hint is then up to
        // that action.
        if (!tapAction) tapAction = {this, &TutorialAdditionally::PressTaught};
    }
    // Init may run again for another hint; without this a tap would also run the earlier action.
    tapButton->clicked.RemoveAll();
    tapButton->clicked.Add(std::move(tapAction));
}

void TutorialAdditionally::PressTaught() {
    tutorialTap->clicked.Raise();
    TutorialObjectDisable();
    Host().SetActive(false);
}

} // namespace Quillmere

/*
 * Ties a button to one language: a click hands that language to the given action, and the mark
 * follows the language in use, at Init and at each change.
 */
#include "ui/screens/LanguageButton.h"

#include "engine/platform/Localization.h"

#include <algorithm>

namespace Quillmere {

void LanguageButton::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LanguageButton, _languageType, _button, _chosenMark);
}

void LanguageButton::Init(Callback<LanguageTypeEnum> clickAction) {
    // Otherwise a second Init would leave the earlier action in place, and one click would run
    // both.
    _button->clicked.RemoveAll();
    _button->clicked.Add(this, [this, clickAction] { clickAction(_languageType); });
    const auto& languages = Localization::Languages();
    Host().SetActive(std::ranges::find(languages, NameOf(_languageType)) != languages.end());
    Localization::Changed().Add(this, &LanguageButton::MarkChosen);
    MarkChosen();
}

void LanguageButton::MarkChosen() {
    if (_chosenMark) _chosenMark->SetActive(Localization::Language() == NameOf(_languageType));
}

} // namespace Quillmere

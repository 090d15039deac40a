/*
 * Writes the translation of a key into the Text of the same object whenever the key, the language
 * or the active state changes.
 */
#include "engine/ui/LocalizedText.h"

#include "engine/platform/Localization.h"
#include "engine/ui/Text.h"

namespace Engine {

void LocalizedText::Describe(TypeBuilder& type) { type.Base<Component>().Field("key", &LocalizedText::key); }

void LocalizedText::OnCreate() { Localization::Changed().Add(this, &LocalizedText::Show); }

void LocalizedText::SetKey(std::string newKey) {
    key = std::move(newKey);
    Show();
}

void LocalizedText::Show() {
    // An empty key leaves the text alone. An inactive object is skipped too and catches up when it
    // is enabled.
    if (auto text = Get<Text>(); text && !key.empty() && Host().IsActiveInScene())
        text->text = Localization::Translate(key);
}

} // namespace Engine

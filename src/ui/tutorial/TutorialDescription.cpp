/*
 * Fills the description panel of a tutorial step and plays its closing animation. SetText leaves
 * the work to a LocalizedText if there is one; otherwise it translates the key and asks
 * TutorialManager for the step that supplies the word.
 */
#include "ui/tutorial/TutorialDescription.h"

#include "core/GameManager.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "engine/ui/LocalizedText.h"
#include "level/MainConfig.h"
#include "ui/tutorial/TutorialManager.h"

#include <optional>

namespace Quillmere {

void TutorialDescription::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TutorialDescription, anim, _descriptionText);
}

// None for steps that teach no word.
static std::optional<std::string> WordOf(const Tutorial& tutorial, LanguageTypeEnum language) {
    if (auto* level = dynamic_cast<const TutorialGameLevel*>(&tutorial))
        return level->GetTutorialWord(language);
    if (auto* daily = dynamic_cast<const TutorialDailyLevel*>(&tutorial)) {
        auto* words = daily->GetTutorialWords(language);
        // An empty word is not the same as none: it marks a word step without an entry for this
        // language, and SetText then blanks the text.
        return words ? words->_word : "";
    }
    return std::nullopt;
}

void TutorialDescription::SetText(const std::string& key, TutorialType stepType, int stepIndex) {
    Log::Info("Set description: {}", key);
    if (auto localized = _descriptionText->Get<LocalizedText>()) return localized->SetKey(key);
    std::string text = Localization::Translate(key);
    auto tutorial = TutorialManager::Instance()->GetTutorial(stepType, stepIndex);
    auto language = GameManager::Instance()->CurrentLanguageType;
    auto word = tutorial ? WordOf(*tutorial, language) : std::nullopt;
    // "Find {0}" with the word "cat" becomes "Find CAT". The language goes along because capitals
    // can depend on it, as with the Turkish i.
    if (word && text.find("{0}") != text.npos)
        text = word->empty() ? "" : FillIn(text, {Letters::Upper(*word, LanguageTag(language))});
    _descriptionText->text = text;
}

std::string TutorialDescription::TryGetDescriptionKey() const {
    auto localized = _descriptionText->Get<LocalizedText>();
    // Also empty after SetText on a plain text, since the key is not kept there.
    return localized ? localized->key : "";
}

void TutorialDescription::AnimateHide() {
    if (anim) anim->Play("Disappearance");
}

} // namespace Quillmere

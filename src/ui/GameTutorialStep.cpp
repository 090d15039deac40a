/*
 * Shows and hides one step of a tutorial and picks the steps of a container that may open now.
 * Show writes the text for the current language before the step appears. AnimateHide hides the
 * step after a fixed wait and then has the TutorialManager complete it; the same manager decides
 * in CheckTutorialsForShow which steps qualify.
 */
#include "ui/GameTutorialStep.h"

#include "core/GameManager.h"
#include "core/ZampUnifiedControl.h"
#include "core/sound/SoundManager.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Letters.h"
#include "engine/platform/Localization.h"
#include "level/MainConfig.h"
#include "ui/TutorialManager.h"

namespace Quillmere {

void GameTutorialStep::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), GameTutorialStep, stepType, stepIndex, _needDeactivateDarkObject,
           _needHideDarkImage, _needLockClickActionForDarkImage, _description);
}

// A text with "{0}" takes the word of the step; without a word it says nothing.
std::string GameTutorialStep::DescriptionOf(const Tutorial& tutorial) const {
    std::string text = Localization::Translate(tutorial._descriptionKey);
    if (text.find("{0}") == text.npos) return text;
    auto language = GameManager::Instance()->CurrentLanguageType;
    std::string word;
    // Two kinds of tutorial supply a word. A daily level may have none for this language, which
    // counts as an empty word; other kinds get their text back unchanged.
    if (auto* level = dynamic_cast<const TutorialGameLevel*>(&tutorial))
        word = level->GetTutorialWord(language);
    else if (auto* daily = dynamic_cast<const TutorialDailyLevel*>(&tutorial))
        word = daily->GetTutorialWords(language) ? daily->GetTutorialWords(language)->_word : "";
    else
        return text;
    // With "Find {0}" and the word "cat" this gives "Find CAT". The language goes along because
    // capitals can depend on it, as with the Turkish i.
    return word.empty() ? "" : FillIn(text, {Letters::Upper(word, LanguageTag(language))});
}

void GameTutorialStep::Show(const Shared<Tutorial>& tutorial) {
    // Without a tutorial or a description field the step still appears, its text left as it was.
    if (tutorial && _description) {
        _description->Host().SetActive(tutorial->_useDescriptionPanel);
        _description->text = DescriptionOf(*tutorial);
    }
    Host().SetActive(true);
    SoundManager::PlayEffect(ClipType::ShowTutorial);
}

void GameTutorialStep::Hide() { Host().SetActive(false); }

Task<> GameTutorialStep::AnimateHide() {
    if (auto animator = Get<Animator>()) animator->Play("Disappearance");
    // The wait is not tied to the animator: a longer animation is cut off after a quarter of a
    // second, and a step without one waits just as long.
    co_await Seconds(0.25);
    Hide();
    auto manager = TutorialManager::Instance();
    // Asked only after the wait, as the tutorial may have ended meanwhile.
    if (manager->IsShowTutorial()) manager->CompleteCurrentStep();
}

void TutorialContainer::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TutorialContainer, _steps);
}

std::vector<Ref<GameTutorialStep>> TutorialContainer::CheckTutorialsForShow() const {
    std::vector<Ref<GameTutorialStep>> open;
    // With tutorials disabled the list is empty and no condition is checked.
    if (ZampUnifiedControl::Instance()->IsDisableTutorial()) return open;
    std::ranges::copy_if(_steps, std::back_inserter(open), [](auto& step) {
        return TutorialManager::Instance()->CheckConditionsForTutorial(step);
    });
    return open;
}

} // namespace Quillmere

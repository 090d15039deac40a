/*
 * Holds the chosen letter index and mode, switches the language, and passes each change on to its
 * owner through callbacks. Init must come before OnStart, which already asks _targetConstructor
 * for its count and calls the letter callback. The buttons and the owner's keys end up in the same
 * methods, so titles and callbacks agree whichever is used.
 */
#include "constructor/letters/LetterSettingPanel.h"

#include "constructor/letters/SettingSearch.h"
#include "core/GameManager.h"
#include "engine/platform/Localization.h"

#include <algorithm>

namespace Quillmere {

void LetterSettingPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LetterSettingPanel, _settingSearch, _changeLanguageBtn, _changeModeButton,
           _languageTitle, _changeModeTitle);
}

void LetterSettingPanel::Init(Ref<LetterConstructor> targetConstructor,
                              Callback<int> onChangeLetterIndexAction, Action onChangeLanguageAction,
                              Callback<Mode> onChangeModeAction) {
    _targetConstructor = std::move(targetConstructor);
    _onChangeLetterIndexAction = std::move(onChangeLetterIndexAction);
    _onChangeLanguageAction = std::move(onChangeLanguageAction);
    _onChangeModeAction = std::move(onChangeModeAction);
}

void LetterSettingPanel::OnStart() {
    Localization::TellChoices({}); // a language that is tried here is not the player's
    // The search field counts from 1, the index from 0.
    _settingSearch->Init({this, &LetterSettingPanel::GoToPrevious}, {this, &LetterSettingPanel::GoToNext},
                         {this, [this](int number) { UpdateLetterIndex(number - 1, false); }});
    UpdateLetterIndex(index, true);
    if (_changeLanguageBtn) _changeLanguageBtn->clicked.Add(this, &LetterSettingPanel::ChangeLanguage);
    if (_changeModeButton) _changeModeButton->clicked.Add(this, &LetterSettingPanel::ChangeMode);
    _languageTitle->text = NameOf(GameManager::Instance()->CurrentLanguageType);
}

void LetterSettingPanel::UpdateLetterIndex(int i, bool skipActionForChangeText) {
    // With 12 letters, a typed 40 arrives as 39 and becomes 11, shown as 12. With no letters the
    // index is 0.
    index = std::clamp(i, 0, std::max(_targetConstructor->LettersCount() - 1, 0));
    // Holds just while the text is set below, so that a number written by the panel can be told
    // from a typed one.
    _settingSearch->skipActionForChangeText = skipActionForChangeText;
    _settingSearch->InputField()->SetText(std::to_string(index + 1));
    _settingSearch->skipActionForChangeText = false; // the same text tells nobody
    _onChangeLetterIndexAction(index);
}

void LetterSettingPanel::ChangeMode() {
    bool isSpace = _currentMode == Mode::Space;
    _currentMode = isSpace ? Mode::Sticker : Mode::Space;
    _changeModeTitle->text = isSpace ? STICKER_MODE_TITLE : SPACE_MODE_TITLE;
    _onChangeModeAction(_currentMode);
}

void LetterSettingPanel::ChangeLanguage() {
    auto& language = GameManager::Instance()->CurrentLanguageType;
    int count = static_cast<int>(EnumOf<LanguageTypeEnum>().members.size());
    // Wraps from the last language to the first: of 3, value 2 goes to (2 + 1) % 3 = 0. This needs
    // values that run from 0 without gaps.
    language = static_cast<LanguageTypeEnum>((static_cast<int>(language) + 1) % count);
    _languageTitle->text = NameOf(language);
    Localization::SetLanguage(NameOf(language));
    // Comes last, because the owner's LoadLetter reads the language that was set above.
    _onChangeLanguageAction();
}

} // namespace Quillmere

/*
 * Holds the index of the picked letter and passes the author's picks on through the callbacks
 * given to Init. Both step methods go through UpdateLetterIndex, so a change of index takes one
 * path.
 */
#pragma once

#include "constructor/letters/LetterConstructor.h"

namespace Quillmere {

class SettingSearch;

// Picks the letter, its language, and whether its stickers or its gaps are worked on.
class LetterSettingPanel : public Component {
public:
    using Mode = LetterConstructor::Mode;
    static constexpr const char *STICKER_MODE_TITLE = "☐", *SPACE_MODE_TITLE = "▤";

    static void Describe(TypeBuilder& type);
    void Init(Ref<LetterConstructor> targetConstructor, Callback<int> onChangeLetterIndexAction,
              Action onChangeLanguageAction, Callback<Mode> onChangeModeAction);
    void UpdateLetterIndex(int i, bool skipActionForChangeText); // no further than the last letter
    // The new index is not checked here: at index 0 this asks for -1, so the range is left to
    // UpdateLetterIndex. Both steps pass true, which marks the change of text as no request.
    void GoToPrevious() { UpdateLetterIndex(index - 1, true); }
    void GoToNext() { UpdateLetterIndex(index + 1, true); }
    void ChangeMode();
    void ChangeLanguage();

protected:
    void OnStart() override;

private:
    Ref<SettingSearch> _settingSearch;
    Ref<Button> _changeLanguageBtn, _changeModeButton;
    Ref<Text> _languageTitle, _changeModeTitle;
    Ref<LetterConstructor> _targetConstructor;
    Mode _currentMode{};
    int index = 0;
    Callback<int> _onChangeLetterIndexAction;
    Action _onChangeLanguageAction;
    Callback<Mode> _onChangeModeAction;
};

} // namespace Quillmere

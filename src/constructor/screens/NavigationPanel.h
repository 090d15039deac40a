/*
 * Declares a panel that works on an info and a service handed to Initialize, and keeps a typed
 * level number apart from the active level until it is opened.
 */
#pragma once

#include "constructor/screens/BaseWordConnectConstructPanel.h"
#include "constructor/words/WCConstructorService.h"
#include "engine/ui/Dropdown.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Toggle.h"

namespace Quillmere::WordsConnect {

// Picks the language and the level, and shows or hides the letters.
class NavigationPanel : public BaseWordConnectConstructPanel {
public:
    static void Describe(TypeBuilder& type);
    void Initialize(Ref<WCConstructorInfo> constructorInfo, Ref<WCConstructorService> constructorService);

protected:
    void Subscribe() override;

private:
    void Setup();
    // The way is added to the active level's number: -1 for the previous level, 1 for the next.
    void Step(int way);
    void OpenCustomLevel();
    void OnCustomLevelTyped(std::string text);
    void UpdateLabel();

    Ref<Button> _previousLevelButton, _nextLevelButton, _customLevelButton;
    Ref<InputField> _customLevelNumberInput;
    Ref<Text> _levelNumber;
    Ref<Toggle> _wordShowToggle;
    Ref<Dropdown> _languageDropdown;
    // WCConstructorScreen gives BoardEditorPanel the same info, so a language picked here reaches
    // that panel through LanguageTypeChanged.
    Ref<WCConstructorInfo> _constructorInfo;
    Ref<WCConstructorService> _constructorService;
    int _customLevel = -1; // what was typed
};

} // namespace Quillmere::WordsConnect

/*
 * Connects the buttons of the board editor to the level service and keeps the list of words in
 * step with the level. Initialize stores the shared objects and subscribes to them; after that,
 * enabling the panel, changing the language or resetting the level sets the words up again.
 */
#include "constructor/screens/BoardEditorPanel.h"

#include "constructor/WholeNumber.h"

namespace Quillmere::WordsConnect {

void BoardEditorPanel::Describe(TypeBuilder& type) {
    FIELDS(type.Base<BaseWordConnectConstructPanel>(), BoardEditorPanel, _preferredBoardWidth,
           _preferredBoardHeight, _generateButton, _resetButton, _saveButton);
}

void BoardEditorPanel::Initialize(Ref<WCConstructorInfo> constructorInfo,
                                  Ref<WCConstructorService> constructorService) {
    _constructorInfo = std::move(constructorInfo);
    _constructorService = std::move(constructorService);
    _wordsSettings = GetDown<WordsSettings>();
    _wordsSettings->Initialize(_constructorInfo);
    // The members must be stored by now, since the listeners are added to them.
    Subscribe();
    _initialized = true;
}

void BoardEditorPanel::Subscribe() {
    _constructorInfo->LanguageTypeChanged.Add(this, [this](LanguageTypeEnum) { SetupWords(); });
    _saveButton->clicked.Add(this, [this] { _constructorService->ExportLevelAsync(); });
    _resetButton->clicked.Add(this, &BoardEditorPanel::ResetLevel);
    _generateButton->clicked.Add(this, &BoardEditorPanel::Generate);
}

void BoardEditorPanel::OnEnable() { SetupWords(); }

void BoardEditorPanel::SetupWords() {
    // The flag is tested first, because OnEnable may run before Initialize has supplied the info
    // that is read next.
    if (!_initialized || !_constructorInfo->ActiveLevel()) return;
    _wordsSettings->Setup();
}

void BoardEditorPanel::Generate() {
    // Text that is no whole number counts as 0. Note the order of the call below: height goes
    // before width.
    auto number = [](const Ref<InputField>& field) { return WholeNumber(field->text).value_or(0); };
    _constructorService->RegenerateCurrentLevel(_wordsSettings->WordStatuses(), number(_preferredBoardHeight),
                                                number(_preferredBoardWidth));
}

void BoardEditorPanel::ResetLevel() {
    const auto& loaded = _constructorService->LoadedLevel();
    // Nothing happens when no level was loaded, or when the active data compares equal to the
    // loaded data.
    if (!loaded || _constructorInfo->ActiveLevel()->levelData == loaded->levelData) return;
    _constructorService->SetupLevel(loaded);
    SetupWords();
}

} // namespace Quillmere::WordsConnect

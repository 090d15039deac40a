#include "constructor/screens/BoardEditorPanel.h"

#include <cstdlib>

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
    if (!_initialized || !_constructorInfo->ActiveLevel()) return;
    _cachedActiveLevel = _constructorInfo->ActiveLevel();
    _wordsSettings->Setup();
}

void BoardEditorPanel::Generate() {
    auto number = [](const Ref<InputField>& field) { return std::atoi(field->text.c_str()); };
    _constructorService->RegenerateCurrentLevel(_wordsSettings->WordStatuses(), number(_preferredBoardHeight),
                                                number(_preferredBoardWidth));
}

void BoardEditorPanel::ResetLevel() {
    if (_constructorInfo->ActiveLevel() == _cachedActiveLevel) return;
    _constructorService->SetupLevel(_cachedActiveLevel);
    SetupWords(); // the level is the same, in a new record
}

} // namespace Quillmere::WordsConnect

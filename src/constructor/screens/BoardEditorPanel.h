#pragma once

#include "constructor/screens/BaseWordConnectConstructPanel.h"
#include "constructor/screens/WordsSettings.h"
#include "constructor/words/WCConstructorService.h"
#include "engine/ui/InputField.h"

namespace Quillmere::WordsConnect {

// Marks words, lays them out anew in a wished shape, goes back to the level as it was, and exports it.
class BoardEditorPanel : public BaseWordConnectConstructPanel {
public:
    static void Describe(TypeBuilder& type);
    void Initialize(Ref<WCConstructorInfo> constructorInfo, Ref<WCConstructorService> constructorService);

protected:
    void Subscribe() override;
    void OnEnable() override;

private:
    void SetupWords();
    void Generate();
    void ResetLevel();

    Ref<InputField> _preferredBoardWidth, _preferredBoardHeight;
    Ref<Button> _generateButton, _resetButton, _saveButton;
    Ref<WordsSettings> _wordsSettings;
    Ref<WCConstructorInfo> _constructorInfo;
    Ref<WCConstructorService> _constructorService;
    bool _initialized = false;
};

} // namespace Quillmere::WordsConnect

#pragma once

#include "minigames/MiniGameScreen.h"
#include "minigames/wordconnect/MiniLevelConnectLogic.h"
#include "ui/tutorial/GameTutorialStep.h"

namespace Quillmere {

// A small crossword with its wheel, and what is asked in words.
class MiniGameWordConnectScreen : public MiniGameScreen {
public:
    static void Describe(TypeBuilder& type);
    void Initialize();
    void StartMiniLevel(const Shared<LevelData>& level);
    void SetDescription(const std::string& key);
    void SetDescriptionParts(const std::string& key); // before and after the gap in braces
    void DisableDescriptions();

protected:
    void OnShow() override { Appear(); }

private:
    Task<> Appear();
    Task<> AnimateExit();
    bool TryShowTutorials();
    void TryAnimateHideGameTutorial();
    void EndTutorials();

    Ref<MiniLevelConnectLogic> _connectLogic;
    Ref<Text> _descriptionText, _leftText, _rightText;
    Ref<TutorialContainer> _tutorialContainer;
};

} // namespace Quillmere

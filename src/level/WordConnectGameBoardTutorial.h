#pragma once

#include "core/data/TutorialData.h"
#include "engine/animation/Tween.h"
#include "level/LetterWheel.h"
#include "level/UILine.h"

namespace Quillmere {

// Leads the finger over the first words of the game.
class WordConnectGameBoardTutorial : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Initialize(Ref<LetterWheel> letterWheel);
    static std::string WordOf(TutorialType tutorialType, int step); // which it asks for, in upper case
    void ShowTutorial(TutorialType tutorialType, int step);
    void StopTutorial(bool animateHideBackground);
    bool IsTutorialActive() const { return !_currentTutorialWord.empty(); }
    bool IsCurrentTutorialWord(const std::string& word) const;

protected:
    void OnFrame() override;

private:
    Routine LeadFinger();
    Ref<LetterUI> LetterOf(const std::string& letter) const;

    Ref<Object> tutorialContainer, cursorTutorial;
    Ref<LetterWheel> _letterWheel;
    Ref<UILine> _fingerLine;      // in the wheel
    std::vector<Vector2> _passed; // letters behind the finger, in the wheel's units
    std::string _currentTutorialWord;
    Tween _cursorMove;
    Routine _leading;
    bool _isStartedTutorial = false;
};

} // namespace Quillmere

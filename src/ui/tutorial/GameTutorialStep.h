#pragma once

#include "ui/tutorial/TutorialConfigs.h"

namespace Quillmere {

class TutorialDescription;

// One tutorial step of a screen, with its description.
class GameTutorialStep : public Component {
public:
    TutorialType stepType{};
    int stepIndex = 0;
    bool _needDeactivateDarkObject = false, _needHideDarkImage = false,
         _needLockClickActionForDarkImage = false;
    Ref<TutorialDescription> _description;

    static void Describe(TypeBuilder& type);
    void Show(const Shared<Tutorial>& tutorial);
    void Hide();
    Task<> AnimateHide(); // then the step is complete
    bool IsShow() const { return isShow; }
    bool IsInFront() const; // as its screen is

private:
    bool isShow = false;
};

// The tutorial steps of a screen, in the order in which they may show.
class TutorialContainer : public Component {
public:
    std::vector<Ref<GameTutorialStep>> _steps;

    static void Describe(TypeBuilder& type);
    std::vector<Ref<GameTutorialStep>> CheckTutorialsForShow() const;
};

} // namespace Quillmere

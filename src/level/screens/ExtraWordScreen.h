#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "level/ExtraWordsConfig.h"
#include "ui/WindowScreen.h"

namespace Quillmere {

class SessionGameBoardInfo;
class TutorialContainer;

// The words in the jar, and how many are still missing for its gift. A daily level has words, but no jar.
class ExtraWordScreen : public WindowScreen {
public:
    static void Describe(TypeBuilder& type);
    void Close(Action additionalHideAction = {});

    void EndAnimateShow() override;

protected:
    void OnScreenCreated() override;
    void OnShow() override;

private:
    void ShowJar();
    void ListWords(const std::vector<std::string>& words);
    void FitPanel(int words);

    Ref<Animator> _anim;
    Ref<Slider> extraProgress;
    Ref<Text> progressText, progressTextInProgressbar, diamondsCountText;
    Ref<Image> diamondIcon;
    Ref<Object> rewardInfo, progressBar, textProgressBar, _panel, _emptyNote, _dailyNote;
    Ref<Button> _closeButton, _helpButton;
    Ref<TutorialContainer> _tutorialContainer;
    std::vector<Ref<Text>> findedWordTexts;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Shared<ExtraWordsConfig> _extraWordsConfig;
};

} // namespace Quillmere

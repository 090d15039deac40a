/*
 * Lists the extra words found so far, with the jar's progress and gift in an ordinary level, or
 * with a note in a daily one. OnScreenCreated fetches the board info and config and wires the
 * buttons; OnShow picks the visible parts by game type and reads the numbers afresh. Both kinds of
 * level end in ListWords, which fills a fixed set of text fields and has FitPanel size the window
 * to them. A tutorial waits for EndAnimateShow.
 */
#include "level/screens/ExtraWordScreen.h"

#include "core/GameManager.h"
#include "core/configs/SharedConfigs.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "daily/DailyLevelInfo.h"
#include "engine/platform/Localization.h"
#include "level/SessionGameBoardInfo.h"
#include "ui/GUIController.h"
#include "ui/screens/ScreenTutorialExtraWords.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

#include <fmt/format.h>

namespace Quillmere {

void ExtraWordScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<WindowScreen>(), ExtraWordScreen, _anim, extraProgress, progressText,
           progressTextInProgressbar, diamondIcon, diamondsCountText, _closeButton, _helpButton,
           findedWordTexts, rewardInfo, progressBar, textProgressBar, _panel, _emptyNote, _dailyNote,
           _tutorialContainer);
}

void ExtraWordScreen::OnScreenCreated() {
    _sessionGameBoardInfo = RepositoryBase::CoreRepository().WordConnectGameBoard.get();
    _extraWordsConfig = RepositoryBase::ConfigRepository().ExtraWords;
    // The sound belongs to the tap, so Close called from elsewhere is silent.
    _closeButton->clicked.Add(this, [this] {
        SoundManager::PlayEffect(ClipType::CloseWindow);
        Close();
    });
    _helpButton->clicked.Add(this,
                             [] { GUIController::Instance()->ShowScreen<ScreenTutorialExtraWords>(false); });
}

void ExtraWordScreen::OnShow() {
    SoundManager::PlayEffect(ClipType::Window);
    auto gameType = GameManager::Instance()->CurrentGameType;
    // Set both ways, so that parts hidden for a daily level come back for an ordinary one, whose
    // type is None.
    for (const auto& part : {rewardInfo, progressBar, textProgressBar, Ref<Object>(&_helpButton->Host())})
        part->SetActive(gameType == GameTypeEnum::None);
    _dailyNote->SetActive(gameType == GameTypeEnum::DailyLevel);
    if (gameType == GameTypeEnum::DailyLevel) {
        TutorialManager::Instance()->SetComplete(TutorialType::ExtraWords, 1); // it leads here
        ListWords(RepositoryBase::CoreRepository().DailyLevelInfo().ExtraWordsFound());
    }
    if (gameType == GameTypeEnum::None) ShowJar();
}

void ExtraWordScreen::ShowJar() {
    int target =
        _extraWordsConfig->GetRewardExtraWordsCount(_sessionGameBoardInfo->RewardExtraWordsFoundCountIndex());
    int current = _sessionGameBoardInfo->RewardExtraWordCount();
    // At least 1, so that a target of 0 does not leave the slider without a range. The texts still
    // show the real target.
    extraProgress->max = static_cast<float>(std::max(target, 1));
    extraProgress->SetValue(static_cast<float>(current));
    progressText->text = Localization::Format("extra_words.extra_words_collected",
                                              fmt::format("<color=#399911>{}/{}</color>", current, target));
    progressTextInProgressbar->text = fmt::format("{}/{}", current, target);
    diamondIcon->sprite =
        RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(_extraWordsConfig->_currency);
    diamondsCountText->text = std::to_string(_extraWordsConfig->gemsReward);
    ListWords(_sessionGameBoardInfo->RewardExtraWords());
}

// The number of fields is fixed. Fields without a word are emptied and switched off, and words
// beyond the last field are left out: 25 words on 20 fields show the first 20.
void ExtraWordScreen::ListWords(const std::vector<std::string>& words) {
    for (std::size_t i = 0; i < findedWordTexts.size(); ++i) {
        bool isThere = i < words.size();
        findedWordTexts[i]->text = isThere ? "- " + words[i] : "";
        findedWordTexts[i]->Host().SetActive(isThere);
    }
    // Counts the words shown, not those found, or the panel would grow for rows that are not
    // there.
    FitPanel(static_cast<int>(std::min(words.size(), findedWordTexts.size())));
}

// As high as the words in two columns; an empty jar invites the first one.
void ExtraWordScreen::FitPanel(int words) {
    constexpr int fewest = 2;
    constexpr float head = 562, row = 94;
    _emptyNote->SetActive(words == 0);
    // Adding 1 before halving rounds up to whole rows, and two rows are the least. Up to 4 words
    // give 562 + 94 * 2 = 750, while 5 words need three rows and give 844.
    _panel->SetSize({_panel->Size().x, head + row * static_cast<float>(std::max((words + 1) / 2, fewest))});
}

void ExtraWordScreen::EndAnimateShow() {
    GUIScreen::EndAnimateShow();
    // The return inside the loop ends the search, so at most one lesson is lifted, with the close
    // button as its target.
    for (const auto& step : _tutorialContainer->CheckTutorialsForShow())
        if (step->stepType == TutorialType::Extra_Words_Dialog)
            return TutorialManager::Instance()->ShowLiftedTutorial(step, {{}, {_closeButton}});
}

void ExtraWordScreen::Close(Action additionalHideAction) {
    GUIController::Instance()->ExitToPreviousScreen(this, false);
    additionalHideAction();
}

} // namespace Quillmere

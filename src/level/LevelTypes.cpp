/*
 * Enters classes of the level part into a TypeRegistry, through one function with one chain of Add
 * calls. The includes bring in the full definitions; a forward declaration, as
 * LetterWheelHintController.h has for GameScreen and LetterWheel, says nothing of the members. For
 * saved state the mirrors are entered: SerializableLevelSaveData stands in the chain and
 * LevelSaveData does not, and the same goes for SerializableScoreData and ScoreData. The registry
 * belongs to the caller, and nothing is kept here.
 */
#include "core/GameTypes.h"

#include "level/BoardHints.h"
#include "level/BoostersConfig.h"
#include "level/ExtraWordsConfig.h"
#include "level/GameController.h"
#include "level/GameControllerConnectWord.h"
#include "level/GeneralCoreInfo.h"
#include "level/LetterUI.h"
#include "level/LetterWheel.h"
#include "level/LetterWheelHintController.h"
#include "level/LevelSaveData.h"
#include "level/MainConfig.h"
#include "level/ScoreData.h"
#include "level/ScoreSettingsConfig.h"
#include "level/ScreensSettingsConfig.h"
#include "level/SelectedLetters.h"
#include "level/SessionGameBoardInfo.h"
#include "level/UILine.h"
#include "level/WordBoardCell.h"
#include "level/WordBoardGrid.h"
#include "level/WordConnectGameBoardAnimations.h"
#include "level/WordConnectGameBoardBoosters.h"
#include "level/WordConnectGameBoardLogic.h"
#include "level/WordConnectGameBoardReward.h"
#include "level/WordConnectGameBoardTutorial.h"
#include "level/WordConnectGameHintPanel.h"
#include "level/screens/BoosterLockPanel.h"
#include "level/screens/BoostersContainer.h"
#include "level/screens/BuyBoosterItem.h"
#include "level/screens/BuyBoosterScreen.h"
#include "level/screens/ComboDropContainer.h"
#include "level/screens/ComboEffectsController.h"
#include "level/screens/ComboFailEffect.h"
#include "level/screens/ComboPanel.h"
#include "level/screens/ComboRestoreButton.h"
#include "level/screens/ComboRestoreOffer.h"
#include "level/screens/ComboRewardVideo.h"
#include "level/screens/ExtraWordScreen.h"
#include "level/screens/ExtraWordsButton.h"
#include "level/screens/GameScreen.h"
#include "level/screens/HintButton.h"
#include "level/screens/LevelCompleteRewardInfoPanel.h"
#include "level/screens/LevelCompletedLetters.h"
#include "level/screens/LevelCompletedRewards.h"
#include "level/screens/LevelCompletedSmartHints.h"
#include "level/screens/LevelCompletedTaskView.h"
#include "level/screens/LevelCompletedTutorials.h"
#include "level/screens/ParameterInfoLabel.h"
#include "level/screens/PlayerLeadboardInfo.h"
#include "level/screens/ScoreProgressbar.h"
#include "level/screens/ScoreScreen.h"
#include "level/screens/ScreenExitConfirm.h"
#include "level/screens/ScreenExtraWordReward.h"
#include "level/screens/ScreenLevelCompleted.h"
#include "level/screens/SettingsDropDown.h"

namespace Quillmere {

// Takes the registry by reference and fills it in place, so the caller has the entries once the
// function returns. Each class is a template argument, so a misspelt or removed one stops the
// build instead of failing in play. A class added to the chain needs its header above too.
void RegisterLevelTypes(TypeRegistry& types) {
    // The names stand in the order of their character codes, which puts capitals before small
    // letters: ExtraWordScreen comes before ExtraWordsButton, and BoosterLockPanel before
    // BoostersConfig. Keeping to it makes a missing or doubled entry easy to spot. The calls form
    // a single statement, so the semicolon stays after the last one.
    types.Add<BoardHints>()
        .Add<BoosterLockPanel>()
        .Add<BoostersConfig>()
        .Add<BoostersContainer>()
        .Add<BuyBoosterItem>()
        .Add<BuyBoosterScreen>()
        .Add<ComboDropContainer>()
        .Add<ComboEffectsController>()
        .Add<ComboFailEffect>()
        .Add<ComboPanel>()
        .Add<ComboRestoreButton>()
        .Add<ComboRestoreOffer>()
        .Add<ComboRewardVideo>()
        .Add<ExtraWordScreen>()
        .Add<ExtraWordsButton>()
        .Add<ExtraWordsConfig>()
        .Add<GameController>()
        .Add<GameControllerConnectWord>()
        .Add<GameScreen>()
        .Add<HintButton>()
        .Add<LetterUI>()
        .Add<LetterWheel>()
        .Add<LetterWheelHintController>()
        .Add<LevelCompleteRewardInfoPanel>()
        .Add<LevelCompletedLetters>()
        .Add<LevelCompletedRewards>()
        .Add<LevelCompletedSmartHints>()
        .Add<LevelCompletedTaskView>()
        .Add<LevelCompletedTutorials>()
        .Add<MainConfig>()
        .Add<ParameterInfoLabel>()
        .Add<PlayerLeadboardInfo>()
        .Add<ScoreProgressbar>()
        .Add<ScoreScreen>()
        .Add<ScoreSettingsConfig>()
        .Add<ScreenExitConfirm>()
        .Add<ScreenExtraWordReward>()
        .Add<ScreenLevelCompleted>()
        .Add<ScreensSettingsConfig>()
        .Add<SelectedLetters>()
        .Add<SerializableGeneralCoreInfo>()
        .Add<SerializableLevelSaveData>()
        .Add<SerializableScoreData>()
        .Add<SerializableSessionGameBoardInfo>()
        .Add<SettingsDropDown>()
        .Add<UILine>()
        .Add<WordBoardCell>()
        .Add<WordBoardGrid>()
        .Add<WordConnectGameBoardAnimations>()
        .Add<WordConnectGameBoardBoosters>()
        .Add<WordConnectGameBoardLogic>()
        .Add<WordConnectGameBoardReward>()
        .Add<WordConnectGameBoardTutorial>()
        .Add<WordConnectGameHintPanel>();
}

} // namespace Quillmere

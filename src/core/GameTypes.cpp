#include "core/GameTypes.h"

#include "core/AppBehaviour.h"
#include "core/GDPRPopup.h"
#include "core/GameManager.h"
#include "core/ZampUnifiedControl.h"
#include "core/ZampUnifiedCreator.h"
#include "core/configs/BalanceConfig.h"
#include "core/configs/SharedConfigs.h"
#include "core/sound/SoundConfig.h"
#include "core/sound/SoundManager.h"
#include "daily/DailyLevelsConfig.h"
#include "daily/GameSettings.h"
#include "economy/ChestsConfig.h"
#include "economy/DailyRewardConfig.h"
#include "economy/EnergyPanel.h"
#include "economy/screens/CoinsHintScreen.h"
#include "economy/screens/TicketsHintScreen.h"
#include "events/CoreEventsConfig.h"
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
#include "level/screens/BoostersContainer.h"
#include "level/screens/BuyBoosterScreen.h"
#include "level/screens/ComboDropContainer.h"
#include "level/screens/ComboEffectsController.h"
#include "level/screens/ComboFailEffect.h"
#include "level/screens/ComboPanel.h"
#include "level/screens/ComboRestoreButton.h"
#include "level/screens/ComboRestoreOffer.h"
#include "level/screens/ExtraWordScreen.h"
#include "level/screens/ExtraWordsButton.h"
#include "level/screens/GameScreen.h"
#include "level/screens/LevelCompleteRewardInfoPanel.h"
#include "level/screens/ScreenExtraWordReward.h"
#include "level/screens/ScreenLevelCompleted.h"
#include "level/screens/SettingsDropDown.h"
#include "renovation/HomesConfig.h"
#include "renovation/Renovation.h"
#include "renovation/RenovationBalanceConfig.h"
#include "services/CheckForDownloadDlc.h"
#include "services/DLCManager.h"
#include "services/FacebookManager.h"
#include "shop/OfferController.h"
#include "shop/OffersConfig.h"
#include "shop/PiggyBankConfig.h"
#include "shop/PurchaseConfig.h"
#include "shop/ShopManager.h"
#include "shop/ShopViewConfig.h"
#include "shop/screens/ShopGemsScreen.h"
#include "story/EpisodesConfig.h"
#include "story/LocationSpawner.h"
#include "story/MainStory.h"
#include "story/MessagesConfig.h"
#include "story/TalkerInfoConfig.h"
#include "story/TaskConfig.h"
#include "story/TaskController.h"
#include "ui/AutoTutorialConfig.h"
#include "ui/Counter.h"
#include "ui/CurrencyStatusView.h"
#include "ui/FakeLoading.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/FlyObject.h"
#include "ui/GUIController.h"
#include "ui/GameTutorialStep.h"
#include "ui/GetCorrectText.h"
#include "ui/GetFreeSpaceInPanel.h"
#include "ui/NewUserFlowConfig.h"
#include "ui/ObservableLongPointerDownTrigger.h"
#include "ui/PlayGameButton.h"
#include "ui/PoolObject.h"
#include "ui/PopupController.h"
#include "ui/PushCanvasInCamera.h"
#include "ui/RewardMaterialController.h"
#include "ui/SliderMenuOld.h"
#include "ui/SmartHintsConfig.h"
#include "ui/StartFlyCounter.h"
#include "ui/SwipeDetector.h"
#include "ui/TopBar.h"
#include "ui/TutorialConfigs.h"
#include "ui/TutorialManager.h"
#include "ui/UIAnimation.h"
#include "ui/screens/ConfirmScreen.h"
#include "ui/screens/GameLogo.h"
#include "ui/screens/LanguageButton.h"
#include "ui/screens/LoadingContent.h"
#include "ui/screens/LoadingScreen.h"
#include "ui/screens/MainScreen.h"
#include "ui/screens/ScreenSettings.h"
#include "ui/screens/StartScreen.h"

namespace Quillmere {

static void RegisterConfigurations(TypeRegistry& types) {
    types.Add<AdsMultiRewardConfig>()
        .Add<ArtifactsInfoConfig>()
        .Add<AutoTutorialConfig>()
        .Add<BalanceConfig>()
        .Add<BoostersConfig>()
        .Add<ChestsConfig>()
        .Add<CoreEventsConfig>()
        .Add<DailyLevelsConfig>()
        .Add<DailyRewardConfig>()
        .Add<EnergyShopConfig>()
        .Add<EpisodesConfig>()
        .Add<ExtraWordsConfig>()
        .Add<GameSettings>()
        .Add<HomesConfig>()
        .Add<MainConfig>()
        .Add<MessagesConfig>()
        .Add<NewUserFlowConfig>()
        .Add<OffersConfig>()
        .Add<OfferwallSetting>()
        .Add<PiggyBankConfig>()
        .Add<PurchaseConfig>()
        .Add<RenovationBalanceConfig>()
        .Add<RewardSpritesConfig>()
        .Add<ScoreSettingsConfig>()
        .Add<ScreensSettingsConfig>()
        .Add<ShopViewConfig>()
        .Add<SmartHintsConfig>()
        .Add<SoundConfig>()
        .Add<SpritesConfig>()
        .Add<TalkerInfoConfig>()
        .Add<TaskConfig>()
        .Add<Tutorial>()
        .Add<TutorialConfigs>()
        .Add<TutorialGameLevel>();
}

// What the restore file is made of.
static void RegisterMirrors(TypeRegistry& types) {
    types.Add<SerializableGeneralCoreInfo>()
        .Add<SerializableLevelSaveData>()
        .Add<SerializableScoreData>()
        .Add<SerializableSessionGameBoardInfo>();
}

void RegisterGameTypes(TypeRegistry& types) {
    RegisterConfigurations(types);
    RegisterMirrors(types);
    types.Add<AppBehaviour>()
        .Add<BoardHints>()
        .Add<BoosterLockPanel>()
        .Add<BoostersContainer>()
        .Add<BuyBoosterItem>()
        .Add<BuyBoosterScreen>()
        .Add<CheckForDownloadDlc>()
        .Add<CoinsHintScreen>()
        .Add<ComboDropContainer>()
        .Add<ComboEffectsController>()
        .Add<ComboFailEffect>()
        .Add<ComboPanel>()
        .Add<ComboRestoreButton>()
        .Add<ComboRestoreOffer>()
        .Add<ConfirmScreen>()
        .Add<Counter>()
        .Add<CurrencyStatusView>()
        .Add<DLCManager>()
        .Add<EnergyPanel>()
        .Add<ExtraWordScreen>()
        .Add<ExtraWordsButton>()
        .Add<FacebookManager>()
        .Add<FakeLoading>()
        .Add<FlyCurrencyAfterCollect>()
        .Add<FlyObject>()
        .Add<GDPRPopup>()
        .Add<GUIController>()
        .Add<GameController>()
        .Add<GameControllerConnectWord>()
        .Add<GameLogo>()
        .Add<GameManager>()
        .Add<GameScreen>()
        .Add<GameTutorialStep>()
        .Add<GetCorrectText>()
        .Add<GetFreeSpaceInPanel>()
        .Add<HintButton>()
        .Add<LanguageButton>()
        .Add<LetterUI>()
        .Add<LetterWheel>()
        .Add<LetterWheelHintController>()
        .Add<LevelCompleteRewardInfoPanel>()
        .Add<LoadingContent>()
        .Add<LoadingScreen>()
        .Add<LocationSpawner>()
        .Add<MainScreen>()
        .Add<MainStory>()
        .Add<ObservableLongPointerDownTrigger>()
        .Add<OfferController>()
        .Add<PlayGameButton>()
        .Add<PoolObject>()
        .Add<PopupController>()
        .Add<PushCanvasInCamera>()
        .Add<Renovation>()
        .Add<RewardMaterialController>()
        .Add<ScreenExtraWordReward>()
        .Add<ScreenLevelCompleted>()
        .Add<ScreenSettings>()
        .Add<SelectedLetters>()
        .Add<SettingsDropDown>()
        .Add<ShopGemsScreen>()
        .Add<ShopManager>()
        .Add<SliderMenuOld>()
        .Add<SoundManager>()
        .Add<StartFlyCounter>()
        .Add<StartScreen>()
        .Add<SwipeDetector>()
        .Add<TaskController>()
        .Add<TicketsHintScreen>()
        .Add<TopBar>()
        .Add<TutorialContainer>()
        .Add<TutorialManager>()
        .Add<UIAnimation>()
        .Add<UILine>()
        .Add<WordBoardCell>()
        .Add<WordBoardGrid>()
        .Add<WordConnectGameBoardAnimations>()
        .Add<WordConnectGameBoardBoosters>()
        .Add<WordConnectGameBoardLogic>()
        .Add<WordConnectGameBoardReward>()
        .Add<WordConnectGameBoardTutorial>()
        .Add<WordConnectGameHintPanel>()
        .Add<ZampUnifiedControl>()
        .Add<ZampUnifiedCreator>();
}

} // namespace Quillmere

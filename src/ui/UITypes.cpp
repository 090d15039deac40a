#include "core/GameTypes.h"

#include "ui/AdsButtonView.h"
#include "ui/AnimationInvoker.h"
#include "ui/AutoTutorialConfig.h"
#include "ui/BadjCity.h"
#include "ui/BlickEffect.h"
#include "ui/ButtonSound.h"
#include "ui/Counter.h"
#include "ui/CurrencyStatusView.h"
#include "ui/FailBubble.h"
#include "ui/FakeLoading.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/FlyObject.h"
#include "ui/GUIController.h"
#include "ui/GameTutorialStep.h"
#include "ui/GetCorrectText.h"
#include "ui/GetFreeSpaceInPanel.h"
#include "ui/GreenDropContainer.h"
#include "ui/HintBubbleMessage.h"
#include "ui/IconsInLocText.h"
#include "ui/InfoPanelWithDescription.h"
#include "ui/LimitedTimer.h"
#include "ui/NewUserFlowConfig.h"
#include "ui/NoInternetPanel.h"
#include "ui/NoraGreeting.h"
#include "ui/ObservableLongPointerDownTrigger.h"
#include "ui/OffsetText.h"
#include "ui/PlayGameButton.h"
#include "ui/PoolObject.h"
#include "ui/PopupController.h"
#include "ui/ProgressbarWithAdditionalRewards.h"
#include "ui/PushCanvasInCamera.h"
#include "ui/RewardItemView.h"
#include "ui/RewardMaterialController.h"
#include "ui/SkipButton.h"
#include "ui/SliderMenuOld.h"
#include "ui/SmartHintArrow.h"
#include "ui/SmartHintJumper.h"
#include "ui/SmartHintsConfig.h"
#include "ui/StartFlyCounter.h"
#include "ui/SwipeDetector.h"
#include "ui/TextImagePlacer.h"
#include "ui/TopBar.h"
#include "ui/TutorFingerSound.h"
#include "ui/TutorialAdditionally.h"
#include "ui/TutorialManager.h"
#include "ui/UIAnimation.h"
#include "ui/UnlockButton.h"
#include "ui/hub/HubAnnouncements.h"
#include "ui/hub/HubOfferEffects.h"
#include "ui/hub/HubPlaces.h"
#include "ui/hub/HubSmartHints.h"
#include "ui/hub/HubTutorials.h"
#include "ui/screens/ConfirmScreen.h"
#include "ui/screens/GameLogo.h"
#include "ui/screens/LanguageButton.h"
#include "ui/screens/LoadingContent.h"
#include "ui/screens/LoadingScreen.h"
#include "ui/screens/MainScreen.h"
#include "ui/screens/ScreenSettings.h"
#include "ui/screens/ScreenTutorialExtraWords.h"
#include "ui/screens/ScreenTutorialPiggyBank.h"
#include "ui/screens/StartScreen.h"

namespace Quillmere {

void RegisterUITypes(TypeRegistry& types) {
    types.Add<AdsButtonView>()
        .Add<AnimationInvoker>()
        .Add<AutoTutorialConfig>()
        .Add<BadjCity>()
        .Add<BlickEffect>()
        .Add<ButtonSound>()
        .Add<ConfirmScreen>()
        .Add<Counter>()
        .Add<CurrencyStatusView>()
        .Add<FailBubble>()
        .Add<FakeLoading>()
        .Add<FlyCurrencyAfterCollect>()
        .Add<FlyObject>()
        .Add<GUIController>()
        .Add<GameLogo>()
        .Add<GameTutorialStep>()
        .Add<GetCorrectText>()
        .Add<GetFreeSpaceInPanel>()
        .Add<GreenDropContainer>()
        .Add<HintBubbleMessage>()
        .Add<IconsInLocText>()
        .Add<InfoPanel>()
        .Add<InfoPanelWithDescription>()
        .Add<HubAnnouncements>()
        .Add<HubOfferEffects>()
        .Add<HubPlaces>()
        .Add<HubSmartHints>()
        .Add<HubTutorials>()
        .Add<LanguageButton>()
        .Add<LimitedTimer>()
        .Add<LoadingContent>()
        .Add<LoadingScreen>()
        .Add<MainScreen>()
        .Add<NewUserFlowConfig>()
        .Add<NoInternetPanel>()
        .Add<NoraGreeting>()
        .Add<NotificationBadj>()
        .Add<ObservableLongPointerDownTrigger>()
        .Add<OffsetText>()
        .Add<PlayGameButton>()
        .Add<PoolObject>()
        .Add<PopupController>()
        .Add<ProgressbarMiniBox>()
        .Add<ProgressbarWithAdditionalRewards>()
        .Add<ProgressbarWithMiniBoxes>()
        .Add<PushCanvasInCamera>()
        .Add<RewardItemView>()
        .Add<RewardMaterialController>()
        .Add<ScreenSettings>()
        .Add<ScreenTutorialExtraWords>()
        .Add<ScreenTutorialPiggyBank>()
        .Add<SkipButton>()
        .Add<SliderMenuOld>()
        .Add<SmartHintArrow>()
        .Add<SmartHintJumper>()
        .Add<SmartHintsConfig>()
        .Add<StartFlyCounter>()
        .Add<StartScreen>()
        .Add<SwipeDetector>()
        .Add<TextImagePlacer>()
        .Add<TopBar>()
        .Add<TutorFingerSound>()
        .Add<Tutorial>()
        .Add<TutorialAdditionally>()
        .Add<TutorialBooster>()
        .Add<TutorialConfigs>()
        .Add<TutorialContainer>()
        .Add<TutorialDailyLevel>()
        .Add<TutorialDescription>()
        .Add<TutorialGameLevel>()
        .Add<TutorialInfoScreen>()
        .Add<TutorialManager>()
        .Add<UIAnimation>()
        .Add<UnlockButton>();
}

} // namespace Quillmere

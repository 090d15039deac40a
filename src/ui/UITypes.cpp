/*
 * Names the UI types to the registry in one long chain of calls, from screens and hub parts to
 * tutorial steps and their configs. It needs the full definition of each type, which explains the
 * long list of headers. Some of the types have no header of their own name here, such as
 * InfoPanel, NotificationBadj and TutorialContainer, and come in through one of the others. There
 * is no state and no choice in it: each call registers the same set.
 */
#include "core/GameTypes.h"

#include "ui/AdsButtonView.h"
#include "ui/AnimationInvoker.h"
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
#include "ui/GetCorrectText.h"
#include "ui/InfoPanelWithDescription.h"
#include "ui/NoInternetPanel.h"
#include "ui/NoraGreeting.h"
#include "ui/ObservableLongPointerDownTrigger.h"
#include "ui/OffsetText.h"
#include "ui/PlayGameButton.h"
#include "ui/PoolObject.h"
#include "ui/PopupController.h"
#include "ui/ProgressbarWithAdditionalRewards.h"
#include "ui/RewardItemView.h"
#include "ui/RewardMaterialController.h"
#include "ui/StartFlyCounter.h"
#include "ui/SwipeDetector.h"
#include "ui/TextOnFill.h"
#include "ui/TopBar.h"
#include "ui/UIAnimation.h"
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
#include "ui/spare/GetFreeSpaceInPanel.h"
#include "ui/spare/GreenDropContainer.h"
#include "ui/spare/IconsInLocText.h"
#include "ui/spare/LimitedTimer.h"
#include "ui/spare/PushCanvasInCamera.h"
#include "ui/spare/SkipButton.h"
#include "ui/spare/SliderMenuOld.h"
#include "ui/spare/TextImagePlacer.h"
#include "ui/spare/TutorialAdditionally.h"
#include "ui/spare/UnlockButton.h"
#include "ui/tutorial/AutoTutorialConfig.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/HintBubbleMessage.h"
#include "ui/tutorial/NewUserFlowConfig.h"
#include "ui/tutorial/SmartHintArrow.h"
#include "ui/tutorial/SmartHintJumper.h"
#include "ui/tutorial/SmartHintsConfig.h"
#include "ui/tutorial/TutorFingerSound.h"
#include "ui/tutorial/TutorialDescription.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

// A new UI type needs two changes: its header above, unless another one brings it in already, and
// an Add in the chain. The types of this folder do not register themselves, so one that is left
// out stays unknown to the registry as far as this function goes. UIMonoBehaviour and WindowScreen
// are not in the chain, as they serve as bases for other classes.
void RegisterUITypes(TypeRegistry& types) {
    // Each Add gives back something that the next can be called on, so the whole list is one
    // statement and its only semicolon stands after the last entry. The types are named as
    // template arguments, so a wrong or missing name fails when the code is built and not when the
    // game runs. UIAnimation and the hub classes have a static Describe, in which a type can give
    // its base and its fields. The names are in roughly alphabetical order, which helps to find a
    // double.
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
        .Add<TextOnFill>()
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

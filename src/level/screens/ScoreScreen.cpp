/*
 * Shows the result of a level and lets the player go on or replay it for energy. ShowScore resets
 * the screen, plays the entrance, waits for the progress bar and then offers either a tap to
 * continue or the two buttons. The CanUseButton flag guards all input: it is off during animations
 * and while a choice is carried out. Going on leads to the piggy bank or the level-completed
 * screen; a replay is paid first, then the game data is prepared, and the level starts after this
 * screen has gone.
 */
#include "level/screens/ScoreScreen.h"

#include "core/GameManager.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/energy/EnergyHintService.h"
#include "economy/energy/EnergyManager.h"
#include "engine/platform/Localization.h"
#include "level/GameController.h"
#include "level/GeneralCoreInfo.h"
#include "level/ScoreService.h"
#include "level/SessionGameBoardInfo.h"
#include "level/screens/ScreenLevelCompleted.h"
#include "shop/PiggyBankController.h"
#include "shop/screens/ScreenFillPiggyBank.h"
#include "ui/AnimUtil.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"
#include "ui/VeilHandover.h"

namespace Quillmere {

void ScoreScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), ScoreScreen, _veil, _animator, _scoreProgressbar, _worstPlayersPercentage,
           _betterPlayersPercentage, _replayCostLabel, _replayEnergyIcon, _worstPlayersPercentageContainer,
           _betterPlayersPercentageContainer, _replayButton, _continueButton, _buttonsContainer,
           _playersInfoLabelsContainer, _tapToContinue, _youDidBetterPercentageToView,
           _scoreProgressbarFillDuration)
        .Method("PlayShowUISound", &ScoreScreen::PlayShowUISound)
        .Method("PlayHideUISound", &ScoreScreen::PlayHideUISound);
}

void ScoreScreen::OnScreenCreated() {
    _scoreData = RepositoryBase::CoreRepository().ScoreData.get();
    _scoreSettingsConfig = RepositoryBase::ConfigRepository().ScoreSettings;
    _currencyService = Service<CurrencyService>();
    _scoreProgressbar->Initialize();
    InitTopBar();
    _replayButton->clicked.Add(this, &ScoreScreen::OnReplayClicked);
    _continueButton->clicked.Add(this, &ScoreScreen::OnContinueClicked);
}

void ScoreScreen::OnShow() { ShowScore(); }

void ScoreScreen::Setup() {
    _scoreProgressbar->Setup(_scoreData->MaxLevelScore, _scoreData->ActivePlayerScore,
                             _scoreData->ScoreParameters, _scoreSettingsConfig->ScoreRewardBox());
    // Everything that appears after the fill is hidden first, as the last visit may have left it
    // on. SetGlobalInfo below then switches on one of the two percentage containers, so it must
    // come after this loop.
    for (const auto& part : {_tapToContinue, _buttonsContainer, _playersInfoLabelsContainer,
                             _worstPlayersPercentageContainer, _betterPlayersPercentageContainer})
        part->SetActive(false);
    // Kept in a field so that the price on the button is the same one that is checked and charged
    // later.
    _replayCost = _scoreSettingsConfig->GetReplayCost(_scoreData->ReplayCostIndex);
    bool hasPrice = EnergyManager::Instance().IsEnergyActive();
    _replayEnergyIcon->SetActive(hasPrice);
    _replayCostLabel->text = hasPrice ? FillIn(_PLAY_COST_TEMPLATE, {std::to_string(_replayCost)})
                                      : Localization::Translate("score.replay");
    SetGlobalInfo();
}

// A weak result tells how many did better, a good one how many did worse.
void ScoreScreen::SetGlobalInfo() {
    const auto& settings = *_scoreSettingsConfig;
    // With a border of 40, a player who beat 10 percent is weak: part is 10 / 40 = 0.25 and 90 is
    // shown. One who beat 70 gets part (70 - 40) / 60 = 0.5 and 70 is shown.
    int beaten = _scoreData->GetWorstPlayersPercentageOfLeaderboard(), border = _youDidBetterPercentageToView;
    bool isWeak = beaten < border;
    float way = static_cast<float>(isWeak ? border : 100 - border);
    // A border of 100 with all players beaten makes way 0; part is then 0 instead of a division by
    // zero.
    float part = way > 0 ? static_cast<float>(isWeak ? beaten : beaten - border) / way : 0;
    int shown = isWeak ? 100 - beaten : beaten;
    // The configured figures replace the real one, but the choice between weak and good still
    // rests on the real result.
    if (settings._useFakePercentages)
        shown = isWeak ? settings.GetFakeBetterPlayerPercentage(part)
                       : settings.GetFakeWorstPlayerPercentage(part);
    (isWeak ? _worstPlayersPercentageContainer : _betterPlayersPercentageContainer)->SetActive(true);
    (isWeak ? _worstPlayersPercentage : _betterPlayersPercentage)->text =
        Localization::Format("percent", shown);
}

// Waits for the length of the clip, so the state has to have a clip of the same name.
Task<> ScoreScreen::PlayAsync(const char* state) {
    _animator->Play(state);
    co_await Seconds(AnimUtil::GetClipDuration(*_animator, state));
}

Task<> ScoreScreen::ShowScore() {
    topBar->HideAnimation();
    SetCanUseButton(false);
    Setup();
    co_await PlayAsync(_APPEAR_ANIMATION_KEY);
    co_await _scoreProgressbar->FillProgressbarAsync(_scoreProgressbarFillDuration);
    _playersInfoLabelsContainer->SetActive(true);
    // At the top score a replay could gain nothing, so the buttons stay hidden and a tap anywhere
    // continues.
    if (_scoreData->ActivePlayerScore == _scoreData->MaxLevelScore) {
        _tapToContinue->SetActive(true);
    } else {
        _buttonsContainer->SetActive(true);
        co_await PlayAsync(_BUTTONS_APPEAR_ANIMATION_KEY);
    }
    if (!_scoreProgressbar->RewardAchieved()) SetCanUseButton(true); // else once the reward is taken
}

// One tap has two meanings: during the fill it skips to the end, and afterwards it continues,
// provided the tap prompt is on. With the buttons on screen, a tap beside them does nothing.
void ScoreScreen::OnPointerClick(const PointerEvent&) {
    if (!CanUseButton() && _scoreProgressbar->AnimationState() == AnimationState::Showing)
        _scoreProgressbar->ForceStop();
    else if (CanUseButton() && _tapToContinue->IsSwitchedOn())
        ShowLevelCompleted();
}

// Input stays off until ShowUI brings the screen back through ComeBack, which waits for its clip
// before allowing it again.
void ScoreScreen::HideUI(bool) {
    SetCanUseButton(false);
    _animator->Play(_DISAPPEAR_ANIMATION_KEY);
}

void ScoreScreen::ShowUI(bool, Action) { ComeBack(); }

Task<> ScoreScreen::ComeBack() {
    co_await PlayAsync(_APPEAR_AFTER_POPUP_ANIMATION_KEY);
    SetCanUseButton(true);
}

void ScoreScreen::PlayShowUISound() { SoundManager::PlayEffect(ClipType::ShowUI); }
void ScoreScreen::PlayHideUISound() { SoundManager::PlayEffect(ClipType::HideUI); }

Task<> ScoreScreen::HideAsync() {
    SetCanUseButton(false);
    co_await PlayAsync(_DISAPPEAR_ANIMATION_KEY);
}

void ScoreScreen::OnContinueClicked() {
    if (CanUseButton()) ShowLevelCompleted();
}

Task<> ScoreScreen::ShowLevelCompleted() {
    // Takes the length of the clip HideAsync is about to play, and must be called before that wait
    // starts.
    VeilHandover::Keep(_veil, AnimUtil::GetClipDuration(*_animator, _DISAPPEAR_ANIMATION_KEY));
    co_await HideAsync();
    auto screens = GUIController::Instance();
    if (PiggyBankController::Instance()->IsFillScreenDue())
        screens->ShowScreen<ScreenFillPiggyBank>(true);
    else
        screens->ShowScreen<ScreenLevelCompleted>(true);
}

void ScoreScreen::OnReplayClicked() {
    if (!CanUseButton()) return;
    // Locked before the check, so a quick second tap cannot pay twice.
    SetCanUseButton(false);
    if (_currencyService->CanSpentCurrency(RewardTypeEnum::Energy, _replayCost))
        OnPaidSuccess();
    else
        Service<EnergyHintService>()->ShowEnergyHint(false);
}

Task<> ScoreScreen::OnPaidSuccess() {
    bool hasPrice = EnergyManager::Instance().IsEnergyActive();
    if (hasPrice) {
        topBar->ShowAnimation();
        // Gives the top bar time to come in, because the energy icons fly from its counter.
        co_await Seconds(1);
    }
    auto manager = GameManager::Instance();
    auto& core = RepositoryBase::CoreRepository();
    manager->IsStartingGame = true;
    // The energy is taken before the replay is set up, and the flight further down only
    // illustrates a payment already made.
    _currencyService->SpentCurrency(RewardTypeEnum::Energy, _replayCost, SpentSource::LevelReplay);
    Service<ScoreService>()->SetupReplayData();
    manager->GameController()->OnReplay(); // saves the level as the current one again
    core.WordConnectGameBoard->Setup();
    core.GeneralCoreInfo->LevelPaidSuccess(GameTypeEnum::None);
    // Without a price there is no flight to wait for, so the screen leaves at once. Otherwise
    // ReplayHide runs as the callback handed to the flight.
    if (!hasPrice) co_return co_await ReplayHide();
    constexpr int icons = 5;
    FlyCurrencyAfterCollect::Instance()->FlySpentEnergy(topBar->GetCurrencyTransform(RewardTypeEnum::Energy),
                                                        &_replayButton->Host(), _replayCost, icons,
                                                        {this, [this] { ReplayHide(); }});
}

Task<> ScoreScreen::ReplayHide() {
    topBar->HideAnimation();
    GameManager::Instance()->OnStateBlurAction(true); // or the room would be seen before the level
    co_await HideAsync();
    // Runs after the disappear clip has played out, so the level does not start under a screen
    // still in motion.
    GameManager::Instance()->ReplayLevel();
}

} // namespace Quillmere

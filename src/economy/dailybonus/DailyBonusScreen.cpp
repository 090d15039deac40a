/*
 * Leads the player through one daily bonus, from the opening of the day's tile to the claim and
 * the way out. OnShow updates the saved progress and Load fills the screen; the end of the panel's
 * clip then calls OpenCurrentDay. AnimateFillProgressbar sends a spark to the bar, and the filled
 * bar leads to a box or straight to the claim button. Claim moves the save to the next day, grants
 * the reward and ends in DoExit, for a chest by way of NewChestScreen. The flag _isCanTap is
 * shared by claiming and watching a video, so one shuts out the other.
 */
#include "economy/dailybonus/DailyBonusScreen.h"

#include "core/GameManager.h"
#include "core/configs/SharedConfigs.h"
#include "core/data/Dates.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "economy/RewardPackage.h"
#include "economy/chests/NewChestScreen.h"
#include "economy/chests/ReceiveChests.h"
#include "engine/async/Scheduler.h"
#include "services/ads/RewardVideoSettings.h"
#include "ui/AdsButtonView.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/NoInternetPanel.h"
#include "ui/RewardMaterialController.h"
#include "ui/TopBar.h"
#include "ui/screens/MainScreen.h"

namespace Quillmere {

void DailyBonusScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), DailyBonusScreen, contentAnim, anim, claimButton, _adsButton,
           claimContainer, _playButtonContainer, _playButtonLevelLabel, _adsCurrencyIcon, _adsButtonView,
           cells, _rewardBoxContainer, _noInternetPanel, _progressbar);
}

void DailyBonusScreen::OnScreenCreated() {
    _dailyBonusData = DataController::Instance()->GetDailyBonusData();
    _dailyRewardConfig = RepositoryBase::ConfigRepository().DailyReward;
    _video.Init(_REWARD_VIDEO_ENTRY_POINT);
    claimButton->clicked.Add(this, &DailyBonusScreen::OnClaimClicked);
    _adsButton->clicked.Add(this, [this] { ShowAds(); });
}

void DailyBonusScreen::OnShow() {
    SetCanUseButton(false); // the bar at the top leads nowhere from here
    InitTopBar();
    if (topBar) topBar->FastHide();
    // Comes before Load, which picks the day's reward by the index and flags that this may reset.
    RestartMissedWeek();
    ++_dailyBonusData->ProgressbarDayIndex;
    Load(0.1f);
    if (auto focus = GUIController::Instance()->GetPreviousScreen(this).As<IGUIScreenFocus>())
        focus->OnLostFocus();
    SoundManager::PlayEffect(ClipType::ShowDailyBonus);
}

void DailyBonusScreen::RestartMissedWeek() {
    auto& bonus = *_dailyBonusData;
    // More than a day after the bonus became due. Claimed on Monday, it is due on Tuesday at 9:59
    // and can be taken in turn up to Wednesday 9:59; later the week starts over.
    bool isMissed = SecondsBetween(DateFromText(bonus.NextDailyBonusTime), DateTime::Now()) > 86'400;
    if (bonus.IsFirstDailyBonus || isMissed) bonus.DailyBonusIndex = 0;
    // A missed day also ends the first week, but not for a player who has yet to claim: no claim
    // has set a due time for them.
    if (!bonus.IsFirstDailyBonus && isMissed) bonus.IsFirstDailyBonusWeek = false;
}

void DailyBonusScreen::OnHide() { _adsButtonView->Dispose(); }

Task<> DailyBonusScreen::Load(float timeAwait) {
    co_await Seconds(timeAwait);
    int& step = _dailyBonusData->ProgressbarDayIndex;
    // Both step and day are references, so these corrections go into the bonus data itself. Step
    // 31 becomes 1, while 30 stays as the full bar.
    if (step > DailyBonusProgressBar::_MAX_DAYS_COUNT) step -= DailyBonusProgressBar::_MAX_DAYS_COUNT;
    int& day = _dailyBonusData->DailyBonusIndex;
    if (day < 0 || std::cmp_greater_equal(day, cells.size())) day = 0; // of a damaged save
    _isCanTap = true;
    // Kept from here on because Claim changes the index and the flags that RewardOf reads before
    // it uses the reward.
    _currentDailyReward = RewardOf(_dailyBonusData->DailyBonusIndex);
    UpdateCellsUI();
    claimContainer->SetActive(false);
    contentAnim->Play("Dialog_Showing");
    anim->SetBool("invisible", false);
    _progressbar->UpdateUI(_dailyRewardConfig->progressbarDatas, step);
    UpdateAdsButton();
}

Shared<RewardBox> DailyBonusScreen::RewardOf(int day) const {
    return _dailyRewardConfig->GetDailyReward(day, _dailyBonusData->IsFirstDailyBonus,
                                              _dailyBonusData->IsFirstDailyBonusWeek);
}

Ref<DailyRewardCell> DailyBonusScreen::CellOfToday() const {
    // Load has brought the index into range by now; at() would throw on one outside the cells.
    return cells.at(static_cast<std::size_t>(_dailyBonusData->DailyBonusIndex));
}

void DailyBonusScreen::UpdateCellsUI() {
    int today = _dailyBonusData->DailyBonusIndex;
    for (int day = 0; std::cmp_less(day, cells.size()); ++day)
        cells[static_cast<std::size_t>(day)]->Init({day + 1, day == today, day < today, RewardOf(day)}, this);
}

void DailyBonusScreen::UpdateAdsButton() {
    // A day that pays a chest gets no video offer, so the code below can count on an ordinary
    // reward list.
    bool isOffered = _video.CanShow() && !_currentDailyReward->IsUseChestReward();
    _adsButton->Host().SetActive(isOffered);
    if (!isOffered) return;
    const auto& settings = _video.Settings();
    _video.ShowOn(*_adsButtonView, settings._additionalRewardCount);
    // With a multiplier the icon is that of the day's first reward, as the video enlarges what the
    // tile holds; otherwise it is the extra reward.
    auto type = settings._useMultiplier ? _currentDailyReward->GetRewardList().front()->rewardType
                                        : settings._additionalReward;
    _adsCurrencyIcon->sprite = RepositoryBase::ConfigRepository().RewardSprites()->GetRewardSprite(type);
}

Routine DailyBonusScreen::OpenCurrentDay() {
    co_await Seconds(_TIME_WAIT_BEFORE_OPEN_BOX);
    CellOfToday()->StartWaitForOpen();
}

void DailyBonusScreen::AnimateFillProgressbar(const Ref<DailyRewardCell>& currentCell) {
    // Remembered for the claim, which takes both the reward and the starting point of its flight
    // from this tile.
    _currentCell = currentCell;
    FlyCurrencyAfterCollect::Flight spark;
    // The bar starts to fill when the spark has arrived, not when it sets off.
    spark.flyingEndAction = {this, [this] {
                                 _progressbar->StartAnimateProgressbarToNextDay(
                                     {this, &DailyBonusScreen::OnProgressbarFillCompleted});
                             }};
    spark.startPos = &currentCell->Host();
    spark.endPos = _progressbar->CurrentProgressPos();
    spark.parent = &RewardMaterialController::Instance()->Host();
    spark.material = TypeMaterialReward::EMPTY;
    spark.useTailParticle = true;
    FlyCurrencyAfterCollect::Instance()->OnRewardTweenCustom(std::move(spark));
}

void DailyBonusScreen::OnProgressbarFillCompleted() {
    auto box = _progressbar->BoxAt(_dailyBonusData->ProgressbarDayIndex);
    // A step without a box pays nothing extra, so the player can claim at once.
    if (!box) return claimContainer->SetActive(true);
    _rewardBoxContainer->Init(box->RewardBox(), ScreenName, "");
    _rewardBoxContainer->Show(RewardBoxType::Blue, {this, [this] { OnExitFromRewardContainer(); }},
                              &box->Host(), {0.2f, 0.2f}, TypeOpenBox::TapOpenBox_AutoFly, false, true);
    box->SetIsDone(true);
    // The dialog is out of sight while the box is opened; OnExitFromRewardContainer brings it
    // back.
    anim->SetBool("invisible", true);
}

void DailyBonusScreen::OnExitFromRewardContainer() {
    anim->SetBool("invisible", false);
    UpdateCellsUI();
    // Has to follow UpdateCellsUI, which sets up every tile anew and is not told that today's has
    // been opened.
    CellOfToday()->SetRewardCollected();
    claimContainer->SetActive(true);
    topBar->HideAnimation();
}

void DailyBonusScreen::OnClaimClicked() {
    SoundManager::PlayEffect(ClipType::Click);
    _progressbar->HideGiftInfoPanel();
    // The bar is asked first: a tap during the fill leaves _isCanTap as it was, so the next one
    // still counts. A tap that gets through uses the flag up, and a second cannot claim again.
    if (!_progressbar->InProcess() && std::exchange(_isCanTap, false)) Claim();
}

// From the next morning on; not a day after that the week begins anew.
void DailyBonusScreen::SetTimeToNextDay() {
    // Indexes run from 0 to 6. The claim on 6 reaches 7, goes back to 0 and closes the first week.
    if (++_dailyBonusData->DailyBonusIndex == 7) {
        _dailyBonusData->DailyBonusIndex = 0;
        _dailyBonusData->IsFirstDailyBonusWeek = false;
    }
    // 9 hours and 59 minutes into tomorrow, whatever the time of the claim: at 8:00 or at 23:00 on
    // Monday, it is Tuesday 9:59.
    DateTime morning = DateTime::Today().AddSeconds(9 * 3600 + 59 * 60).AddDays(1);
    morning.kind = DateTime::Kind::Unspecified; // that time wherever the player is
    _dailyBonusData->NextDailyBonusTime = DateText(morning);
    _dailyBonusData->IsFirstDailyBonus = false;
}

// One save holds the next day and what this one brings: nobody claims twice, or in vain.
void DailyBonusScreen::Claim() {
    // From here on CellOfToday means the next day's tile, so the steps below use _currentCell and
    // the reward kept by Load.
    SetTimeToNextDay();
    if (_currentDailyReward->IsUseChestReward()) return ShowNewChest();
    topBar->ShowAnimation();
    GrantReward();
    _currentCell->DisappearanceForFly();
    anim->Play("DailyDialog_Claim");
    SoundManager::PlayEffect(ClipType::CloseWindow);
}

void DailyBonusScreen::ShowNewChest() {
    ChestType type = _currentDailyReward->GetChestType();
    // The chest is granted before it is announced, hence InitReceived below: the clip's AddReward
    // then adds nothing.
    ReceiveChests(type, 1, ScreenName);
    Hide();
    auto screens = GUIController::Instance();
    // Set up before it is shown. DoExit goes along as the closing action, so this screen's way out
    // runs when the chest screen closes.
    screens->FoundScreen<NewChestScreen>()->InitReceived(type, {this, &DailyBonusScreen::DoExit});
    screens->ShowScreen<NewChestScreen>(false);
}

void DailyBonusScreen::GrantReward() {
    std::vector<RewardFlight::Reward> rewards;
    // Read from the tile and not from _currentDailyReward, since the tile is what a video with a
    // multiplier acts on.
    for (const auto& item : _currentCell->GetCurrentReward()->GetRewardList())
        rewards.push_back({item, &_currentCell->Host()});
    _flight.Grant(RewardPackage::Earned(ScreenName), rewards, {topBar, [this] { return ShowPlayButton(); }},
                  {this, [this] { Tween::Wait(this, 0.2f, [this] { DoExit(); }); }});
}

// More than a lookup: it writes the current level on the button and switches it on before handing
// it over.
Ref<Object> DailyBonusScreen::ShowPlayButton() const {
    _playButtonLevelLabel->text = std::to_string(DataController::Instance()->GetGameData()->CurrentLevel);
    _playButtonContainer->SetActive(true);
    return _playButtonContainer;
}

void DailyBonusScreen::DoExit() {
    GUIController::Instance()->RemoveScreen(this);
    auto manager = GameManager::Instance();
    // The request to start a level is cleared as it is read, so it serves one exit and the next
    // bonus returns to the hub.
    if (std::exchange(manager->NeedStartGameLevelAfterDailyBonus, false))
        manager->StartLevel(true, GameTypeEnum::None);
    else
        ReturnToHub();
}

void DailyBonusScreen::ReturnToHub() {
    auto screens = GUIController::Instance();
    auto hub = screens->FoundScreen<MainScreen>();
    // A hub that is neither showed nor switched on goes through the full ShowScreen; one that is
    // still there just gets its UI back, and its buttons work again once the action below runs.
    if (!hub->IsShowed() && !hub->Host().IsSwitchedOn()) return screens->ShowScreen<MainScreen>(true);
    hub->ShowUI(true, {hub.Find(), [hub] {
                           hub->SetCanUseButton(true);
                           hub->TryShowAdditionalScreens(false);
                       }});
}

Task<> DailyBonusScreen::ShowAds() {
    // Holds off claims and further videos while this one runs. The flag is given back below
    // whether or not the video was watched, so a player who breaks it off can still claim.
    if (!std::exchange(_isCanTap, false)) co_return;
    bool isWatched = co_await _video.Watch(_noInternetPanel, ScreenName);
    _isCanTap = true;
    if (isWatched) OnVideoWatched();
}

void DailyBonusScreen::OnVideoWatched() {
    // One watched video uses up the offer for this showing.
    _adsButton->Host().SetActive(false);
    const auto& settings = _video.Settings();
    // The multiplier changes the tile, and the player gets the result with the claim; the extra
    // reward is earned right here.
    if (settings._useMultiplier)
        CellOfToday()->MultiReward(settings._multiplierNumber);
    else
        EarnReward(settings._additionalReward, settings._additionalRewardCount, ScreenName, "ads");
}

} // namespace Quillmere

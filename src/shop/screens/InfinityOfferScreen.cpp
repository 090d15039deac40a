/*
 * Shows a few packs of a repeating chain and lets the player take the front one. LoadPacks builds
 * them from the place kept in _offersData. A tap goes through TryGetPack, a purchase if the pack
 * is not free, and GivePack, which chooses between a box, a free pack and a bought open one. All
 * three routes end in MovePacks, which drops the front pack, adds one at the back and slides the
 * others up. The buttons stay locked along that path, so a second tap cannot start another.
 */
#include "shop/screens/InfinityOfferScreen.h"

#include "core/TimeConverter.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "economy/CurrencyService.h"
#include "economy/RewardPackage.h"
#include "engine/animation/Tween.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/render/View.h"
#include "shop/OfferController.h"
#include "shop/OffersConfig.h"
#include "shop/PurchaseInfo.h"
#include "shop/ShopManager.h"
#include "shop/screens/ScreenPurchaseResult.h"
#include "ui/FlyCurrencyAfterCollect.h"
#include "ui/GUIController.h"
#include "ui/TopBar.h"

namespace Quillmere {

void InfinityOfferScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), InfinityOfferScreen, _anim, _closeButton, _rewardPackPrefab,
           _rewardPacksContainer, _createDot, _destroyDot, _standartDots, _rewardBoxContainer, _fieldViolet,
           _fieldBlue, _fieldYellow, _timerText);
}

void InfinityOfferScreen::OnScreenCreated() {
    _infinityOffer = RepositoryBase::ConfigRepository().Offers->_infinityOffer;
    _offersData = DataController::Instance()->GetOffersData();
    _closeButton->clicked.Add(this, [this] { OnCloseButtonClicked(); });
}

void InfinityOfferScreen::OnShow() {
    // The buttons stay locked until ShowAsync has loaded the packs, since TryGetPack takes the
    // front of that list.
    SetCanUseButton(false);
    InitTopBar();
    topBar->ShowAnimation();
    _anim->SetBool("visible", true);
    _anim->Play("Show");
    ShowAsync();
}

Routine InfinityOfferScreen::ShowAsync() {
    co_await Seconds(0.1);
    LoadPacks();
    UpdateTimer();
    SoundManager::PlayEffect(ClipType::ShowOffer);
    SetCanUseButton(true);
}

Routine InfinityOfferScreen::UpdateTimer() {
    while (true) {
        double left = static_cast<double>(OfferController::Instance()->InfinityCycle.GetTimerSeconds());
        // The time is read from the cycle on each pass, not counted down here; a negative rest is
        // shown as zero.
        _timerText->text = TimeConverter::GetTimeString(std::max(0.0, left), false);
        co_await Seconds(60);
    }
}

void InfinityOfferScreen::OnHide() {
    SetCanUseButton(false);
    ClearPacks();
}

void InfinityOfferScreen::ClearPacks() {
    // The list is emptied before its packs are destroyed. MovePacks looks at that emptiness after
    // its wait, so it does not touch packs that are gone.
    for (const auto& pack : std::exchange(_createdPacks, {})) pack->Host().Destroy();
}

Task<> InfinityOfferScreen::OnCloseButtonClicked() {
    if (!CanUseButton()) co_return;
    SetCanUseButton(false);
    SoundManager::PlayEffect(ClipType::CloseWindow);
    topBar->HideAnimation();
    _anim->Play("Hide");
    // Leaving waits for the length of the clip, or the screen would go in the middle of its
    // animation. The lock above keeps a second tap from leaving twice.
    co_await Seconds(_anim->ClipLength("Hide"));
    GUIController::Instance()->ExitToPreviousScreen(this);
}

void InfinityOfferScreen::HideUI(bool) {
    SetCanUseButton(false);
    _anim->SetBool("visible", false);
}

void InfinityOfferScreen::ShowUI(bool, Action) {
    _anim->SetBool("visible", true);
    SetCanUseButton(true);
}

void InfinityOfferScreen::PlayShowUISound() { SoundManager::PlayEffect(ClipType::ShowUI); }
void InfinityOfferScreen::PlayHideUISound() { SoundManager::PlayEffect(ClipType::HideUI); }

// Each pass through the chain is for payers or not, as the player was when it began.
void InfinityOfferScreen::PrepareIteration() {
    iterationIndex = _offersData->currentIterationIndex;
    if (_offersData->infinityOfferIndex != 0) {
        _offersData->GetIteration(iterationIndex, true);
        return;
    }
    // The very first record keeps the index it finds; a later one moves on, so as not to share the
    // index of the pass before.
    if (!_offersData->iterationDatas.empty()) ++_offersData->currentIterationIndex;
    _offersData->AddIterationData(_offersData->currentIterationIndex, ShopManager::Instance()->IsPayer());
}

// With 10 packs, index 12 becomes place 2 and iterationIndex grows by one. Because the call
// changes that member, it has to come before the payer flag is looked up with it.
int InfinityOfferScreen::WrapIndex(int packIndex) {
    int length = static_cast<int>(_infinityOffer->turn.size());
    iterationIndex += packIndex / length;
    return packIndex % length;
}

void InfinityOfferScreen::LoadPacks() {
    PrepareIteration();
    const auto& settings = _infinityOffer->_infinityOfferSettings;
    // With three dots, a setting of 5 gives three packs and a setting of 0 gives one. There must
    // be at least one dot, or the bounds of std::clamp would be reversed.
    int count = std::clamp(settings._countOffersToShow, 1, static_cast<int>(_standartDots.size()));
    for (int i = 0; i < count; ++i) {
        int packIndex = WrapIndex(_offersData->infinityOfferIndex + i);
        AddPack(packIndex, _offersData->GetIteration(iterationIndex, true)->isPayer,
                i < settings._countAvailableOffers, _standartDots.at(static_cast<std::size_t>(i)));
    }
}

void InfinityOfferScreen::AddPack(int packIndex, bool isPayer, bool isAvailable, const Ref<Object>& place) {
    const auto& data = _infinityOffer->turn.at(static_cast<std::size_t>(packIndex));
    auto pack = Object::Copy(_rewardPackPrefab, _rewardPacksContainer);
    pack->Host().SetWorldPosition(place->WorldPosition());
    Vector2 screen = View::Pixels();
    // This is height over width: 1080 wide and 1920 high gives 1.78 and scale 0.8, while 1080 by
    // 2400 gives 2.22 and scale 0.9.
    float scale = screen.y / screen.x < _MEDIUM_SCREEN_RATIO ? _SMALL_UI_SCALE : _MEDIUM_UI_SCALE;
    pack->Host().SetScale({scale, scale});
    pack->Tapped.Add(this, &InfinityOfferScreen::TryGetPack);
    pack->Init({packIndex, data, isPayer, _infinityOffer->GetBoxSprite(isPayer, *data),
                GetColorByType(data->_color)},
               isAvailable);
    _createdPacks.push_back(pack);
}

Shared<Sprite> InfinityOfferScreen::GetColorByType(OfferColor color) const {
    return color == OfferColor::Violet   ? _fieldViolet
           : color == OfferColor::Yellow ? _fieldYellow
                                         : _fieldBlue;
}

void InfinityOfferScreen::Slide(const Ref<InfinityRewardPack>& pack, const Ref<Object>& to) const {
    Ref<Object> moved = &pack->Host();
    // The target gives only the height; the pack keeps its own x.
    Tween::Move(moved, {moved->WorldPosition().x, to->WorldPosition().y}, _TIME_MOVE)
        .Ease(Easing::InOutCubic);
}

Task<> InfinityOfferScreen::MovePacks() {
    PrepareIteration();
    auto taken = _createdPacks.front();
    auto last = _createdPacks.back();
    // The last pack's index is already wrapped, so in a chain of 10 packs 9 + 1 becomes 0 in the
    // next pass. Place 0 reads the flag of that pass; other places inherit it from the pack before
    // them.
    int packIndex = WrapIndex(last->PackIndex() + 1);
    bool isPayer =
        packIndex != 0 ? last->InitAsPayer() : _offersData->GetIteration(iterationIndex, true)->isPayer;
    // The new pack joins before the front one is erased, so A, B, C becomes B, C, D and position i
    // again matches dot i. It stays locked until it reaches the front.
    AddPack(packIndex, isPayer, false, _createDot);
    _createdPacks.back()->Appearance();
    _createdPacks.erase(_createdPacks.begin());
    taken->Disappearance();
    Slide(taken, _destroyDot);
    for (std::size_t i = 0; i < _createdPacks.size(); ++i) Slide(_createdPacks[i], _standartDots.at(i));
    co_await Seconds(_TIME_MOVE);
    // The taken pack has left _createdPacks, so ClearPacks can no longer reach it; it has to be
    // destroyed here, before the early return.
    taken->Host().Destroy();
    if (_createdPacks.empty()) co_return; // the screen was closed
    _createdPacks.front()->SetAvailable();
    SetCanUseButton(true);
}

void InfinityOfferScreen::TryGetPack(Ref<InfinityRewardPack> pack) {
    Log::Info("TryGetPack");
    if (!CanUseButton()) return;
    SetCanUseButton(false);
    pack = _createdPacks.front(); // they are taken in their order
    if (pack->IsFree()) return GivePack(pack);
    Callback<bool, bool, Shared<PurchaseInfo>> completed(this, [this, pack](bool isBought, auto&&...) {
        // A purchase that fails unlocks the buttons at once; after a success they stay locked
        // until MovePacks is done.
        if (!isBought) return SetCanUseButton(true);
        GivePack(pack);
    });
    ShopManager::Instance()->BuyProduct(pack->Purchase()._purchaseInfo, completed);
}

// The place in the chain moves first, so that it is saved with what the pack gives.
void InfinityOfferScreen::GivePack(const Ref<InfinityRewardPack>& pack) {
    const auto& purchase = pack->Purchase();
    auto rewards = MakeShared<RewardBox>(*purchase._purchaseInfo->purchaseReward);
    bool isBoughtOpen = !pack->IsFree() && !purchase._isUseBox;
    int& taken = _offersData->infinityOfferIndex;
    if (isBoughtOpen) taken %= static_cast<int>(_infinityOffer->turn.size());
    ++taken;
    if (purchase._isUseBox) return ShowBox(pack, rewards);
    if (pack->IsFree()) return GiveFreePack(pack, *rewards);
    // The packs move up only when the flight has ended, since MovePacks sends this pack away and
    // then destroys it.
    pack->StartFlyRewardItems({this, [this] { MovePacks(); }});
    ScreenPurchaseResult::ShowFor(*purchase._purchaseInfo, rewards->GetRewardList(), true);
}

void InfinityOfferScreen::ShowBox(const Ref<InfinityRewardPack>& pack, const Shared<RewardBox>& rewards) {
    _rewardBoxContainer->Init(rewards, ScreenName, "");
    // GrantNow comes before Show, so granting does not wait for the box to be opened.
    _rewardBoxContainer->GrantNow();
    _rewardBoxContainer->Show(pack->Purchase()._rewardBoxTypePayer,
                              {this, &InfinityOfferScreen::OnExitFromRewardContainer}, pack->ChestContainer(),
                              {0.3f, 0.3f}, _infinityOffer->_infinityOfferSettings._autoOpenBoxes, false,
                              true);
    _anim->SetBool("visible", false);
}

void InfinityOfferScreen::OnExitFromRewardContainer() {
    _anim->SetBool("visible", true);
    topBar->ShowAnimation();
    MovePacks();
}

void InfinityOfferScreen::GiveFreePack(const Ref<InfinityRewardPack>& pack, const RewardBox& rewards) {
    auto package = RewardPackage::Earned(ScreenName);
    // The whole package is applied before any animation starts; the flights below only show what
    // was given.
    for (const auto& item : rewards.GetRewardList()) package.Add(*item);
    package.Apply();
    for (const auto& view : pack->RewardItems())
        if (CurrencyService::IsCurrency(view->RewardType()))
            FlyCurrencyAfterCollect::Instance()->FlyReward(view->RewardType(), view->IconTransform(),
                                                           topBar->OpenPlaceFor(view->RewardType()), {});
    // The items are copied into the action because the box belongs to GivePack, which returns long
    // before the flight ends.
    pack->StartFlyRewardItems({this, [this, items = rewards.GetRewardList()] {
                                   for (const auto& item : items) RewardPackage::NotifyArrived(*item);
                                   MovePacks();
                               }});
}

} // namespace Quillmere

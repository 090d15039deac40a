#pragma once

#include "core/Singleton.h"
#include "services/ads/AdBanner.h"
#include "services/ads/OfferWall.h"

namespace Quillmere {

class FakeAd;

// The front of all advertising: who is called back, what is told of it, the daily cap of interstitials and
// who sees none. Where an ad may be offered is decided by the entry points. With debug ads each is a sheet
// that says what it stands for, and counts as watched.
class ZampAdsManager : public Singleton<ZampAdsManager> {
public:
    Event<> RewardedVideoShowed;

    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

    Task<> InitializeAsync(float awaitSeconds);

    bool IsInterstitialReady() const;
    // Nothing happens when the player sees no interstitials; else the action follows its end.
    void ShowInterstitial(const std::string& placement, Action interstitialCompleted);
    Task<> LoadInterstitial(float awaitTime);

    bool IsAvailableRewarded() const;
    // One of the first two actions runs when it is over.
    void ShowRewarded(Action rewardCompleted, Action rewardUnCompleted, const std::string& placement,
                      Action rewardClick = {});
    void ClearRewardEvents();

    bool IsBannerEnabled() const { return _banner.IsWanted(); } // wanted, though it may not be there yet
    void BannerSwitcher(bool enabled) { _banner.Want(enabled); }
    void FakeBannerSwitcher(bool enabled);

    // Players who bought something see no interstitials for a while.
    bool CheckTemporaryNoAds();
    bool TemporaryNoAds() const { return _temporaryNoAds; }

    void ShowOfferWall() { _offerWall.Show(); }
    bool HasOfferWallContent() const { return _offerWall.HasContent(); }
    void RequestCurrencyBalance(int awaitTimeSeconds) { _offerWall.RequestCurrencyBalance(awaitTimeSeconds); }

    void ShowFakeAd(const std::string& message);
    void CloseFakeAd();
    Task<> TestShowReward();
    Task<> TestShowInterstitial();

protected:
    void OnCreate() override;
    void OnFocus(bool focused) override;
    void OnPause(bool paused) override;

private:
    void Init();
    void SetupPurchases();
    bool IsInterstitialForbidden();
    void OnInterstitialNotice(AdNotice notice, std::string error);
    void OnRewardedNotice(AdNotice notice, std::string error);
    void OnRewardedCompleted();
    void EndRewarded(bool isPaid);
    Ref<FakeAd> FakeAdSheet();
    void Ask(AdRequest request) const;

    AdBanner _banner;
    OfferWall _offerWall;
    Action RewardCompleted, RewardUnComplited, RewardClicked, InterstitialCompleted;
    std::string _placement; // of the current ad
    Ref<FakeAd> _fakeAd;
    AdsLoadStatus _interstitialLoadStatus{};
    bool _isNeedGetReward = false, _isInitialized = false, _temporaryNoAds = false;
};

} // namespace Quillmere

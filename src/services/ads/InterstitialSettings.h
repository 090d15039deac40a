#pragma once

#include "services/ads/InterstitialInfo.h"

namespace Quillmere {

struct DailyCapCondition;

// Moments at which the game may show an interstitial.
ENUM(InterstitialEntryPoint, HubPlayButton, StoryPlayButton, StoryTaskCompleteClose, StarsHintPlayButton,
     CoinsHintPlayButton, LevelCompletedScreenOut, StartDailyLevel, RenovationPlayButton,
     RenovationChestButton, RenovationReward, ExitButtonOnGameScreen, JournalCloseButton, ShopCloseButton)

// When an interstitial may show at some entry points.
class InterstitialPointSettings : public Record {
public:
    bool _use = false;
    std::vector<InterstitialEntryPoint> _adsEntryPoints;
    bool _useOpenFeatureLevel = false;
    int _openFeatureLevel = 0;
    bool _useBlockFeatureLevel = false;
    int _blockFeatureLevel = 0;
    bool _useBlockUntilPlayerCompleteNLevelsOnSession = true;
    int _levelOnSessionToStartAds = 1;
    bool _checkLevelIntervalBlock = false;
    Quillmere::GameLevelsType _gameLevelsType{};
    int _levelInterval = 0;
    bool _checkInterstitialBlock = false;
    TimeProperty _interstitialBlockTime;
    bool _checkRewardedVideoBlock = false;
    TimeProperty _rewardedVideoBlockTime;

    static void Describe(TypeBuilder& type);
    bool ContainEntryPoint(InterstitialEntryPoint entryPoint) const;
    // Levels ask for a pause or an interval since the last interstitial, other tasks for both.
    bool IsAchievementCondition() const;

private:
    bool IsOpenNow() const;
    bool IsInterstitialPausePassed() const;
    bool IsLevelIntervalPassed() const;
};

struct InterstitialSettings : Record {
    int _payerTemporaryBlockingDays = 7; // after a purchase
    DailyCapCondition _dailyCapCondition;
    std::vector<Shared<InterstitialPointSettings>> _interstitialSettingsContainers;
    std::string _userCardProperty;

    static void Describe(TypeBuilder& type);
    // Of the first container with that entry point, or none.
    Shared<InterstitialPointSettings>
    GetInterstitialSettingsContainer(InterstitialEntryPoint entryPoint) const;
};

} // namespace Quillmere

/*
 * Holds the settings of buttons that reward a watched video, and the class that tracks the shows
 * of one button. The container has a settings object for each of its buttons. A OneButtonOfferInfo
 * joins such settings with a saved record and checks the daily cap by passing it to AdsInfo.
 */
#pragma once

#include "core/save/ISerializable.h"
#include "services/ads/AdsInfo.h"
#include "shop/OfferActivateCondition.h"

namespace Quillmere {

struct SerializableOneButtonOfferInfo;

// A button that gives a reward for a video.
struct OneButtonOfferSettings : Record {
    bool _use = false;
    std::string _buttonSpriteKey, _iconRewardSpriteKey, _textKey;
    RewardTypeEnum _rewardType = RewardTypeEnum::Diamond;
    int _count = 10;
    Array<OfferActivateCondition> _offerActivateConditions;
    Quillmere::DailyCapCondition _dailyCapCondition;

    static void Describe(TypeBuilder& type);
    std::string ButtonText() const;
    // A button is off by default and needs _use before its conditions are asked.
    bool IsAchievementCondition() const {
        return _use && OfferActivateCondition::AllHold(_offerActivateConditions);
    }
};

// Adds a condition on mistakes that IsAchievementCondition does not look at, so CanShow answers
// without it.
struct BoosterOneButtonOfferSettings : OneButtonOfferSettings {
    Quillmere::MistakesCondition _mistakesCondition;
    static void Describe(TypeBuilder& type);
};

struct OneButtonOfferSettingsContainer : Record {
    // Each pointer starts with default settings, so it is not null before data is read, and the
    // button stays off until _use is set.
    Shared<OneButtonOfferSettings> _hubMoneyOfferSettings = MakeShared<OneButtonOfferSettings>();
    Shared<OneButtonOfferSettings> _hubEnergyOfferSettings = MakeShared<OneButtonOfferSettings>();
    Shared<OneButtonOfferSettings> _gameDiamondsOfferSettings = MakeShared<OneButtonOfferSettings>();
    Shared<BoosterOneButtonOfferSettings> _gameBoosterOfferSettings =
        MakeShared<BoosterOneButtonOfferSettings>();
    static void Describe(TypeBuilder& type);
};

// How often its video was watched.
class OneButtonOfferInfo : public AdsInfo, public ISerializable {
public:
    OneButtonOfferInfo(Shared<SerializableOneButtonOfferInfo> record,
                       Shared<OneButtonOfferSettings> settings);

    OneButtonOfferType Type() const { return _type; }
    const OneButtonOfferSettings& Settings() const { return *_settings; }
    // Not const, since it may end the capped day before it answers.
    bool CanShow();
    bool IsDailyCapActive() const { return IsCapped(_settings->_dailyCapCondition); }

    void Serialize() override;
    void ReadRecord() override;

private:
    void Read(Shared<SerializableOneButtonOfferInfo> record);

    Shared<SerializableOneButtonOfferInfo> _serializableOneButtonOfferInfo;
    Shared<OneButtonOfferSettings> _settings;
    OneButtonOfferType _type{};
};

} // namespace Quillmere

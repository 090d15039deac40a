/*
 * Holds what an offer of a video gives and how often it may be made, beside the running count of
 * its showings. AdsOfferSettings answers from its own values and from the times and counts passed
 * to it, while AdsOfferInfo keeps those and asks it. A showing is reported through
 * IncreaseShownCount, and Serialize then carries the counts into the record.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "core/save/ISerializable.h"
#include "engine/data/DateTime.h"
#include "shop/OfferActivateCondition.h"

namespace Quillmere {

// Enough for the shared pointers below; the source file includes the full record.
struct SerializableAdsOfferInfo;

// An offer to watch a video for what the player lacks.
struct AdsOfferSettings : Record {
    std::string _key; // of its saved record
    bool _use = true;
    std::string _titleKey = "ads.offer.title.default", _descriptionKey = "ads.offer.description.default";
    std::string _getButtonLabelKey = "tutorial.energy.get";
    std::string _titleIconKey;
    RewardTypeEnum _rewardType{};
    int _rewardCount = 0;
    std::vector<OfferActivateCondition> _conditions;
    // While this is off, neither the count nor the lock time holds an offer back.
    bool _useDayLimit = false;
    int _dayShowCount = 3;
    float _lockTime = 86400; // seconds

    static void Describe(TypeBuilder& type);
    std::string Title() const;
    std::string Description() const;
    std::string GetButtonLabel() const;
    bool IsAchievementCondition() const { return _use && OfferActivateCondition::AllHold(_conditions); }
    bool IsLockingTimePassed(const DateTime& shownTime) const;
    // With the default of 3, counts 0 to 2 pass and 3 does not.
    bool IsShownCountNotExceeded(int showCount) const { return !_useDayLimit || showCount < _dayShowCount; }
};

// How often it was made.
class AdsOfferInfo : public Entity, public ISerializable {
public:
    AdsOfferInfo(Shared<AdsOfferSettings> adsOfferSettings, Shared<SerializableAdsOfferInfo> record);

    const DateTime& FirstShownTime() const { return _firstShownTime; }
    const DateTime& LastShownTime() const { return _lastShownTime; }
    int ShownCount() const { return _shownCount; }
    int SessionShownCount() const { return _sessionShownCount; }

    void TryResetConditions(); // asked before IsAchievementCondition
    // Clears the session's count too, but leaves the times, which the next showing sets anew.
    void ResetShownCount() { _shownCount = _sessionShownCount = 0; }
    bool IsAchievementCondition() const;
    void IncreaseShownCount();

    void Serialize() override;
    // Fetches the record again by its key and takes over its values; the session's count stays.
    void ReadRecord() override;

private:
    void Read(Shared<SerializableAdsOfferInfo> record);

    // Must not be null, as it is used without a test from the constructor on.
    Shared<AdsOfferSettings> _adsOfferSettings;
    Shared<SerializableAdsOfferInfo> _serializableAdsOfferInfo;
    DateTime _firstShownTime, _lastShownTime;
    int _shownCount = 0, _sessionShownCount = 0;
};

class BoosterAdsOfferInfo : public AdsOfferInfo {
public:
    // The full name is needed because the member is called the same as its type.
    Quillmere::BoosterType BoosterType;

    BoosterAdsOfferInfo(Quillmere::BoosterType type, Shared<AdsOfferSettings> settings,
                        Shared<SerializableAdsOfferInfo> record)
        : AdsOfferInfo(std::move(settings), std::move(record)), BoosterType(type) {}
};

} // namespace Quillmere

/*
 * Describes the settings of the video reward buttons and decides when such a button may be shown.
 * The show times and the count come from a saved record through Read, live in the AdsInfo base
 * while the game runs and go back into the same record in Serialize. The record's type is kept
 * too, because ReadRecord finds the record by it.
 */
#include "shop/offers/OneButtonOfferInfo.h"

#include "core/data/Data.h"
#include "core/data/OfferRecords.h"
#include "core/save/DataController.h"
#include "engine/platform/Device.h"
#include "engine/platform/Localization.h"

namespace Quillmere {

void OneButtonOfferSettings::Describe(TypeBuilder& type) {
    FIELDS(type, OneButtonOfferSettings, _use, _buttonSpriteKey, _iconRewardSpriteKey, _textKey, _rewardType,
           _count, _offerActivateConditions, _dailyCapCondition);
}
void BoosterOneButtonOfferSettings::Describe(TypeBuilder& type) {
    FIELDS(type.Base<OneButtonOfferSettings>(), BoosterOneButtonOfferSettings, _mistakesCondition);
}
void OneButtonOfferSettingsContainer::Describe(TypeBuilder& type) {
    FIELDS(type, OneButtonOfferSettingsContainer, _hubMoneyOfferSettings, _hubEnergyOfferSettings,
           _gameDiamondsOfferSettings, _gameBoosterOfferSettings);
}

std::string OneButtonOfferSettings::ButtonText() const { return Localization::Translate(_textKey); }

OneButtonOfferInfo::OneButtonOfferInfo(Shared<SerializableOneButtonOfferInfo> record,
                                       Shared<OneButtonOfferSettings> settings)
    : _settings(std::move(settings)) {
    // Read uses the daily cap of _settings, so the settings must be set and not null before it.
    Read(std::move(record));
}

bool OneButtonOfferInfo::CanShow() {
    // Done before the cap is asked, so that IsDailyCapActive judges the numbers that EndCappedDay
    // leaves. All three conditions must then hold, and the device is asked last.
    EndCappedDay(_settings->_dailyCapCondition);
    return _settings->IsAchievementCondition() && !IsDailyCapActive() && Device::IsOnline();
}

void OneButtonOfferInfo::Read(Shared<SerializableOneButtonOfferInfo> record) {
    _serializableOneButtonOfferInfo = std::move(record);
    _type = _serializableOneButtonOfferInfo->_type;
    _lastShowTime = DateTime::FromBinary(_serializableOneButtonOfferInfo->_lastShowDateBinary);
    _firstShowTime = DateTime::FromBinary(_serializableOneButtonOfferInfo->_firstShowDateBinary);
    _showCount = _serializableOneButtonOfferInfo->_showCount;
    EndCappedDay(_settings->_dailyCapCondition);
}

void OneButtonOfferInfo::ReadRecord() { Read(DataController::Instance()->GetOneButtonOfferInfo(_type)); }

void OneButtonOfferInfo::Serialize() {
    _serializableOneButtonOfferInfo->_type = _type;
    _serializableOneButtonOfferInfo->_lastShowDateBinary = _lastShowTime.ToBinary();
    _serializableOneButtonOfferInfo->_firstShowDateBinary = _firstShowTime.ToBinary();
    _serializableOneButtonOfferInfo->_showCount = _showCount;
}

} // namespace Quillmere

#pragma once

#include "core/data/OfferRecords.h"
#include "core/save/ISerializable.h"
#include "engine/data/DateTime.h"
#include "shop/offers/OffersSettings.h"

namespace Quillmere {

// When a place of the game showed an offer, and the levels completed since then in this run.
class OfferPlacementInfo : public Entity, public ISerializable {
public:
    OfferPlacementInfo(Shared<OfferPlacementSettings> settings,
                       Shared<SerializableOfferPlacementInfo> record);

    OfferPlacement Type() const { return _type; }
    const DateTime& LastShownTime() const { return _lastShownTime; }
    int CompletedLevelsCount() const { return _completedLevelsCount; }

    void IncreaseCompletedLevelCount() { ++_completedLevelsCount; }
    void ResetCompletedLevelCount() { _completedLevelsCount = 0; }
    void SetOfferPlacementShowTime() { _lastShownTime = _sessionLastShownTime = DateTime::Now(); }
    bool CanAutoShowOffer() const; // the first of a run always

    void Serialize() override;
    void ReadRecord() override;

private:
    void Read(Shared<SerializableOfferPlacementInfo> record);
    bool IsIntervalPassed() const;

    Shared<OfferPlacementSettings> _settings;
    Shared<SerializableOfferPlacementInfo> _serializableInfo;
    OfferPlacement _type{};
    DateTime _lastShownTime, _sessionLastShownTime;
    int _completedLevelsCount = 0;
};

} // namespace Quillmere

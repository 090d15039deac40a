#pragma once

#include "core/data/OfferRecords.h"
#include "core/save/ISerializable.h"
#include "engine/data/DateTime.h"
#include "shop/offers/OffersSettings.h"

namespace Quillmere {

// How often a kind of offer showed by itself. With a cap the shows count in spans of its time.
class OfferInfo : public Entity, public ISerializable {
public:
    OfferInfo(Shared<OfferSettings> showSettings, Shared<SerializableOfferInfo> record);

    OfferProductTypeEnum Type() const { return _offerType; }
    const DateTime& LastShownTime() const { return _lastShownTime; }
    const DateTime& FirstShownTime() const { return _firstShownTime; }
    int ShownCount() const { return _shownCount; }

    void TryResetShownInfo();
    void IncreaseShownCount();
    bool CanAutoShowOffer() const;

    void Serialize() override;
    void ReadRecord() override;

private:
    void Read(Shared<SerializableOfferInfo> record);

    Shared<OfferSettings> _showSettings;
    Shared<SerializableOfferInfo> _serializableOfferInfo;
    OfferProductTypeEnum _offerType{};
    DateTime _lastShownTime, _firstShownTime;
    int _shownCount = 0;
};

} // namespace Quillmere

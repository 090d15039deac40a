/*
 * Lists the fields of the small conditions, each with its _use switch first, and holds the one
 * test that needs saved data. The other tests get their values from the caller and stay in the
 * header.
 */
#include "services/ads/Conditions.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"

namespace Quillmere {

void OpenLevelCondition::Describe(TypeBuilder& type) { FIELDS(type, OpenLevelCondition, _use, _openLevel); }
void SessionCompletedLevelCountCondition::Describe(TypeBuilder& type) {
    FIELDS(type, SessionCompletedLevelCountCondition, _use, _sessionCompletedLevelCount);
}
void MistakesCondition::Describe(TypeBuilder& type) { FIELDS(type, MistakesCondition, _use, _mistakesCount); }
void BlockLevelCondition::Describe(TypeBuilder& type) {
    FIELDS(type, BlockLevelCondition, _use, _blockLevel);
}
void DimondsCondition::Describe(TypeBuilder& type) { FIELDS(type, DimondsCondition, _use, _dimondsCount); }
void DailyCapCondition::Describe(TypeBuilder& type) { FIELDS(type, DailyCapCondition, _use, _cap); }
void CustomTimeCapCondition::Describe(TypeBuilder& type) {
    FIELDS(type, CustomTimeCapCondition, _use, _cap, _capTime);
}
void CoolDownCondition::Describe(TypeBuilder& type) { FIELDS(type, CoolDownCondition, _use, _coolDownTime); }
void PurchaseTimeBlockCondition::Describe(TypeBuilder& type) {
    FIELDS(type, PurchaseTimeBlockCondition, _use, _purchaseBlockTime);
}

// The block ends as soon as the full time has passed: with a block of 3600 seconds it holds at
// 3599 and no longer at 3600. Without _use the purchase time is not read.
bool PurchaseTimeBlockCondition::IsPurchaseBlockActive() const {
    return _use && SecondsBetween(DataController::Instance()->LastPurchaseTime, DateTime::Now()) <
                       _purchaseBlockTime.TotalSeconds();
}

} // namespace Quillmere

/*
 * Collects boosters for one grant and hands each total to BoosterService, as a purchase or as
 * earnings depending on the economic operation.
 */
#include "level/BoosterPackage.h"

#include "economy/QMEnumConvertor.h"
#include "level/BoosterService.h"

namespace Quillmere {

BoosterPackage& BoosterPackage::AddBooster(BoosterType type, int count) {
    CheckCount(count);
    // Refused here already, since BoosterService::Check would otherwise throw only once the
    // package is being granted.
    if (type == BoosterType::None) throw std::invalid_argument("Booster type is NONE");
    return Add(type, count);
}

void BoosterPackage::Grant(BoosterType type, int total) {
    if (_economicOperation == EconomicOperation::Bought)
        _service->BoughtBooster(_productId, type, total, BoughtSource::Package);
    else
        _service->EarnBooster(type, total, EarnedSource::Package, _additionalInfo);
}

Parameters BoosterPackage::ParameterOf(BoosterType type) {
    return QMEnumConvertor::BoosterTypeToParameter(type);
}

} // namespace Quillmere

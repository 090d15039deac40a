/*
 * Takes a price and remembers it, so that Returned can add it back to the balance while a save is
 * written.
 */
#include "core/save/HeldPrice.h"

#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"

namespace Quillmere {

bool HeldPrice::Pay(RewardTypeEnum type, int count, SpentSource source) {
    _type = type, _count = count; // before whoever hears of the payment can save
    if (Service<CurrencyService>()->WithoutSave().SpentCurrency(type, count, source)) return true;
    Release();
    return false;
}

void HeldPrice::GiveBack(RewardTypeEnum type, int count, EarnedSource source) {
    // With 50 held, a save during EarnCurrency would otherwise write 50 too many.
    Release();
    Service<CurrencyService>()->EarnCurrency(type, count, source);
}

} // namespace Quillmere

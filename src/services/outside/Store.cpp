/*
 * Sells at once, or asks first through a sheet that is made on the first question and reused for
 * later ones; both ways charge through Charge, which records a sale only while the store is open.
 */
#include "services/outside/Store.h"

#include "engine/objects/Templates.h"
#include "services/outside/StoreSheet.h"

namespace Quillmere {

void Store::Sell(const std::string& productId, const std::string& price, Callback<StoreAnswer> answer) {
    if (!asksFirst) return answer(Charge(productId));
    if (!_sheet) _sheet = Templates::Create("widgets/StoreSheet")->Get<StoreSheet>();
    _sheet->Show(productId, price, std::move(answer));
}

StoreAnswer Store::Charge(const std::string& productId) {
    if (!isOpen) return StoreAnswer::Failed;
    sold.push_back(productId);
    return StoreAnswer::Sold;
}

} // namespace Quillmere

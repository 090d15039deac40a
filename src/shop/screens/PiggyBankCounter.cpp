/*
 * Picks the coin or gem icon once at start and writes the balance on request; nothing here follows
 * the bank, so UpdateCounter must be called after each change.
 */
#include "shop/screens/PiggyBankCounter.h"

#include "engine/data/Fields.h"
#include "shop/PiggyBankController.h"

namespace Quillmere {

void PiggyBankCounter::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), PiggyBankCounter, iconImg, coinSprite, gemSprite, counterText);
}

void PiggyBankCounter::OnStart() {
    iconImg->sprite = PiggyBankController::Instance()->UseGems() ? gemSprite : coinSprite;
}

void PiggyBankCounter::UpdateCounter() {
    counterText->text = std::to_string(PiggyBankController::Instance()->GetCurrentBalance());
}

} // namespace Quillmere

/*
 * Asks about one purchase at a time and hands the outcome to the callback given to Show. Buying
 * charges the store: a sale closes the sheet, while a failure swaps the two buttons for the one
 * that reports it. Every answer passes through End.
 */
#include "services/outside/StoreSheet.h"

#include "engine/animation/Animator.h"
#include "engine/async/Scheduler.h"
#include "engine/platform/Localization.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

void StoreSheet::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), StoreSheet, _anim, _sheet, _productText, _priceText, _noteText, _buyButton,
           _cancelButton, _failedButton);
}

void StoreSheet::OnCreate() {
    Host().KeepOnSceneChange();
    _buyButton->clicked.Add(this, &StoreSheet::Buy);
    _cancelButton->clicked.Add(this, [this] { End(StoreAnswer::Cancelled); });
    _failedButton->clicked.Add(this, [this] { End(StoreAnswer::Failed); });
}

void StoreSheet::Show(const std::string& productId, const std::string& price, Callback<StoreAnswer> answer) {
    _productId = productId;
    _answer = std::move(answer);
    _productText->text = Localization::Translate(productId);
    _priceText->text = price;
    Tell("store.note", false);
    // A Leave still waiting from the last sale would otherwise switch the host off under the new
    // question.
    _leaving.Stop();
    _sheet->SetActive(true);
    Host().SetActive(true);
    _anim->Play("Rise");
}

void StoreSheet::Tell(const char* noteKey, bool isFailed) {
    _noteText->text = Localization::Translate(noteKey);
    for (const auto& button : {_buyButton, _cancelButton}) button->Host().SetActive(!isFailed);
    _failedButton->Host().SetActive(isFailed);
}

// A failure is told here, where the player waits for the purchase.
void StoreSheet::Buy() {
    if (Part<Store>().Charge(_productId) == StoreAnswer::Sold) return End(StoreAnswer::Sold);
    // The callback is not answered yet: that waits until the player presses the failed button.
    Tell("store.failed", true);
}

void StoreSheet::End(StoreAnswer answer) {
    _sheet->SetActive(false);
    if (answer == StoreAnswer::Sold)
        _leaving = Leave();
    else
        Host().SetActive(false);
    // The member is emptied before the call, so an answer that opens the sheet again keeps its new
    // callback.
    std::exchange(_answer, {})(answer);
}

// The dark stays until what was bought shows.
Routine StoreSheet::Leave() {
    _anim->Play("Leave");
    co_await Seconds(0.6);
    Host().SetActive(false);
}

} // namespace Quillmere

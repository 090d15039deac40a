/*
 * Keeps a label in step with one currency while the component is enabled. A change reported by the
 * service starts a count from the number on the label, and the tween hands its numbers to Show,
 * which writes them.
 */
#include "ui/CurrencyStatusView.h"

#include "core/StringParser.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/data/Fields.h"

namespace Quillmere {

void CurrencyStatusView::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CurrencyStatusView, _currencyType, _label, _duration);
}

void CurrencyStatusView::OnCreate() {
    _currencyService = Service<CurrencyService>();
    if (!_label) _label = Get<Text>();
}

void CurrencyStatusView::OnEnable() {
    Show(_currencyService->GetShownCount(_currencyType));
    _smoothValue.ValueChanged.Add(this, &CurrencyStatusView::Show);
    _currencyService->CurrencyChanged.Add(this, &CurrencyStatusView::OnChanged);
}

void CurrencyStatusView::OnDisable() {
    _smoothValue.ValueChanged.Remove(this, &CurrencyStatusView::Show);
    _currencyService->CurrencyChanged.Remove(this, &CurrencyStatusView::OnChanged);
    _smoothValue.Stop();
}

void CurrencyStatusView::OnChanged(RewardTypeEnum type, int count) {
    // Show records each number it writes, so a change in the middle of a count goes on from there.
    if (type == _currencyType) _smoothValue.ChangeValue(_currentValue, count, _duration);
}

void CurrencyStatusView::Show(int count) {
    _currentValue = count;
    _label->text = StringParser::GetMoneyStringFormat(count);
}

} // namespace Quillmere

#include "ui/CurrencyStatusView.h"

#include "core/StringParser.h"
#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/data/Fields.h"

namespace Quillmere {

void CurrencyStatusView::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CurrencyStatusView, _currencyType, _countText, _duration);
}

void CurrencyStatusView::OnCreate() {
    _currencyService = Service<CurrencyService>();
    _currencyService->CurrencyChanged.Add(this, &CurrencyStatusView::OnChanged);
    _smoothValue.ValueChanged.Add(this, &CurrencyStatusView::Show);
}

void CurrencyStatusView::OnEnable() { Show(_currencyService->GetCurrencyCount(_currencyType)); }

void CurrencyStatusView::OnChanged(RewardTypeEnum type, int count) {
    if (type == _currencyType && IsRunning()) _smoothValue.ChangeValue(_currentValue, count, _duration);
}

void CurrencyStatusView::Show(int count) {
    _currentValue = count;
    _countText->text = StringParser::GetMoneyStringFormat(count);
}

} // namespace Quillmere

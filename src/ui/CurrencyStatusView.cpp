#include "ui/CurrencyStatusView.h"

#include "core/services/GlobalServiceBase.h"
#include "economy/CurrencyService.h"
#include "engine/data/Fields.h"

#include <cmath>

namespace Quillmere {

void CurrencyStatusView::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), CurrencyStatusView, _currencyType, _countText);
}

void CurrencyStatusView::OnCreate() {
    _currencyService = Service<CurrencyService>();
    _currencyService->CurrencyChanged.Add(this, &CurrencyStatusView::OnChanged);
}

void CurrencyStatusView::OnEnable() { Show(_currencyService->GetCurrencyCount(_currencyType)); }

void CurrencyStatusView::OnChanged(RewardTypeEnum type, int count) {
    if (type != _currencyType || !IsRunning()) return;
    _counting.Kill();
    constexpr float seconds = 0.5f;
    _counting = Tween::Value(this, static_cast<float>(_shown), static_cast<float>(count), seconds,
                             [this](float value) { Show(static_cast<int>(std::lround(value))); });
}

void CurrencyStatusView::Show(int count) {
    _shown = count;
    _countText->text = std::to_string(count);
}

} // namespace Quillmere

#pragma once

#include "core/data/RewardEnums.h"
#include "engine/ui/Text.h"
#include "ui/SmoothIntTween.h"

namespace Quillmere {

class CurrencyService;

// Shows a balance and counts to it when it changes.
class CurrencyStatusView : public Component {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void OnChanged(RewardTypeEnum type, int count);
    void Show(int count);

    RewardTypeEnum _currencyType = RewardTypeEnum::Money;
    Ref<Text> _label; // its own text when there is none
    Ref<CurrencyService> _currencyService;
    SmoothIntTween _smoothValue;
    float _duration = 0.35f;
    int _currentValue = 0;
};

} // namespace Quillmere

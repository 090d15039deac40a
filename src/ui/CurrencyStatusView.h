#pragma once

#include "core/data/RewardEnums.h"
#include "engine/animation/Tween.h"
#include "engine/ui/Text.h"

namespace Quillmere {

class CurrencyService;

// Shows a balance and counts to it when it changes.
class CurrencyStatusView : public Component {
public:
    RewardTypeEnum _currencyType = RewardTypeEnum::Money;
    Ref<Text> _countText;

    static void Describe(TypeBuilder& type);

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    void OnChanged(RewardTypeEnum type, int count);
    void Show(int count);

    Ref<CurrencyService> _currencyService;
    Tween _counting;
    int _shown = 0;
};

} // namespace Quillmere

/*
 * Holds how one look is paid for. The constructor that is used settles the payment type, and
 * currency and cost count only when that type is Currency.
 */
#pragma once

#include "core/Quillmere.h"
#include "core/data/RewardEnums.h"

namespace Quillmere {

ENUM(PaymentType, Free, Ads, Currency)

// What one look of an item costs.
class DecorationBalance : public Record {
public:
    DecorationBalance() = default;
    // For looks without an amount; currency and cost keep their defaults, Money and 0.
    explicit DecorationBalance(PaymentType paymentType) : _paymentType(paymentType) {}
    // Sets the payment type itself, so a look given a currency and a cost is always of type
    // Currency.
    DecorationBalance(CurrencyType currencyType, int cost)
        : _paymentType(PaymentType::Currency), _currencyType(currencyType), _cost(cost) {}
    static void Describe(TypeBuilder& type) {
        FIELDS(type, DecorationBalance, _paymentType, _currencyType, _cost);
    }

    PaymentType BalanceType() const { return _paymentType; }
    CurrencyType Currency() const { return _currencyType; }
    int Cost() const { return _cost; }
    Shared<DecorationBalance> Clone() const { return MakeShared<DecorationBalance>(*this); }

private:
    PaymentType _paymentType = PaymentType::Free;
    CurrencyType _currencyType = CurrencyType::Money;
    int _cost = 0;
};

} // namespace Quillmere

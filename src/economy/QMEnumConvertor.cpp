/*
 * Translates between enums by searching small constant tables of pairs, and turns two enums into
 * fixed texts. Right reads a table from first to second and Left from second to first, so one
 * table can serve both directions. A value without a row yields the fallback of the caller, which
 * is either returned as it is or, for currencies, turned into an exception. Conversions between
 * currencies and analytics parameters go through the reward type in two steps.
 */
#include "economy/QMEnumConvertor.h"

#include <stdexcept>

namespace Quillmere {

namespace {

// An aggregate, so that the tables can be constexpr and written as plain braces.
template <class A, class B> struct Pair {
    A first;
    B second;
};

// The partner of a value, or the fallback.
template <class A, class B, std::size_t N> B Right(const Pair<A, B> (&table)[N], A value, B fallback) {
    for (const auto& pair : table)
        if (pair.first == value) return pair.second;
    return fallback;
}
// The first matching row wins, so a table read this way needs distinct second values to give back
// what went in.
template <class A, class B, std::size_t N> A Left(const Pair<A, B> (&table)[N], B value, A fallback) {
    for (const auto& pair : table)
        if (pair.second == value) return pair.first;
    return fallback;
}

using Reward = RewardTypeEnum;
using Purchase = GameRewardTypeEnum;
using Material = TypeMaterialReward;

// Read in both directions. Names can differ between the sides: BoosterLetter pairs with
// BoosterLamp. Tickets have no row and therefore become Purchase::None.
constexpr Pair<Purchase, Reward> Purchases[] = {
    {Purchase::Money, Reward::Money},
    {Purchase::BoosterLoop, Reward::BoosterLoop},
    {Purchase::BoosterLetter, Reward::BoosterLamp},
    {Purchase::BoosterShuffle, Reward::BoosterShuffle},
    {Purchase::BoosterFireworks, Reward::BoosterFirework},
    {Purchase::BoosterHammer, Reward::BoosterHammer},
    {Purchase::Energy, Reward::Energy},
    {Purchase::Diamond, Reward::Diamond},
    {Purchase::EnergyInfinity, Reward::EnergyInfinity},
    {Purchase::Stars, Reward::Stars},
};

// Decides what counts as a booster when rewards are granted: RewardPackage treats a reward type
// without a row here as a currency.
constexpr Pair<BoosterType, Reward> Boosters[] = {
    {BoosterType::Shuffle, Reward::BoosterShuffle},
    {BoosterType::Letter, Reward::BoosterLamp},
    {BoosterType::Hammer, Reward::BoosterHammer},
    {BoosterType::Fireworks, Reward::BoosterFirework},
};

// Read from left to right only, since ENERGY stands in two rows and could not be traced back to
// one reward.
constexpr Pair<Reward, Material> Materials[] = {
    {Reward::Diamond, Material::GEMS},           {Reward::Energy, Material::ENERGY},
    {Reward::EnergyInfinity, Material::ENERGY},  {Reward::Stars, Material::STAR},
    {Reward::BoosterShuffle, Material::SHUFFLE}, {Reward::BoosterLamp, Material::LETTER},
    {Reward::BoosterLoop, Material::TILE},       {Reward::BoosterFirework, Material::FIREWORK},
    {Reward::BoosterHammer, Material::HAMMER},   {Reward::Tickets, Material::TICKET},
};

// Also read backwards by ParameterToCurrencyType, so each parameter may stand in one row only. All
// rewards of the Currencies table need a row here, or CurrencyTypeToParameter would give None.
constexpr Pair<Reward, Parameters> RewardParameters[] = {
    {Reward::Money, Parameters::Money},
    {Reward::Diamond, Parameters::Diamond},
    {Reward::Energy, Parameters::Energy},
    {Reward::EnergyInfinity, Parameters::EnergyInfinity},
    {Reward::BoosterShuffle, Parameters::Shuffle},
    {Reward::BoosterLamp, Parameters::Letter},
    {Reward::BoosterFirework, Parameters::Fireworks},
    {Reward::BoosterHammer, Parameters::Hammer},
    {Reward::Tickets, Parameters::Tickets},
};

// Holds more boosters than the Boosters table: Flashlight, Rocket and Shake have a parameter but
// no reward type.
constexpr Pair<BoosterType, Parameters> BoosterParameters[] = {
    {BoosterType::Shuffle, Parameters::Shuffle},       {BoosterType::Letter, Parameters::Letter},
    {BoosterType::Hammer, Parameters::Hammer},         {BoosterType::Fireworks, Parameters::Fireworks},
    {BoosterType::Flashlight, Parameters::Flashlight}, {BoosterType::Rocket, Parameters::Rocket},
    {BoosterType::Shake, Parameters::Shake},
};

// The one list of what is a currency for this converter. Both directions use it, and a miss in
// either throws.
constexpr Pair<CurrencyType, Reward> Currencies[] = {
    {CurrencyType::Money, Reward::Money},
    {CurrencyType::Diamond, Reward::Diamond},
    {CurrencyType::Ticket, Reward::Tickets},
    {CurrencyType::Energy, Reward::Energy},
    {CurrencyType::EnergyInfinite, Reward::EnergyInfinity},
};

[[noreturn]] void ThrowCurrency() { throw std::invalid_argument("Wrong currency type in convertor"); }

} // namespace

Reward QMEnumConvertor::GameRewardTypeToRewardType(Purchase type) {
    return Right(Purchases, type, Reward::None);
}
Purchase QMEnumConvertor::RewardTypeToGameRewardType(Reward type) {
    return Left(Purchases, type, Purchase::None);
}
Reward QMEnumConvertor::BoosterTypeToRewardType(BoosterType type) {
    return Right(Boosters, type, Reward::None);
}
BoosterType QMEnumConvertor::RewardTypeToBoosterType(Reward type) {
    return Left(Boosters, type, BoosterType::None);
}
// Money has no row and gets its COINS from the fallback, as does any other reward outside the
// table.
Material QMEnumConvertor::RewardTypeToMaterialReward(Reward type) {
    return Right(Materials, type, Material::COINS);
}
Parameters QMEnumConvertor::RewardTypeToParameter(Reward type) {
    return Right(RewardParameters, type, Parameters::None);
}
Parameters QMEnumConvertor::BoosterTypeToParameter(BoosterType type) {
    return Right(BoosterParameters, type, Parameters::None);
}

// The comma gives the throwing branch a value of the right type, which the conditional operator
// needs; it is never reached.
Reward QMEnumConvertor::CurrencyTypeToRewardType(CurrencyType type) {
    auto reward = Right(Currencies, type, Reward::None);
    return reward == Reward::None ? ThrowCurrency(), reward : reward;
}

CurrencyType QMEnumConvertor::RewardTypeToCurrencyType(Reward type) {
    // A marker for "not found", which must differ from every currency in the table.
    constexpr auto none = static_cast<CurrencyType>(-1);
    auto currency = Left(Currencies, type, none);
    return currency == none ? ThrowCurrency(), currency : currency;
}

Parameters QMEnumConvertor::CurrencyTypeToParameter(CurrencyType type) {
    return RewardTypeToParameter(CurrencyTypeToRewardType(type));
}

// Tickets, for example, lead to Reward::Tickets and on to CurrencyType::Ticket. Shuffle leads to a
// booster, which is no currency, so the second step throws, as it does for an unknown parameter.
CurrencyType QMEnumConvertor::ParameterToCurrencyType(Parameters parameter) {
    return RewardTypeToCurrencyType(Left(RewardParameters, parameter, Reward::None));
}

// None is a valid input here and stands for the ordinary word_connect level; types other than
// these two throw.
std::string QMEnumConvertor::GameTypeEnumToString(GameTypeEnum type) {
    if (type == GameTypeEnum::None) return "word_connect";
    if (type == GameTypeEnum::DailyLevel) return "daily";
    throw std::invalid_argument("Wrong level type in convertor");
}

// These texts are fixed names, so a new chest size needs its own line or it throws.
std::string QMEnumConvertor::ChestTypeToString(ChestType type) {
    if (type == ChestType::small) return "small_chest";
    if (type == ChestType::middle) return "middle_chest";
    if (type == ChestType::big) return "big_chest";
    throw std::invalid_argument("Wrong chest type in convertor");
}

} // namespace Quillmere

/*
 * A package of boosters, built on GrantPackage, which receives this class as a template argument
 * and so can reach Grant and ParameterOf without virtual functions.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "economy/GrantPackage.h"

namespace Quillmere {

class BoosterService;

class BoosterPackage : public GrantPackage<BoosterPackage, BoosterService, BoosterType> {
public:
    static constexpr Events ChangedEvent = Events::BoosterChanged;

    using GrantPackage::GrantPackage;
    BoosterPackage& AddBooster(BoosterType type, int count); // throws for what cannot be granted
    void Grant(BoosterType type, int total);
    static Parameters ParameterOf(BoosterType type);
};

} // namespace Quillmere

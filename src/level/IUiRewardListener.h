#pragma once

#include "engine/async/Task.h"
#include "engine/objects/Object.h"

namespace Quillmere {

// Pays the coins of a found word and shows them.
struct IUiRewardListener {
    virtual ~IUiRewardListener() = default;
    virtual Engine::Task<> OnUiRewardChange(Engine::Ref<Engine::Object> startPosition,
                                            Engine::Ref<Engine::Object> endPosition, int rewardValue) = 0;
};

} // namespace Quillmere

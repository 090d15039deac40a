#pragma once

#include "engine/async/Guard.h"

#include <utility>

namespace Engine {

// Runs a call when the scope is left, also when its task is dropped. What the call throws is logged.
template <class Call> class AtExit {
public:
    explicit AtExit(Call call) : _call(std::move(call)) {}
    AtExit(const AtExit&) = delete;
    AtExit& operator=(const AtExit&) = delete;
    ~AtExit() { Guarded("end of a scope", _call); }

private:
    Call _call;
};

} // namespace Engine

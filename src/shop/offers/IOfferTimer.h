#pragma once

#include <string>

namespace Quillmere {

// Shows how long an offer still runs.
struct IOfferTimer {
    virtual ~IOfferTimer() = default;
    virtual void OnTimerChange(const std::string& value) = 0;
    virtual void OnIconEnable(bool isEnable) = 0; // whether there is an offer to open
};

} // namespace Quillmere

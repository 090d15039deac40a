/*
 * Spreads an offer's timer text and icon state to its listeners, through one loop that both calls
 * share.
 */
#pragma once

#include "core/Quillmere.h"
#include "shop/offers/IOfferTimer.h"

#include <algorithm>
#include <vector>

namespace Quillmere {

// Those who show an offer's time, each once.
class OfferTimerListeners {
public:
    bool Add(const Ref<IOfferTimer>& listener) { // false when it is there already
        if (std::ranges::find(_listeners, listener) != _listeners.end()) return false;
        _listeners.push_back(listener);
        return true;
    }
    void Remove(const Ref<IOfferTimer>& listener) { std::erase(_listeners, listener); }

    void ChangeTimer(const std::string& text) const {
        ForEach([&](IOfferTimer& one) { one.OnTimerChange(text); });
    }
    void EnableIcon(bool isEnable) const {
        ForEach([&](IOfferTimer& one) { one.OnIconEnable(isEnable); });
    }

private:
    template <class Call> void ForEach(Call call) const {
        // The loop runs over a copy, so that a listener can add or remove listeners during its
        // call without invalidating the iterators. One removed meanwhile is still called in this
        // pass.
        for (const auto& one : std::vector(_listeners))
            if (one) call(*one);
    }

    std::vector<Ref<IOfferTimer>> _listeners;
};

} // namespace Quillmere

/*
 * Gathers keys and text as they are fed, and publishes them as one batch in the input phase, so
 * that queries answer the same until the next batch.
 */
#include "engine/ui/Keys.h"

#include "engine/async/FrameLoop.h"
#include "engine/base/App.h"

#include <utility>

namespace Engine {

Keys::Keys() {
    Part<FrameLoop>().Add(Phase::Input, [this] {
        _pressed.clear();
        _released.clear();
        // A key that went down and up between two batches lands in both sets, so a short stroke is
        // not lost.
        for (auto& [key, down] : _coming) (down ? _pressed : _released).insert(std::move(key));
        _coming.clear();
        // Taking the gathered text also empties it, so letters count in one frame only.
        _typed = std::exchange(_comingText, {});
    });
}

bool Keys::Pressed(std::string_view key) { return Part<Keys>()._pressed.contains(key); }
bool Keys::Released(std::string_view key) { return Part<Keys>()._released.contains(key); }
void Keys::Feed(std::string key, bool down) { Part<Keys>()._coming.emplace_back(std::move(key), down); }
const std::string& Keys::Typed() { return Part<Keys>()._typed; }
void Keys::FeedText(std::string_view text) { Part<Keys>()._comingText += text; }

} // namespace Engine

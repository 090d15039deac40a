/*
 * Gathers key changes as they are fed and hands them over in the input phase, so answers stay the
 * same until the next one. A key that went down and up in between counts as both pressed and
 * released.
 */
#include "engine/platform/Keys.h"

#include "engine/async/FrameLoop.h"
#include "engine/objects/App.h"

namespace Engine {

Keys::Keys() {
    Part<FrameLoop>().Add(Phase::Input, [this] {
        _pressed.clear();
        _released.clear();
        for (auto& [key, down] : _coming) (down ? _pressed : _released).insert(std::move(key));
        _coming.clear();
    });
}

bool Keys::Pressed(std::string_view key) { return Part<Keys>()._pressed.contains(key); }
bool Keys::Released(std::string_view key) { return Part<Keys>()._released.contains(key); }
void Keys::Feed(std::string key, bool down) { Part<Keys>()._coming.emplace_back(std::move(key), down); }

} // namespace Engine

#pragma once

#include <cstddef>
#include <memory>
#include <vector>

namespace Engine {

// One run of the program: owner of the engine's parts, such as the clock or the sound.
// A part is made on first use and goes in reverse order; a test makes an App of its own.
class App {
public:
    App();
    App(const App&) = delete;
    App& operator=(const App&) = delete;
    ~App();

    static App& Current(); // throws when there is none
    static bool IsRunning();

    template <class P> P& Part() {
        static const std::size_t slot = NextSlot();
        if (slot >= _parts.size()) _parts.resize(slot + 1);
        if (!_parts[slot]) Make<P>(slot);
        return *static_cast<P*>(_parts[slot]);
    }

private:
    struct Holder {
        std::size_t slot = 0;
        virtual ~Holder() = default;
    };
    template <class P> struct HolderOf : Holder {
        P part;
    };

    static std::size_t NextSlot();
    template <class P> void Make(std::size_t slot) {
        auto holder = std::make_unique<HolderOf<P>>();
        holder->slot = slot;
        if (slot >= _parts.size()) _parts.resize(slot + 1);
        _parts[slot] = &holder->part;
        _order.push_back(std::move(holder));
    }

    std::vector<void*> _parts;
    std::vector<std::unique_ptr<Holder>> _order;
    App* _outer; // the one that was current before
};

// The part of the current run.
template <class P> P& Part() { return App::Current().Part<P>(); }

} // namespace Engine

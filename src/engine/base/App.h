#pragma once

#include <cstddef>
#include <vector>

namespace Engine {

class Entity;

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

    // What is let go stays in memory until the frame ends, as its own task or handler may be running.
    static void DeleteAfterFrame(Entity* entity);
    void EndFrame();

    template <class P> P& Part() {
        static const std::size_t slot = NextSlot();
        if (slot < _parts.size() && _parts[slot]) return *static_cast<P*>(_parts[slot]);
        return *static_cast<P*>(Keep(slot, new P(), [](void* part) { delete static_cast<P*>(part); }));
    }

private:
    struct Owned {
        std::size_t slot;
        void* part;
        void (*destroy)(void* part);
    };

    static std::size_t NextSlot();
    void* Keep(std::size_t slot, void* part, void (*destroy)(void* part));

    std::vector<void*> _parts;
    std::vector<Owned> _order;
    std::vector<Entity*> _left;
    bool _ending = false;
    App* _outer; // the one that was current before
};

// The part of the current run.
template <class P> P& Part() { return App::Current().Part<P>(); }

} // namespace Engine

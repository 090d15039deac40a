#pragma once

#include "engine/async/Task.h"
#include "engine/objects/Object.h"

#include <functional>
#include <string>
#include <vector>

namespace Engine {

// Plays the game by a script, one command a line, through the same touches as a finger:
//     wait SECONDS | until OBJECT SECONDS | tap OBJECT | drag OBJECT X Y
//     swipe LETTERS | hold LETTERS | release
//     write TEXT | key NAME
//     shot FILE.png | print OBJECT | screen | quit
// Objects are named by name or path; # begins a comment. Seconds also pass while the game stands still.
class Driver : public Entity {
public:
    // What only the game knows.
    struct Hooks {
        std::function<std::vector<Vector2>(const std::string& letters)> swipe; // world points to pass
        std::function<std::string()> screen;                                   // class of the current one
        std::function<void(const std::string& file)> shot;
    };
    static Hooks& GameHooks();

    // Fails with a DataError that names line and reason.
    Task<> Play(std::string script, std::string name);

    // A tap that reaches the object, or a DataError when it does not show or something covers it.
    Task<> Tap(std::string object);
    Task<> Rest(Vector2 screen);                  // with a finger that comes down there
    Task<> Drag(std::string object, Vector2 way); // canvas units, from its centre
    Task<> Swipe(std::string letters);
    Task<> UntilShown(std::string object, float seconds);

private:
    Task<> Run(std::string command, std::string rest);
    Task<> Pass(std::vector<Vector2> world, bool release = true);

    Vector2 _finger; // where it is while it is down
};

// The first that shows, among those of that name.
Ref<Object> FindShown(std::string_view nameOrPath);

} // namespace Engine

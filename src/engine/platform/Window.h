#pragma once

#include <string>

struct SDL_Window;
union SDL_Event;

namespace Engine {

// The window, its touches and keys. Without a display it is hidden and opens only for a picture.
class Window {
public:
    ~Window();

    static bool HasDisplay();
    static void Open(const std::string& title, int width, int height, const std::string& icon);
    static void OpenHidden();                                                   // for pictures
    static void ShowMessage(const std::string& title, const std::string& text); // where there is a display
    static void Tell(const std::string& text); // in front of the open window; the game waits meanwhile
    // False when the player closed it. While it is minimised this waits, so that the game stands still.
    static bool TakeEvents();

private:
    void Take(const SDL_Event& event);
    void FollowPause();

    SDL_Window* _window = nullptr;
    bool _paused = false;
};

} // namespace Engine

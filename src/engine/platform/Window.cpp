/*
 * Opens the SDL window, visible or hidden, and turns SDL's events into calls on the engine.
 * TakeEvents empties the queue and passes each event to Take, which sends touches and mouse to
 * Pointer, keys and text to Keys, and changes of focus to World. After a window event FollowPause
 * compares the minimised state with the last one known and tells the other parts when it changed.
 * Open or OpenHidden must come before events are taken, since these need the window and its
 * renderer.
 */
#include "engine/platform/Window.h"

#include "engine/async/Guard.h"
#include "engine/data/DataError.h"
#include "engine/data/DateTime.h"
#include "engine/data/Files.h"
#include "engine/objects/World.h"
#include "engine/platform/AudioDevice.h"
#include "engine/platform/Preferences.h"
#include "engine/platform/Watchdog.h"
#include "engine/render/Pixels.h"
#include "engine/render/Renderer.h"
#include "engine/render/Textures.h"
#include "engine/render/View.h"
#include "engine/ui/Keys.h"
#include "engine/ui/Pointer.h"

#include <SDL.h>

#include <string_view>
#include <utility>

namespace Engine {

namespace {

void FitView(SDL_Window* window) {
    int width = 0, height = 0;
    // A result other than 0 means failure; then the size in window units has to do.
    if (SDL_GetRendererOutputSize(Renderer::Target(), &width, &height))
        SDL_GetWindowSize(window, &width, &height);
    View::SetPixels(width, height);
    int used = static_cast<int>(View::Pixels().x);
    bool hasSides = used < width;
    // When the view uses less than the width, say 540 of 1000 pixels, SDL centres a picture 540
    // wide between dark sides. Zeros turn this off again.
    SDL_RenderSetLogicalSize(Renderer::Target(), hasSides ? used : 0, hasSides ? height : 0);
}

void SetIcon(SDL_Window* window, const std::string& icon) {
    std::string file = Files::Find(icon, {".picture"});
    if (!file.empty()) SDL_SetWindowIcon(window, Pixels::Read(file).get());
}

} // namespace

// The renderer belongs to the window and the window to the library, so they end in this order.
Window::~Window() {
    Renderer::Close();
    if (_window) SDL_DestroyWindow(_window);
    SDL_Quit();
}

// The library starts without a display as well; only the driver that it took tells.
bool Window::HasDisplay() {
    SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");            // a game may stand open for hours
    SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0"); // the desktop keeps its effects
    if (SDL_InitSubSystem(SDL_INIT_VIDEO)) return false;
    std::string_view driver = SDL_GetCurrentVideoDriver();
    // These drivers run without a desktop, so nobody would see a window.
    bool has = driver != "offscreen" && driver != "dummy" && driver != "evdev" && driver != "KMSDRM";
    // Video is shut down again so that OpenHidden can still choose its driver; the choice is made
    // when video starts. When there is a display, video stays started.
    if (!has) SDL_QuitSubSystem(SDL_INIT_VIDEO);
    return has;
}

void Window::Open(const std::string& title, int width, int height, const std::string& icon) {
    auto& self = Part<Window>();
    SDL_InitSubSystem(SDL_INIT_VIDEO);
    if (width == 0) {
        // Nearly as high as the screen, in the shape of a phone.
        SDL_Rect room{0, 0, 1280, 960};
        // If the screen does not tell its bounds, the size above stands: 960 high gives a window
        // of 432 by 864.
        SDL_GetDisplayUsableBounds(0, &room);
        height = room.h * 9 / 10;
        width = height / 2;
    }
    self._window = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width,
                                    height, SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
    if (!self._window) throw DataError(std::string("No window opens: ") + SDL_GetError());
    SetIcon(self._window, icon);
    // The renderer comes before FitView, which asks it for its size in pixels.
    Renderer::Open(self._window);
    FitView(self._window);
}

void Window::OpenHidden() {
    auto& self = Part<Window>();
    if (self._window) return;
    // Hints count only when set before video starts.
    SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
    SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1"); // nobody takes the events that they would make
    if (SDL_InitSubSystem(SDL_INIT_VIDEO))
        throw DataError(std::string("No picture can be made: ") + SDL_GetError());
    Vector2 size = View::Pixels();
    self._window =
        SDL_CreateWindow("", 0, 0, static_cast<int>(size.x), static_cast<int>(size.y), SDL_WINDOW_HIDDEN);
    if (!self._window) throw DataError(std::string("No picture can be made: ") + SDL_GetError());
    Renderer::Open(self._window);
    FitView(self._window);
}

void Window::ShowMessage(const std::string& title, const std::string& text) {
    if (!HasDisplay()) return;
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, title.c_str(), text.c_str(), nullptr);
    // This would take an open window with it, so the method is for times when there is none; Tell
    // serves the others.
    SDL_Quit();
}

void Window::Tell(const std::string& text) {
    SDL_Window* window = Part<Window>()._window;
    // The box holds the main thread until it is answered, which the watchdog would take for a
    // standstill.
    Watchdog::Pause(true);
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_WARNING, SDL_GetWindowTitle(window), text.c_str(), window);
    Watchdog::Pause(false);
}

bool Window::TakeEvents() {
    auto& self = Part<Window>();
    SDL_Event event;
    // The pause is looked at anew each round: once an event ends it, the loop stops waiting, takes
    // what is left in the queue and returns.
    while (self._paused ? SDL_WaitEvent(&event) : SDL_PollEvent(&event)) {
        if (event.type == SDL_QUIT) return false;
        self.Take(event);
    }
    return true;
}

void Window::FollowPause() {
    bool paused = SDL_GetWindowFlags(_window) & SDL_WINDOW_MINIMIZED;
    // Goes on only when the state changed, so the parts below hear of each pause and each return
    // once.
    if (std::exchange(_paused, paused) == paused) return;
    // A finger or button held now may be let go where this window does not hear of it.
    if (paused) Pointer::ReleaseAll();
    World::TellPause(paused);
    AudioDevice::Pause(paused);
    Watchdog::Pause(paused);
    Guarded("preferences", Preferences::Flush); // the game may be ended while it is paused
}

void Window::Take(const SDL_Event& event) {
    // Mouse points are in window units, which dense screens divide further; between dark sides in pixels.
    int width = 0, height = 0;
    SDL_RenderGetLogicalSize(Renderer::Target(), &width, &height);
    // Without a logical size the result is 0 and window units count. In a window 400 units wide
    // with a view of 800 pixels, x = 100 becomes 100 / 400 * 800 = 200.
    if (!width) SDL_GetWindowSize(_window, &width, &height);
    auto toPixels = [&](float x, float y) {
        return Vector2{x / static_cast<float>(width), y / static_cast<float>(height)} * View::Pixels();
    };
    auto mouse = [&](int x, int y) { return toPixels(static_cast<float>(x), static_cast<float>(y)); };
    // SDL gives finger positions as parts of the window from 0 to 1, so they need no division.
    auto finger = [&] { return Vector2{event.tfinger.x, event.tfinger.y} * View::Pixels(); };
    // Means something only for finger events; the other cases do not use it.
    int touch = static_cast<int>(event.tfinger.fingerId) + 1;
    switch (event.type) {
    case SDL_MOUSEBUTTONDOWN:
        // SDL also makes mouse events out of touches. Without the second test one finger would
        // press twice.
        if (event.button.button == SDL_BUTTON_LEFT && event.button.which != SDL_TOUCH_MOUSEID)
            Pointer::Press(mouse(event.button.x, event.button.y));
        break;
    case SDL_MOUSEBUTTONUP:
        if (event.button.button == SDL_BUTTON_LEFT && event.button.which != SDL_TOUCH_MOUSEID)
            Pointer::Release(mouse(event.button.x, event.button.y));
        break;
    case SDL_MOUSEMOTION:
        if (event.motion.which != SDL_TOUCH_MOUSEID) Pointer::Move(mouse(event.motion.x, event.motion.y));
        break;
    case SDL_FINGERDOWN: Pointer::Press(finger(), touch); break;
    case SDL_FINGERMOTION: Pointer::Move(finger(), touch); break;
    case SDL_FINGERUP: Pointer::Release(finger(), touch); break;
    case SDL_KEYDOWN:
    case SDL_KEYUP:
        // A held key repeats its down event, which is not fed again. Backspace below does use the
        // repeats, so holding it goes on erasing.
        if (!event.key.repeat) Keys::Feed(SDL_GetKeyName(event.key.keysym.sym), event.type == SDL_KEYDOWN);
        if (event.type == SDL_KEYDOWN && event.key.keysym.sym == SDLK_BACKSPACE)
            Keys::FeedText({&Keys::Erase, 1});
        break;
    case SDL_TEXTINPUT: Keys::FeedText(event.text.text); break;
    case SDL_RENDER_DEVICE_RESET:
        // The reset lost what was kept on the graphics device, so the layers and textures held
        // from before are of no more use.
        Renderer::ForgetLayers();
        Textures::Forget();
        break;
    case SDL_WINDOWEVENT:
        Renderer::Refresh(); // it may have been covered
        if (event.window.event == SDL_WINDOWEVENT_SIZE_CHANGED)
            FitView(_window);
        else if (event.window.event == SDL_WINDOWEVENT_FOCUS_GAINED) {
            DateTime::SetZone(""); // the player may have travelled
            World::TellFocus(true);
        } else if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) {
            Pointer::ReleaseAll(); // their ends may go to another window
            World::TellFocus(false);
        }
        // Runs after any window event and reads the window's flags, so minimising and restoring
        // need no cases of their own.
        FollowPause();
        break;
    default: break;
    }
}

} // namespace Engine

#include "core/GameTypes.h"
#include "engine/platform/Driver.h"
#include "engine/platform/Localization.h"
#include "engine/platform/Program.h"
#include "engine/render/Font.h"
#include "engine/render/View.h"
#include "level/LetterWheel.h"
#include "ui/GUIController.h"

#include <sstream>

using namespace Engine;

static std::vector<std::string> Split(const std::string& text) {
    std::vector<std::string> parts;
    std::istringstream stream(text);
    for (std::string part; std::getline(stream, part, ':');) parts.push_back(part);
    return parts;
}

// Scripts swipe words and ask for the screen.
static void PrepareDriver() {
    Driver::GameHooks().swipe = [](const std::string& letters) {
        auto wheel = World::Find<Quillmere::LetterWheel>();
        return wheel ? wheel->WayOf(letters) : std::vector<Vector2>();
    };
    Driver::GameHooks().screen = [] {
        auto screen = Quillmere::GUIController::Instance()->CurrentScreen();
        return screen ? ReadableName(typeid(*screen)) : "";
    };
}

static void Prepare() {
    PrepareDriver();
    Quillmere::RegisterGameTypes(TypeRegistry::Instance());
    for (std::string weight : {"Black", "Heavy", "Bold"})
        Fonts::Add(weight, "/usr/share/fonts/truetype/lato/Lato-" + weight + ".ttf");
    Fonts::SetFallback("/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf");
    View::SetLayers({"Default", "UI"});
    Localization::SetLanguages(
        {"English", "Russian", "Turkish", "French", "Portuguese", "German", "Spanish"});
}

int main(int argc, char** argv) {
    return RunProgram(argc, argv,
                      {.name = "quillmere",
                       .title = "Quillmere",
                       .version = GAME_VERSION,
                       .bundleId = "quillmere",
                       .icon = "art/icon",
                       .tour = "tour.txt",
                       .scene = "FirstScene",
                       .contentFolders = Split(CONTENT_FOLDERS),
                       .prepare = Prepare});
}

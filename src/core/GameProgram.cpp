/*
 * Sets the engine up for the game before a scene is loaded: the types come first, then fonts,
 * drawing layers, languages and the hooks through which scripts play. The hooks look the live
 * scene up on each call, so they keep no reference to objects that may have gone since.
 */
#include "core/GameProgram.h"

#include "core/GameTypes.h"
#include "core/data/GameEnums.h"
#include "daily/grid/GridHandler.h"
#include "engine/objects/World.h"
#include "engine/platform/Localization.h"
#include "engine/program/Driver.h"
#include "engine/render/Font.h"
#include "engine/render/View.h"
#include "level/LetterWheel.h"
#include "ui/GUIController.h"

namespace Quillmere {

// Scripts swipe words and ask for the screen.
static void PrepareDriver() {
    Driver::GameHooks().swipe = [](const std::string& letters) {
        auto grid = World::Find<GridHandler>();
        // A grid that is switched off is passed over, so that an active wheel can answer; with
        // neither, the path is empty.
        if (grid && grid->Host().IsActiveInScene()) return grid->WayOf(letters);
        for (const auto& wheel : World::FindAll<LetterWheel>())
            if (wheel->Host().IsActiveInScene()) return wheel->WayOf(letters);
        return std::vector<Vector2>();
    };
    Driver::GameHooks().screen = [] {
        auto screen = GUIController::Instance()->CurrentScreen();
        return screen ? ReadableName(typeid(*screen)) : "";
    };
}

void PrepareGame() {
    RegisterGameTypes(TypeRegistry::Instance());
    for (std::string weight : {"Black", "Heavy", "Bold"})
        Fonts::Add(weight, "/usr/share/fonts/truetype/lato/Lato-" + weight + ".ttf");
    Fonts::SetFallback("/usr/share/fonts/truetype/dejavu/DejaVuSans-Bold.ttf");
    View::SetLayers({"Ground", "Room", "Default", "UI"});
    std::vector<std::string> languages;
    // Taken from the members of the enum, so a language added there needs no second list here.
    for (const auto& language : EnumOf<LanguageTypeEnum>().members) languages.push_back(language.name);
    Localization::SetLanguages(std::move(languages));
    PrepareDriver();
}

} // namespace Quillmere

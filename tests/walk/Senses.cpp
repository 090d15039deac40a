/*
 * Looks over the running game for things that contradict each other: lessons, the buttons and
 * letters of a level, covered buttons, a sound without its picture. Each sense adds its findings
 * as text to one list. WhatStaysWrong looks twice, with some game time between, and keeps what
 * both looks found.
 */
#include "walk/Senses.h"

#include "economy/chests/ChestViewer.h"
#include "economy/rewards/RewardBoxContainer.h"
#include "engine/render/View.h"
#include "engine/ui/Button.h"
#include "engine/ui/Pointer.h"
#include "level/LetterWheel.h"
#include "level/screens/ScreenLevelCompleted.h"
#include "ui/GUIController.h"
#include "ui/PopupController.h"
#include "ui/tutorial/GameTutorialStep.h"
#include "ui/tutorial/TutorialManager.h"

#include <set>

using namespace Quillmere;

using Faults = std::vector<std::string>;

template <class T> static bool Shows() {
    return std::ranges::any_of(World::FindAll<T>(), [](auto& one) { return one->Host().IsActiveInScene(); });
}

static void SenseLessons(Faults& wrong) {
    auto lessons = TutorialManager::Instance();
    // Without a running tutorial this stays empty, so every lesson that still shows counts as one
    // left behind.
    auto current = lessons->IsShowTutorial() ? lessons->CurrentStep() : Ref<GameTutorialStep>();
    if (lessons->IsShowTutorial() && !(current && current->Host().IsActiveInScene()))
        wrong.push_back("It is dark without a lesson");
    for (const auto& lessonsOfScreen : World::FindAll<TutorialContainer>())
        for (const auto& lesson : lessonsOfScreen->_steps)
            if (lesson != current && lesson->IsShow() && lesson->Host().IsActiveInScene())
                wrong.push_back("A lesson stays: " + lesson->Host().Path());
}

static void SenseLevel(Faults& wrong) {
    if (Driver::GameHooks().screen() != "GameScreen") return;
    if (!FindShown("GameScreen/Jar")) wrong.push_back("The level has lost its buttons");
    // Letters in the strip are right only while the wheel has some selected.
    if (FindShown("StripText") && !World::Find<LetterWheel>()->IsSelectedLetters())
        wrong.push_back("The strip shows letters that nobody holds");
}

// What leads out of the window on top lies below another screen.
static void SenseCoveredWays(Faults& wrong) {
    Ref<GUIScreen> top = PopupController::Instance()->CurrentPopup();
    // A popup that is not showed gives way to the screen beneath it.
    if (!top || !top->IsShowed()) top = GUIController::Instance()->CurrentScreen();
    // While a lesson is on, other things may rightly lie over the buttons.
    if (!top || TutorialManager::Instance()->IsShowTutorial()) return;
    static const std::set<std::string> names{"Close", "Continue", "Claim", "Next"};
    for (const auto& button : top->Host().GetAllDown<Button>(false)) {
        const Object& way = button->Host();
        // Only the centre of the button is tried, as a point on the screen.
        auto hit = Pointer::Hit(View::ToScreen(way.ToWorld(way.LocalRect().Centre())));
        // A hit on nothing, on something outside the screens or on a part of the same screen is no
        // fault; only another screen in the way is.
        if (names.contains(way.Name()) && hit && hit->Path().starts_with("MainGame/Screens/") &&
            hit->GetUp<GUIScreen>() != top)
            wrong.push_back(way.Path() + " lies below " + hit->Path());
    }
}

static Faults WhatSeemsWrong() {
    Faults wrong;
    // Too early in the start there is nothing to judge, and the senses below use the tutorial
    // manager without asking whether it exists.
    if (!GUIController::IsAwake() || !TutorialManager::Instance()) return wrong;
    SenseLessons(wrong);
    SenseLevel(wrong);
    SenseCoveredWays(wrong);
    if (World::FindObject("sound_RewardGlow") &&
        !(Shows<RewardBoxContainer>() || Shows<ChestViewer>() || Shows<ScreenLevelCompleted>()))
        wrong.push_back("A gift is heard and not seen");
    return wrong;
}

std::vector<std::string> WhatStaysWrong(GameRun& game) {
    Faults wrong = WhatSeemsWrong();
    if (wrong.empty()) return wrong;
    // This time passes only when the first look found something.
    game.Run(2.5);
    // The second look is taken once, as the lambda is made. Findings are matched by their whole
    // text, and what only the second look sees is not told.
    std::erase_if(wrong, [now = WhatSeemsWrong()](const auto& one) {
        return std::ranges::find(now, one) == now.end(); // it was only on its way
    });
    return wrong;
}

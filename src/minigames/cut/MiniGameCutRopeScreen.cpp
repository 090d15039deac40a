/*
 * Base of the rope cutting screens: a cut, from _cutRope or from a subclass, leads through Cut to
 * Win, which ends the game with a sound and an animation.
 */
#include "minigames/cut/MiniGameCutRopeScreen.h"

#include "core/sound/SoundManager.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void MiniGameCutRopeScreen::OnCreate() {
    MiniGameScreen::OnCreate();
    if (_cutRope) _cutRope->Init({this, &MiniGameCutRopeScreen::Cut});
}

void MiniGameCutRopeScreen::OnEnable() {
    MiniGameScreen::OnEnable();
    constexpr auto type = TutorialType::CutRopeMiniGame;
    auto manager = TutorialManager::Instance();
    _isTutorial = _cutStep && !manager->IsTutorialComplete(type, 0);
    if (!_isTutorial) return;
    _cutStep->Show(manager->GetTutorial(type, 0));
    // Marked complete as soon as it is shown, without waiting for the rope to be cut.
    manager->SetComplete(type, 0);
}

void MiniGameCutRopeScreen::Cut() { Win(ClipType::ShowUI); }

// The rope is cut once: another swipe would start its end anew.
void MiniGameCutRopeScreen::Win(ClipType sound) {
    if (_isWin) return;
    SetWon();
    StopTutorial();
    SoundManager::PlayEffect(sound);
    PlayAfter(0, "Cut");
    // _isTutorial is true only where _cutStep is set, so no null test is needed here.
    if (std::exchange(_isTutorial, false)) _cutStep->Hide();
}

} // namespace Quillmere

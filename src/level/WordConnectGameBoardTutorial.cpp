/*
 * Moves a finger cursor over the letters of a lesson's word, round after round, while the tutorial
 * runs. ShowTutorial chooses the word and starts LeadFinger, which moves the cursor and notes the
 * letters it has passed; OnFrame draws a line through these to the cursor. The current word is
 * kept in upper case and also marks the tutorial as active. Initialize must have supplied the
 * wheel before, and StopTutorial ends cursor, line and word together.
 */
#include "level/WordConnectGameBoardTutorial.h"

#include "core/GameManager.h"
#include "core/save/DataController.h"
#include "core/sound/SoundManager.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "level/GameController.h"
#include "level/MainConfig.h"
#include "ui/CanvasLift.h"
#include "ui/UIAnimation.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

// Capitals depend on the language, hence the tag: in Turkish, for example, a small i becomes İ and
// not I.
static std::string Upper(const std::string& word) {
    return Letters::Upper(word, LanguageTag(GameManager::Instance()->CurrentLanguageType));
}

void WordConnectGameBoardTutorial::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), WordConnectGameBoardTutorial, tutorialContainer, cursorTutorial,
           _fingerLine);
}

void WordConnectGameBoardTutorial::Initialize(Ref<LetterWheel> letterWheel) {
    _letterWheel = std::move(letterWheel);
    _currentTutorialWord.clear();
}

bool WordConnectGameBoardTutorial::IsCurrentTutorialWord(const std::string& word) const {
    return _currentTutorialWord == Upper(word);
}

// Gives an empty string when the step has no lesson of the game level kind, which ShowTutorial
// takes as a reason to stop.
std::string WordConnectGameBoardTutorial::WordOf(TutorialType tutorialType, int step) {
    auto lesson = TutorialManager::Instance()->GetTutorial(tutorialType, step).As<TutorialGameLevel>();
    return lesson ? Upper(lesson->GetTutorialWord(GameManager::Instance()->CurrentLanguageType)) : "";
}

void WordConnectGameBoardTutorial::ShowTutorial(TutorialType tutorialType, int step) {
    // Cleared before the checks, so a call that returns early leaves no word active.
    _currentTutorialWord.clear();
    if (tutorialType != TutorialType::Intro && tutorialType != TutorialType::Word_In_Game_Board) return;
    // Only an unfinished level with a number below 2 goes on: at CurrentLevel 1 the lesson starts,
    // at 2 it is stopped.
    if (GameManager::Instance()->GameController()->GameLevelState == GameLevelStateEnum::Completed ||
        DataController::Instance()->GetGameData()->CurrentLevel >= 2)
        return StopTutorial(false);
    Log::Info("Step: {}", step);
    if (step != 0 && step != 1) return;
    _isStartedTutorial = true;
    _currentTutorialWord = WordOf(tutorialType, step);
    if (_currentTutorialWord.empty()) return StopTutorial(false);
    constexpr int aboveOverlay = 20;
    CreateCanvas(tutorialContainer, aboveOverlay);
    // Hidden until LeadFinger has put it on the first letter, else it would show at its former
    // place.
    cursorTutorial->SetActive(false);
    cursorTutorial->SetAsLastSibling();
    // An older routine has to end first, or two would move the same cursor.
    _leading.Stop();
    _leading = LeadFinger();
}

Ref<LetterUI> WordConnectGameBoardTutorial::LetterOf(const std::string& letter) const {
    // The letter passed in must be in upper case already, since only the tile's text is raised
    // here.
    for (const auto& tile : _letterWheel->GetLetterUis())
        if (Upper(tile->letterText->text) == letter) return tile;
    return {};
}

Routine WordConnectGameBoardTutorial::LeadFinger() {
    // ShowTutorial has made sure that the word is not empty, so front() is valid. The split copy
    // also stays whole when StopTutorial clears the word.
    auto letters = Letters::Split(_currentTutorialWord);
    while (_isStartedTutorial) {
        auto first = LetterOf(letters.front());
        if (!first) co_return;
        cursorTutorial->SetWorldPosition(first->Host().WorldPosition());
        cursorTutorial->SetActive(true);
        _passed = {first->Host().LocalPosition()};
        UIAnimation::Alpha(cursorTutorial, 0, 1, 0.35f)->Play();
        for (std::size_t i = 1; i < letters.size() && _isStartedTutorial; ++i) {
            auto next = LetterOf(letters[i]);
            if (!next) co_return;
            _cursorMove =
                Tween::Move(cursorTutorial, next->Host().WorldPosition(), 1).Ease(Easing::InOutSine);
            // The fade belongs to a word as long as the wheel: with 4 tiles it plays on the way to
            // i = 3, and a word of 3 letters has none.
            if (i == _letterWheel->GetLetterUis().size() - 1) {
                auto fade = UIAnimation::Alpha(cursorTutorial, 1, 0, 1);
                fade->style = UIAnimationStyle::EaseIn; // it is seen until it has nearly arrived
                fade->Play();
            }
            SoundManager::PlayEffect(ClipType::TutorFingerSwipe);
            // As long as the move itself, so the letter joins the passed ones when the cursor
            // arrives.
            co_await Seconds(1);
            _cursorMove.Kill();
            _passed.push_back(next->Host().LocalPosition());
        }
        cursorTutorial->SetActive(false);
        _passed.clear();
        co_await Seconds(0.25);
    }
}

// Shows what a swipe looks like.
void WordConnectGameBoardTutorial::OnFrame() {
    // When _passed has been emptied but a line is still drawn, this lets one more pass through,
    // which wipes the line; after that there is nothing to do.
    if (!_fingerLine || (_passed.empty() && _fingerLine->LinePoints().empty())) return;
    auto points = _passed;
    // The cursor is the moving end of the line, turned into the wheel's units to match the
    // letters.
    if (!points.empty()) points.push_back(_letterWheel->Host().ToLocal(cursorTutorial->WorldPosition()));
    _fingerLine->SetPoints(points);
}

void WordConnectGameBoardTutorial::StopTutorial(bool) {
    _isStartedTutorial = false;
    _currentTutorialWord.clear();
    if (cursorTutorial) cursorTutorial->SetActive(false);
    _passed.clear();
    DestroyCanvas(tutorialContainer);
    _leading.Stop();
    _cursorMove.Kill();
}

} // namespace Quillmere

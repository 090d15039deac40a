/*
 * Shows the picture and name of a reached goal, waits for a tap and then asks TaskController for
 * the next story element. The lengths of both clips are read once on creation, and Appear and
 * Disappear wait them out. A tap counts only after the first of these waits, when _interactable
 * turns true.
 */
#include "story/screens/NewDiaryNoteScreen.h"

#include "core/repositories/RepositoryBase.h"
#include "core/repositories/StoryRepository.h"
#include "engine/platform/Localization.h"
#include "story/GoalInfo.h"
#include "story/TaskController.h"
#include "ui/AnimUtil.h"

namespace Quillmere {

void NewDiaryNoteScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), NewDiaryNoteScreen, _eventImage, _animator, _textTitle, _textEventName,
           _textContinue);
}

void NewDiaryNoteScreen::OnScreenCreated() {
    _goalInfo = RepositoryBase::StoryRepository().GoalInfo.get();
    _appearDuration = AnimUtil::GetClipDuration(*_animator, APPEAR_KEY);
    _disappearDuration = AnimUtil::GetClipDuration(*_animator, DISAPPEARE_KEY);
}

void NewDiaryNoteScreen::OnShow() {
    if (auto goal = _goalInfo->NewChapterEvent) {
        _eventImage->sprite = goal->_eventImage;
        _textEventName->text = goal->EventName();
    }
    _textTitle->text = Localization::Translate(NEW_DIARY_NOTE_KEY);
    _textContinue->text = Localization::Translate(CONTINUE_KEY);
    Appear();
}

Task<> NewDiaryNoteScreen::Appear() {
    _animator->Play(APPEAR_KEY);
    co_await Seconds(_appearDuration);
    _interactable = true;
}

void NewDiaryNoteScreen::OnPointerClick(const PointerEvent&) {
    // The flag is cleared as it is read, so a second tap during the closing clip does not run
    // Disappear again and ask for two story elements.
    if (std::exchange(_interactable, false)) Disappear();
}

Task<> NewDiaryNoteScreen::Disappear() {
    _animator->Play(DISAPPEARE_KEY);
    co_await Seconds(_disappearDuration);
    Hide();
    TaskController::Instance()->ShowNextStoryElement(false, false, false);
}

} // namespace Quillmere

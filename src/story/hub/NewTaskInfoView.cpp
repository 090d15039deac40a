/*
 * Runs one card through its life: Init fills it and plays the way in after a delay, and the clips
 * call back through the method names registered in Describe. The end of the way in runs the hide
 * action, with which the owner can start the way out; the end of that closes the card and runs the
 * jump action.
 */
#include "story/hub/NewTaskInfoView.h"

#include "core/sound/SoundManager.h"
#include "engine/async/Scheduler.h"
#include "story/TaskIcon.h"

namespace Quillmere {

void NewTaskInfoView::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), NewTaskInfoView, _animator, _taskObject, _taskImage, _taskDescriptionText,
           _starsEffect)
        .Method("EndShowAnimationFromLeft", &NewTaskInfoView::EndShowAnimationFromLeft)
        .Method("EndAnimation", &NewTaskInfoView::EndAnimation)
        .Method("PlayDropSound", &NewTaskInfoView::PlayDropSound)
        .Method("PlayStartWhooshSound", &NewTaskInfoView::PlayStartWhooshSound)
        .Method("PlayEndWhooshSound", &NewTaskInfoView::PlayEndWhooshSound)
        .Awaits(_animationShowFromLeft, "EndShowAnimationFromLeft")
        .Awaits(_animationHideFromLeft, "EndAnimation");
}

void NewTaskInfoView::Init(const Shared<StoryLevelInfo>& storyLevel, Action jumpJournalButtonAction,
                           Action hideAction, float waitTime) {
    // Taken over even without a task, whereas the hide action needs one. A null task changes
    // nothing else but the stars.
    _jumpJournalButtonAction = std::move(jumpJournalButtonAction);
    // EndAnimation lights the stars, so those of an earlier run are put out first.
    if (_starsEffect) _starsEffect->SetActive(false);
    if (!storyLevel) return;
    SetInfo(*storyLevel);
    Host().SetActive(true);
    _taskObject->SetActive(true);
    _hideAction = std::move(hideAction);
    PlayAnimationShowFromLeft(waitTime);
}

void NewTaskInfoView::TestAnimation(float waitTime) {
    Host().SetActive(true);
    _taskObject->SetActive(true);
    PlayAnimation(waitTime);
}

void NewTaskInfoView::TestAnimationShowFromLeft(float waitTime, Action hideAction) {
    Host().SetActive(true);
    _taskObject->SetActive(true);
    _hideAction = std::move(hideAction);
    PlayAnimationShowFromLeft(waitTime);
}

void NewTaskInfoView::SetInfo(const StoryLevelInfo& storyLevel) {
    // Any other type leaves the card with its former picture and text; a story task without a name
    // key changes the picture alone.
    if (storyLevel.gameTaskType != GameTaskType::Story) return;
    _taskImage->sprite = IconOf(storyLevel);
    if (!storyLevel.levelNameKey.empty()) _taskDescriptionText->text = storyLevel.Title();
}

Task<> NewTaskInfoView::PlayLater(const char* state, float waitTime) {
    // The delay lets cards that were started together come one after another.
    co_await Seconds(waitTime);
    _animator->Play(state);
}

void NewTaskInfoView::EndAnimation() {
    // Closed first, so the action finds the task object already hidden.
    Close();
    _jumpJournalButtonAction();
    if (_starsEffect) _starsEffect->SetActive(true);
}

void NewTaskInfoView::PlayDropSound() { SoundManager::PlayEffect(ClipType::DropToJournal); }
void NewTaskInfoView::PlayStartWhooshSound() { SoundManager::PlayEffect(ClipType::TaskWoosh); }
void NewTaskInfoView::PlayEndWhooshSound() { SoundManager::PlayEffect(ClipType::FlyDefault); }

} // namespace Quillmere

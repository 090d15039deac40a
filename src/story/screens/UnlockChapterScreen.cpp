/*
 * Shows the current chapter's picture and name, and leaves the story level once the player has
 * confirmed. The first press plays "Complete", and EndComplete, registered for clips, does the
 * leaving.
 */
#include "story/screens/UnlockChapterScreen.h"

#include "core/GameManager.h"
#include "core/sound/SoundManager.h"
#include "story/MainStory.h"
#include "story/TaskController.h"

namespace Quillmere {

void UnlockChapterScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<GUIScreen>(), UnlockChapterScreen, _anim, _completeButton, _iconImg, _emptyIconSprite,
           _nameText)
        .Method("EndComplete", &UnlockChapterScreen::EndComplete)
        .Awaits("Complete", "EndComplete");
}

void UnlockChapterScreen::OnStart() {
    _completeButton->clicked.Add(this, &UnlockChapterScreen::OnCompleteClick);
}

void UnlockChapterScreen::OnShow() {
    // Lets the button work again when the same screen is shown another time.
    _isClickedButton = false;
    auto chapter = MainStory::Instance()->CurrentChapter();
    _iconImg->sprite = chapter->ChapterPreviewImage() ? chapter->ChapterPreviewImage() : _emptyIconSprite;
    _nameText->text = chapter->ChapterName();
    SoundManager::PlayEffect(ClipType::Event);
}

void UnlockChapterScreen::OnCompleteClick() {
    // The first press finds false and plays the clip; further presses find true and do nothing, so
    // the clip is not restarted.
    if (!std::exchange(_isClickedButton, true)) _anim->Play("Complete");
}

void UnlockChapterScreen::EndComplete() {
    Hide();
    // Set before the exit is tried, so that the attempt already meets the changed setting.
    TaskController::Instance()->SetCanShowTaskComplete(false);
    GameManager::Instance()->TryExitFromStoryLevel(false);
}

} // namespace Quillmere

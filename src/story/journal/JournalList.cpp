/*
 * Carries a page turn from request to end: Turn records its kind, copies the page, tells listeners
 * and fires the animation trigger, and EndMove later reports the finish through the matching
 * event. Turn accepts a request in mid-turn too, so a caller that wants to refuse one tests
 * Moving.
 */
#include "story/journal/JournalList.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void JournalList::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), JournalList, contentParent, anim)
        .Method("EndMove", &JournalList::EndMove)
        .Awaits(TURN_PAGES_RIGHT_KEY, "EndMove")
        .Awaits(TURN_PAGES_LEFT_KEY, "EndMove")
        .Awaits(TURN_SINGLE_PAGE_RIGHT_KEY, "EndMove")
        .Awaits(TURN_SINGLE_PAGE_LEFT_KEY, "EndMove");
}

void JournalList::Turn(const Ref<JournalPage>& originPage, Direction direction, bool pagesMoving) {
    _pagesMoving = pagesMoving;
    _currentDirection = direction;
    _moving = true;
    // The copy has to exist before the event, whose listeners may refill it, and the trigger comes
    // last so that the animation is started on the final content.
    CreateFakePage(originPage);
    SoundManager::PlayEffect(ClipType::TurnPage);
    if (pagesMoving)
        PagesTurning.Raise(direction);
    else
        PageTurning.Raise(_fakePage, direction);
    bool right = direction == Direction::Right;
    if (pagesMoving)
        anim->SetTrigger(right ? TURN_PAGES_RIGHT_KEY : TURN_PAGES_LEFT_KEY);
    else
        anim->SetTrigger(right ? TURN_SINGLE_PAGE_RIGHT_KEY : TURN_SINGLE_PAGE_LEFT_KEY);
}

// It only shows what the page looked like, so its behaviour must not begin.
void JournalList::CreateFakePage(const Ref<JournalPage>& originPage) {
    if (_fakePage) _fakePage->Host().Destroy();
    // With its parent off, the new copy can't become active before its component is disabled.
    contentParent->SetActive(false);
    _fakePage = Object::Copy(originPage, contentParent);
    _fakePage->SetEnabled(false);
    _fakePage->Host().SetActive(true);
}

void JournalList::EndMove() {
    // The kind is reset before listeners run, but Moving stays true for them until the last line.
    if (std::exchange(_pagesMoving, false))
        PagesTurned.Raise(_currentDirection);
    else
        PageTurned.Raise(_currentDirection);
    _moving = false;
}

} // namespace Quillmere

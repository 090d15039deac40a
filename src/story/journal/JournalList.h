#pragma once

#include "engine/animation/Animator.h"
#include "story/journal/JournalPage.h"

namespace Quillmere {

ENUM(Direction, None, Left, Right)

// Turns the pages of the journal. What turns is a copy of a page; the pages themselves stay in their place.
class JournalList : public Component {
public:
    Event<Direction> PagesTurning, PagesTurned;     // from one tab to another
    Event<Ref<JournalPage>, Direction> PageTurning; // within a page, which may refill the copy
    Event<Direction> PageTurned;

    static void Describe(TypeBuilder& type);
    bool Moving() const { return _moving; }

    // To the right turns what is open away; to the left the page to come turns in.
    void TurnPagesRight(const Ref<JournalPage>& originPage) { Turn(originPage, Direction::Right, true); }
    void TurnPagesLeft(const Ref<JournalPage>& originPage) { Turn(originPage, Direction::Left, true); }
    void TurnPageRight(const Ref<JournalPage>& originPage) { Turn(originPage, Direction::Right, false); }
    void TurnPageLeft(const Ref<JournalPage>& originPage) { Turn(originPage, Direction::Left, false); }
    void EndMove();

protected:
    void OnEnable() override { _moving = false; }

private:
    static constexpr const char *TURN_PAGES_RIGHT_KEY = "MoveRightPage",
                                *TURN_PAGES_LEFT_KEY = "MoveLeftPage",
                                *TURN_SINGLE_PAGE_RIGHT_KEY = "MoveRight",
                                *TURN_SINGLE_PAGE_LEFT_KEY = "MoveLeft";

    void Turn(const Ref<JournalPage>& originPage, Direction direction, bool pagesMoving);
    void CreateFakePage(const Ref<JournalPage>& originPage);

    Ref<Object> contentParent;
    Ref<Animator> anim;
    Ref<JournalPage> _fakePage;
    Direction _currentDirection{};
    bool _pagesMoving = false, _moving = false;
};

} // namespace Quillmere

/*
 * Turns a click on a bookmark into a callback that receives the bookmark itself, so one handler
 * can serve several, and plays its animations by state name.
 */
#pragma once

#include "engine/animation/Animator.h"
#include "story/journal/JournalPage.h"
#include "ui/ButtonSound.h"

namespace Quillmere {

// A bookmark that leads to a page.
class PageButton : public ButtonSound {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<ButtonSound>(), PageButton, _pageType, _anim);
    }
    Quillmere::PageType PageType() const { return _pageType; }

    // The callback is stored before the click is subscribed, so OnClick cannot run without one.
    // RemoveListener ends the subscription but keeps the callback.
    void SetListener(Callback<Ref<PageButton>> clickAction) {
        _clickAction = std::move(clickAction);
        Get<Engine::Button>()->clicked.Add(this, &PageButton::OnClick);
    }
    void RemoveListener() { Get<Engine::Button>()->clicked.Remove(this, &PageButton::OnClick); }
    void SetIsHide() { _anim->Play("IsHide"); }
    void AnimateHide() { _anim->Play("Hide"); }
    void AnimateShow() { _anim->Play("Show"); }

private:
    void OnClick() { _clickAction(this); }

    Quillmere::PageType _pageType{};
    Ref<Animator> _anim;
    Callback<Ref<PageButton>> _clickAction;
};

} // namespace Quillmere

/*
 * Turns calls from clips into one replaceable action and several events, so that a clip need not
 * know who listens.
 */
#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

// Hands the events of a clip on to whoever set an action for them.
class AnimationInvoker : public Component {
public:
    Action closeAction;
    Event<> useUnityEvent, defaultEvent, dropBookAudioEvent, openOrCloseAudioEvent, endAnimationShow;

    static void Describe(TypeBuilder& type);
    void SetAction(Action action) { closeAction = std::move(action); }
    // Replaces listeners added to the event directly as well, not just the one set here before.
    void SetUnityEvent(Action action) { SetOnly(useUnityEvent, std::move(action)); }
    void SetEndAnimation(Action action) { SetOnly(endAnimationShow, std::move(action)); }

    // Calls the action directly, so SetAction has to come before the clip that uses it.
    void CloseAction() { closeAction(); }
    void UseUnityEvent() { useUnityEvent.Raise(); }
    void DefaultEvent() { defaultEvent.Raise(); }
    void DropBookEvent() { dropBookAudioEvent.Raise(); }
    void OpenOrCloseBookEvent() { openOrCloseAudioEvent.Raise(); }
    void EndAnimationShow() { endAnimationShow.Raise(); }

private:
    // Clearing first leaves one listener however often a setter is called; adding alone would run
    // old actions too.
    static void SetOnly(Event<>& event, Action action) {
        event.RemoveAll();
        event.Add(std::move(action));
    }
};

} // namespace Quillmere

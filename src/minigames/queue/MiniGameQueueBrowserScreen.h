/*
 * Adds a second, delayed hint to the queue screen, started with the show and ended by the first
 * tap on an element.
 */
#pragma once

#include "minigames/queue/MiniGameQueueScreen.h"

namespace Quillmere {

// Windows of a browser, with a second hint that any tap ends.
class MiniGameQueueBrowserScreen : public MiniGameQueueScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameQueueScreen>(), MiniGameQueueBrowserScreen, _browserTutorialObject);
    }

protected:
    void OnShow() override {
        MiniGameQueueScreen::OnShow();
        _browserWaiting = ShowLater(_browserTutorialObject);
    }
    void OnClickQueueElement(int index) override {
        MiniGameQueueScreen::OnClickQueueElement(index);
        // The base returns early for a tap on a hidden or selected element and leaves the tutorial
        // running, so it is stopped here as well.
        StopTutorial();
        _browserWaiting.Stop();
        if (_browserTutorialObject) _browserTutorialObject->SetActive(false);
    }

private:
    Ref<Object> _browserTutorialObject;
    Routine _browserWaiting;
};

} // namespace Quillmere

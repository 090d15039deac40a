#pragma once

#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/queue/QueuePointer.h"

namespace Quillmere {

// One of the things is the right one; wrong ones vanish when they are tapped.
class MiniGameQueueScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type) {
        FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameQueueScreen, _elements, _mainElement);
    }

protected:
    void OnCreate() override;
    virtual void OnClickQueueElement(int index);

private:
    void Win();

    std::vector<Ref<QueuePointer>> _elements;
    Ref<QueuePointer> _mainElement;
};

} // namespace Quillmere

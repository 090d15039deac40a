/*
 * Registers the methods by which clips reach the invoker's action and events; a clip has to use
 * these names, which differ from those of some event fields.
 */
#include "ui/AnimationInvoker.h"

namespace Quillmere {

void AnimationInvoker::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Method("CloseAction", &AnimationInvoker::CloseAction)
        .Method("UseUnityEvent", &AnimationInvoker::UseUnityEvent)
        .Method("DefaultEvent", &AnimationInvoker::DefaultEvent)
        .Method("DropBookEvent", &AnimationInvoker::DropBookEvent)
        .Method("OpenOrCloseBookEvent", &AnimationInvoker::OpenOrCloseBookEvent)
        .Method("EndAnimationShow", &AnimationInvoker::EndAnimationShow);
}

} // namespace Quillmere

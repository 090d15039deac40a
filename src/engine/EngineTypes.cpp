#include "engine/EngineTypes.h"

#include "engine/animation/Animator.h"
#include "engine/data/TypeRegistry.h"
#include "engine/objects/Templates.h"
#include "engine/platform/AudioSource.h"
#include "engine/render/Sprite.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"
#include "engine/ui/LocalizedText.h"
#include "engine/ui/RectMask.h"
#include "engine/ui/Text.h"
#include "engine/ui/TouchArea.h"

namespace Engine {

void RegisterEngineTypes() {
    TypeRegistry::Instance()
        .Add<AnimatorController>()
        .Add<Animator>()
        .Add<AudioSource>()
        .Add<Button>()
        .Add<Canvas>()
        .Add<CanvasGroup>()
        .Add<Image>()
        .Add<LocalizedText>()
        .Add<RectMask>()
        .Add<Text>()
        .Add<TouchArea>();
    Sprite::AddLoader();
    AudioClip::AddLoader();
    Templates::AddCheck(Animator::CheckAwaitedEvents);
}

} // namespace Engine

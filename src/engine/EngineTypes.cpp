/*
 * Fills the type registry with the engine's components and connects asset loaders, reference
 * reading and writing, and a template check. The registry is where an Animator looks up the
 * component type that a track names and the method that an event calls, so clips cannot reach a
 * type that is absent from it.
 */
#include "engine/EngineTypes.h"

#include "engine/animation/Animator.h"
#include "engine/animation/Particles.h"
#include "engine/animation/SpriteAnimation.h"
#include "engine/data/Resources.h"
#include "engine/objects/TemplateReader.h"
#include "engine/objects/Templates.h"
#include "engine/platform/AudioSource.h"
#include "engine/render/Sprite.h"
#include "engine/ui/AspectFit.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Dissolving.h"
#include "engine/ui/Dropdown.h"
#include "engine/ui/FitToContent.h"
#include "engine/ui/GridLayout.h"
#include "engine/ui/Image.h"
#include "engine/ui/InputField.h"
#include "engine/ui/LineLayout.h"
#include "engine/ui/LocalizedText.h"
#include "engine/ui/RectMask.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "engine/ui/Toggle.h"
#include "engine/ui/TouchArea.h"

namespace Engine {

void RegisterEngineTypes() {
    TypeRegistry::Instance()
        .Add<AnimatorController>()
        .Add<Animator>()
        .Add<AspectFit>()
        .Add<AudioSource>()
        .Add<Button>()
        .Add<Canvas>()
        .Add<CanvasGroup>()
        .Add<Dissolving>()
        .Add<Dropdown>()
        .Add<FitToContent>()
        .Add<GridLayout>()
        .Add<HorizontalLayout>()
        .Add<Image>()
        .Add<InputField>()
        .Add<LayoutItem>()
        .Add<LocalizedText>()
        .Add<Particles>()
        .Add<RectMask>()
        .Add<ScrollView>()
        .Add<Slider>()
        .Add<SpriteAnimation>()
        .Add<Text>()
        .Add<Toggle>()
        .Add<TouchArea>()
        .Add<VerticalLayout>();
    // Resources gets the template code as two functions, one for each direction, so it can handle
    // references without naming that code itself.
    Resources::SetReferenceReader(&TemplateReader::ReadReference);
    Resources::SetReferenceWriter(&Templates::PathOf);
    Sprite::AddLoader();
    AudioClip::AddLoader();
    // The check goes through an object and its children, and throws DataError when an awaited
    // event has no clip to fire it.
    Templates::AddCheck(Animator::CheckAwaitedEvents);
}

} // namespace Engine

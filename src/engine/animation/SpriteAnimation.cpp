/*
 * Steps the image on the same object through the pictures of a named clip. Play picks the clip and
 * sets the time to zero; OnFrame looks the clip up by name each time, turns the time into an index
 * and sets the sprite.
 */
#include "engine/animation/SpriteAnimation.h"

#include "engine/async/Clock.h"
#include "engine/data/Log.h"
#include "engine/ui/Image.h"

#include <algorithm>

namespace Engine {

void SpriteAnimation::Clip::Describe(TypeBuilder& type) {
    type.Field("name", &Clip::name).Field("pictures", &Clip::pictures).Field("rate", &Clip::rate);
}

void SpriteAnimation::Describe(TypeBuilder& type) {
    type.Base<Component>()
        .Field("clips", &SpriteAnimation::clips)
        .Field("first", &SpriteAnimation::first)
        .Field("loop", &SpriteAnimation::loop)
        .Field("timeScale", &SpriteAnimation::timeScale);
}

const SpriteAnimation::Clip* SpriteAnimation::Find(std::string_view name) const {
    auto found = std::ranges::find(clips, name, &Clip::name);
    return found == clips.end() ? nullptr : &*found;
}

void SpriteAnimation::OnEnable() {
    if (!first.empty()) Play(first, loop);
}

void SpriteAnimation::Play(std::string_view clip, bool loops) {
    // An unknown name is logged and leaves the clip that is playing as it was.
    if (!Find(clip)) return Log::Error("{}: there is no animation \"{}\"", Host().Path(), clip);
    _playing = clip;
    _loops = loops;
    _time = 0;
}

void SpriteAnimation::OnFrame() {
    const Clip* clip = Find(_playing);
    auto image = Get<Image>();
    if (!clip || clip->pictures.empty() || !image) return;
    _time += Clock::Delta() * timeScale;
    // At 12 pictures a second, 0.5 s gives index 6. Of four pictures a loop then shows index 2,
    // while a single run stays on index 3 and ends.
    auto picture = static_cast<std::size_t>(std::max(_time * clip->rate, 0.0f));
    bool over = !_loops && picture >= clip->pictures.size();
    image->sprite = clip->pictures[over ? clip->pictures.size() - 1 : picture % clip->pictures.size()];
    if (!over) return;
    // Cleared before the event, so that a listener can start the next clip without having it wiped
    // here.
    _playing.clear();
    ended.Raise();
}

} // namespace Engine

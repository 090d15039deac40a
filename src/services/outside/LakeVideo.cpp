/*
 * Plays a countdown on an object that is shown and hidden again. Play refills the time, OnFrame
 * lowers it, and End tells AdMediation: RewardedEnded only at zero, then RewardedClosed in either
 * case.
 */
#include "services/outside/LakeVideo.h"

#include "engine/render/Renderer.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "services/outside/AdMediation.h"

#include <cmath>

namespace Quillmere {

void LakeVideo::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LakeVideo, _closeButton, _secondsLeft, _length);
}

void LakeVideo::OnCreate() {
    // AdMediation creates this once and plays it again later, so it must outlive the scene.
    Host().KeepOnSceneChange();
    _closeButton->clicked.Add(this, [this] { End(false); });
}

void LakeVideo::Play() {
    _left = _length;
    Host().SetActive(true);
}

void LakeVideo::OnFrame() {
    _left -= Clock::Delta();
    // Rounded up, so 4.2 shows 5, and 0 appears only at the end.
    _secondsLeft->text = std::to_string(static_cast<int>(std::ceil(std::max(_left, 0.f))));
    if (_left <= 0) End(true);
}

void LakeVideo::End(bool isWatched) {
    Renderer::Dissolve(0.3f);
    Host().SetActive(false);
    auto& network = Part<AdMediation>();
    if (isWatched) network.Noticed.Raise(AdNotice::RewardedEnded, {});
    network.Noticed.Raise(AdNotice::RewardedClosed, {});
}

} // namespace Quillmere

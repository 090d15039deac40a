#pragma once

#include "events/screens/EventItemAnimationController.h"

namespace Quillmere {

// The balloons below an object: one for each item that flies into a stage, as far as they go.
class EventItemBalloons : public Entity {
public:
    explicit EventItemBalloons(const Object& parent);

    void HideAll();
    void Prepare(int count, const Shared<Sprite>& icon); // for the next flight
    Task<> FlyAsync(Ref<Object> end, Ref<Object> icon);  // one after the other; the icon beats at each
    void ForceStop();
    float FirstShowDuration() const;
    float FirstTotalDuration() const;

private:
    Task<> Fly(Ref<EventItemAnimationController> balloon, float delay, Ref<Object> end, Ref<Object> icon);
    Task<> Beat(Ref<Object> icon, float hideDuration);

    std::vector<Ref<EventItemAnimationController>> _balloons;
    Tween _beat;
    int _beats = 0;
};

} // namespace Quillmere

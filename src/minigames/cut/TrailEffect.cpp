/*
 * Draws a line through the recent places of the first touch. While the trail is on, each frame
 * adds a point; points older than _life leave from the front, where the oldest are. After
 * StopTrail the queue runs dry, and OnFrame then destroys the object.
 */
#include "minigames/cut/TrailEffect.h"

#include "engine/render/View.h"
#include "engine/ui/Pointer.h"

namespace Quillmere {

void TrailEffect::StartTrail(Vector2 position) {
    Host().SetActive(true);
    _points = {{position, Clock::Time()}};
    _isTrail = true;
}

void TrailEffect::OnFrame() {
    if (_isTrail) Follow();
    while (!_points.empty() && Clock::Time() - _points.front().time > static_cast<double>(_life))
        _points.pop_front();
    if (_points.empty() && !_isTrail) return Host().Destroy();
    Draw();
}

void TrailEffect::Follow() {
    const auto& touches = Engine::Pointer::Touches();
    if (!touches.empty()) _points.push_back({View::ToWorld(touches.front().screen), Clock::Time()});
}

void TrailEffect::Draw() {
    std::vector<Vector2> points;
    // Points are stored in world space and converted at each draw, so a host that moves does not
    // drag the old trail along.
    for (const Point& point : _points) points.push_back(Host().ToLocal(point.world));
    _line->SetPoints(points);
}

} // namespace Quillmere

#pragma once

#include "level/UILine.h"

#include <deque>

namespace Quillmere {

// The light that a swiping finger leaves behind, and that fades at once.
class TrailEffect : public Component {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), TrailEffect, _line, _life); }
    void StartTrail(Vector2 position);
    void StopTrail() { _isTrail = false; } // what is left of it fades, and then it is gone

protected:
    void OnFrame() override;

private:
    struct Point {
        Vector2 world;
        double time;
    };
    void Follow();
    void Draw();

    Ref<UILine> _line;
    float _life = 0.18f; // seconds
    std::deque<Point> _points;
    bool _isTrail = false;
};

} // namespace Quillmere

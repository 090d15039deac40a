#pragma once

#include "engine/animation/Easing.h"
#include "engine/render/Sprite.h"
#include "engine/ui/Graphic.h"

namespace Engine {

// Many small pictures that fly from the object's rectangle, such as sparks.
class Particles : public Graphic {
public:
    Shared<Sprite> sprite;
    float duration = 1; // of the emission; 0 is for ever
    float rate = 0;     // new ones a second
    int burst = 12;     // new ones at the start
    float life = 0.8f, lifeSpread = 0.3f;
    float speed = 400, speedSpread = 150; // units a second
    float angle = 90, angleSpread = 180;  // to both sides
    float size = 40, sizeSpread = 12;
    float spin = 0;
    Vector2 gravity{0, -600};
    Curve sizeCourse, alphaCourse; // over the life; none keeps the size and fades out
    std::vector<Color> colors;     // one is drawn for each
    bool playOnEnable = true;
    bool rests = false; // its object is switched off when the last one is gone

    Particles() { touchable = false; }
    static void Describe(TypeBuilder& type);

    void Play();
    void Stop(); // those in the air fly on
    bool IsAlive() const { return _emitting || !_flying.empty(); }

    void Draw(Painter& painter) override;

protected:
    void OnEnable() override;
    void OnDisable() override;
    void OnFrame() override;

private:
    struct Particle {
        Vector2 place, speed;
        float age, life, size, turn, spin;
        Color color;
    };
    void Emit();

    std::vector<Particle> _flying;
    float _time = 0, _due = 0;
    bool _emitting = false;
};

} // namespace Engine

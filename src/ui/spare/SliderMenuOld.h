#pragma once

#include "core/Quillmere.h"
#include "engine/ui/ScrollView.h"

#include <vector>

namespace Quillmere {

// A scrolled menu that comes to rest on one of its slides. The first one stands at the scroll value 1.
class SliderMenuOld : public Component {
public:
    Ref<ScrollView> _scrollView;
    bool _useScale = false, _useMagnet = false, _flyStepwise = false;
    Vector2 _activeScale{1.1f, 1.1f};
    float timeMagnetActive = 1;                       // seconds after a touch
    float _magnetTransition = 0.05f, speedMagnet = 1; // of the whole way a second; the latter in place of 0
    float _velocityFreeScroll = 80;                   // units a second, above which it glides freely
    float _flyingOffset = 0;

    static void Describe(TypeBuilder& type);
    void Init(std::vector<Ref<Object>> contentList);
    void SetPosition(int index);

protected:
    void OnFrame() override;

private:
    float Value() const;
    void SetValue(float value);
    float Step() const;
    void ScaleSlides();
    void Pull();
    Routine FlyTo(float value);

    std::vector<Ref<Object>> _slides;
    double _magnetFrom = 0;
    Vector2 _lastPlace;
    Routine _flight;
};

} // namespace Quillmere

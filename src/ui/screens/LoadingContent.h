#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Slider.h"

namespace Quillmere {

// The progress of loading the main scene. It moves at an even pace, so that the wait feels short.
class LoadingContent : public Component {
public:
    static constexpr const char* _SCENE_NAME = "MainGame";

    static void Describe(TypeBuilder& type);
    Task<> LoadScene();

protected:
    void OnFrame() override;

private:
    Ref<Slider> progressBarImage;
    Ref<Object> _sliderPanel;
    float _timeLoad = 3, _currentTime = 0;
    bool _isStartSceneLoad = false;
};

} // namespace Quillmere

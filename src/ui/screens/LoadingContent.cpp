#include "ui/screens/LoadingContent.h"

#include "engine/async/Scheduler.h"
#include "engine/data/Log.h"
#include "engine/objects/World.h"

#include <algorithm>

namespace Quillmere {

void LoadingContent::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), LoadingContent, progressBarImage, _sliderPanel, _timeLoad);
}

void LoadingContent::OnFrame() {
    if (!_isStartSceneLoad) return;
    _currentTime = std::min(_currentTime + Clock::Delta(), _timeLoad);
    progressBarImage->SetValue(_currentTime / _timeLoad * 0.95f);
}

Task<> LoadingContent::LoadScene() {
    if (_sliderPanel) _sliderPanel->SetActive(true);
    Host().SetActive(true);
    Log::Info("Start load scene");
    _currentTime = 0;
    progressBarImage->SetValue(0);
    _isStartSceneLoad = true;
    while (_currentTime < _timeLoad) co_await NextFrame();
    _isStartSceneLoad = false;
    auto load = World::LoadSceneInBackground(_SCENE_NAME);
    progressBarImage->SetValue(0.96f);
    load->allow.Finish();
    co_await load->done;
    progressBarImage->SetValue(1);
}

} // namespace Quillmere

/*
 * Tells ZampUnifiedControl that a scene has started and sends changes of focus to analytics.
 */
#include "core/AppBehaviour.h"

#include "core/ZampUnifiedControl.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/data/Fields.h"
#include "services/analytics/AnalyticsService.h"

namespace Quillmere {

void AppBehaviour::Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), AppBehaviour, _sceneName); }

void AppBehaviour::OnStart() {
    // FirstScene is also the default of the field, so a scene that doesn't set its name reports
    // nothing.
    if (_sceneName != SceneName::FirstScene) ZampUnifiedControl::Instance()->OnGameSceneLoaded();
}

void AppBehaviour::SendFocus(bool focused) {
    // While there is no analytics service, the change of focus is dropped.
    if (auto analytics = Service<AnalyticsService>())
        analytics->CreateEvent(focused ? Events::ApplicationShown : Events::ApplicationHidden).SendEvent();
}

} // namespace Quillmere

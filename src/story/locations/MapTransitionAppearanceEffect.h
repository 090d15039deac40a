#pragma once

#include "core/Quillmere.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Image.h"

namespace Quillmere {

// Covers the screen with pieces that pop in group by group, and uncovers it again.
class MapTransitionAppearanceEffect : public Component {
public:
    struct AppearanceGroup {
        std::vector<Ref<Object>> appearanceElements;
        static void Describe(TypeBuilder& type) { FIELDS(type, AppearanceGroup, appearanceElements); }
    };

    static void Describe(TypeBuilder& type);
    Routine Appearance();                     // ends with the animation in view
    Routine Disappearance(Action hideAction); // covers that; the action runs once it is covered
    Routine IncludeMap();                     // leads on to where the story goes
    void SetZeroScaleForAll() { SetScaleForAll(0); }
    void SetOneScaleForAll() { SetScaleForAll(1); }

private:
    static constexpr float SPEED = 0.2f, SPEED_CHANGE_GROUP = 0.06f, TIME_WAIT_AFTER_APPEARANCE = 0.6f;

    void SetScaleForAll(float scale);
    static void ScaleGroup(const AppearanceGroup& group, float scale);
    Routine PopIn();
    Routine PopOut();
    void ShowBack(bool isShown) { staticBack->color.a = isShown ? 1.0f : 0.0f; }
    void ShowAnimation(bool isShown) { mapTransitionAnimGroup->alpha = isShown ? 1.0f : 0.0f; }
    bool TryDownloadEpisode();
    void OnEpisodeDownloaded();

    std::vector<AppearanceGroup> appearanceGroups;
    Ref<Image> staticBack;
    Ref<CanvasGroup> mapTransitionAnimGroup;
};

} // namespace Quillmere

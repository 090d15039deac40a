#pragma once

#include "core/Quillmere.h"
#include "engine/objects/Object.h"

namespace Quillmere {

// Dust that rises cloud by cloud. At its thickest what lies behind it can change unseen.
class RoomItemBuildEffect : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Play(Action fullDustAction, Action endAction);
    void Stop();

private:
    void HideAll() const;
    Task<> Run(Action fullDustAction, Action endAction);

    Ref<Object> mainEffectObject;
    std::vector<Ref<Object>> effectObjects;
    float timeWaitWorElement = 0.05f; // between two clouds
    std::vector<Task<>> _running;
};

} // namespace Quillmere

#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

struct LocationItemConfig;

// A short animation in the middle of a dialog. It lasts as long as its pictures, at most, or 4.5 seconds
// without any; its clip may call EndCutScene earlier.
class CutScene : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(Action endCutSceneAction);
    virtual void EndCutScene();

    // For clips.
    void ChangePlace(); // behind the scene, to what it leaves
    void PlayWhooshSound();
    void PlayWhooshSound2();

private:
    double Length() const;
    Task<> EndInTime();

    Shared<LocationItemConfig> _placeAfter;
    Action _endCutSceneAction;
    bool _isEndCutScene = false;
};

} // namespace Quillmere

#pragma once

#include "core/Quillmere.h"
#include "engine/ui/CanvasGroup.h"

namespace Quillmere {

// Base of the cheats that appear by themselves over the game's screens.
class BaseCheatsView : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

    virtual void Show() { SetShown(true); }
    virtual void Hide() { SetShown(false); }
    // Again when the main scene was loaded anew, as views hold objects of it.
    void Initialize() {
        if (std::exchange(_initialized, true)) Unsubscribe();
        OnInitialized();
        Subscribe();
    }
    bool IsInitialized() const { return _initialized; }
    bool Shown() const { return _canvasGroup->alpha == 1; }

protected:
    virtual void OnInitialized() {}
    virtual void Subscribe() {}
    virtual void Unsubscribe() {}
    void OnCreate() override {
        _canvasGroup = Get<CanvasGroup>();
        Hide();
    }
    void OnDestroy() override { Unsubscribe(); }

private:
    void SetShown(bool shown) {
        _canvasGroup->alpha = shown ? 1 : 0;
        _canvasGroup->interactable = _canvasGroup->blocksTouches = shown;
    }

    Ref<CanvasGroup> _canvasGroup;
    bool _initialized = false;
};

} // namespace Quillmere

#pragma once

#include "core/Quillmere.h"
#include "engine/data/Fields.h"
#include "engine/objects/Object.h"

namespace Quillmere {

// Base of the pages of the cheat tool that bring their own tab.
class BaseCheatPanel : public Component {
public:
    static void Describe(TypeBuilder& type) { FIELDS(type.Base<Component>(), BaseCheatPanel, _panelName); }

    // Again when the main scene was loaded anew, as pages hold objects of it.
    void Initialize() {
        if (std::exchange(_initialized, true)) Unsubscribe();
        OnInitialized();
        Subscribe();
    }
    const std::string& PanelName() const { return _panelName; }

protected:
    virtual void OnInitialized() {}
    virtual void OnPanelShowed() {}
    virtual void Subscribe() {}
    virtual void Unsubscribe() {}
    void OnEnable() override {
        if (_initialized) OnPanelShowed();
    }
    void OnDestroy() override { Unsubscribe(); }

private:
    std::string _panelName;
    bool _initialized = false;
};

} // namespace Quillmere

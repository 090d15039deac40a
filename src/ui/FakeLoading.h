#pragma once

#include "core/Singleton.h"

namespace Quillmere {

// Covers the screen for a moment while the next one is prepared behind it.
class FakeLoading : public Singleton<FakeLoading> {
public:
    static void Describe(TypeBuilder& type);

    void Show(Action additionalAction, bool isHideAllScreens);
    void Loading() { Load(); }
    bool Enabled() const { return _content && _content->IsSwitchedOn(); }

protected:
    void OnCreate() override;

private:
    Task<> Load();
    Task<> Uncover();

    Ref<Object> _content;
    float timeLoad = 0.2f;
    Action _additionalAction;
    Task<> _uncovering;
};

} // namespace Quillmere

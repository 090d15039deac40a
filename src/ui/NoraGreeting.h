#pragma once

#include "core/Quillmere.h"
#include "engine/base/Event.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// Nora slides in to applaud a win, and goes at a tap or when her screen says so.
class NoraGreeting : public Component {
public:
    Event<> Gone; // once each time

    static void Describe(TypeBuilder& type);
    void Clap(); // may begin before she shows
    void Show();
    void Hide();

protected:
    void OnCreate() override;

private:
    static constexpr float _TIME_WAIT_FOR_FIRST_CLAP = 0.3f, _TIME_WAIT_FOR_CLAP = 0.5f;

    Routine ClapOnAndOn();

    Ref<Object> _noraRectTransform;
    Ref<Button> _skipNoraButton;
    Routine _claps;
    bool _isHere = false;
};

} // namespace Quillmere

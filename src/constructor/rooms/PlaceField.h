#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// Tells where it was clicked, in the world.
class PlaceField : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(Callback<Vector2> onClickAction) { _onClickAction = std::move(onClickAction); }

protected:
    void OnStart() override;

private:
    Ref<Button> _button;
    Callback<Vector2> _onClickAction;
};

} // namespace Quillmere

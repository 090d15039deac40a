#pragma once

#include "core/configs/SharedConfigs.h"
#include "engine/ui/Button.h"

namespace Quillmere {

// Opens the offerwall where its settings show it.
class OfferwallButton : public Component {
public:
    static void Describe(TypeBuilder& type);
    void CheckView();

protected:
    void OnStart() override;

private:
    void OnOfferwallClicked();

    OfferwallPlacementType _placementType{};
    Ref<Object> _offerwallContainer;
    Ref<Button> _offerwallButton;
};

} // namespace Quillmere

#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Steps through homes, rooms and items; what it shows of them is up to its heirs.
class TestRoomItemVariants : public Component {
public:
    static void Describe(TypeBuilder& type);
    virtual void UpdateUI() {}

protected:
    void OnStart() override;

    std::vector<Ref<Image>> variantImages;
    Ref<Text> homeNameText, roomNameText, itemNameText;
    int homeIndex = 0, roomIndex = 0, itemIndex = 0;

private:
    static constexpr int LastRoom = 2;

    void GoTo(int home, int room, int item); // not before the first

    Ref<Button> previousHomeBtn, nextHomeBtn, previousRoomBtn, nextRoomBtn, previousItemBtn, nextItemBtn;
};

} // namespace Quillmere

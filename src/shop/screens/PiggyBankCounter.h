#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Shows the balance of the piggy bank in its currency.
class PiggyBankCounter : public Component {
public:
    static void Describe(TypeBuilder& type);
    void UpdateCounter();

protected:
    void OnStart() override;

private:
    Ref<Image> iconImg;
    Shared<Sprite> coinSprite, gemSprite;
    Ref<Text> counterText;
};

} // namespace Quillmere

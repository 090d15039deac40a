#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// A speech bubble of a conversation in a room.
class RenovationPhrase : public Component {
public:
    static void Describe(TypeBuilder& type);
    // Without a talker's icon it keeps its own.
    void Init(const std::string& text, Shared<Sprite> talkerIcon, bool useEnergyIcon);

private:
    Ref<Text> _text;
    Ref<Image> _talkerImage;
    Ref<Object> energyIcon_en, energyIcon_ru; // in the text, for English and for all others
};

} // namespace Quillmere

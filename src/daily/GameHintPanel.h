#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// The heading of a daily board: what it is, and the theme of its words.
class GameHintPanel : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(const std::string& levelHintText); // under the number of the level
    void Init(const std::string& title, const std::string& description);

private:
    Ref<Text> _levelNumberText, _levelHintText;
};

} // namespace Quillmere

#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// One player's row of a leaderboard.
class PlayerLeadboardInfo : public Component {
public:
    enum class PlayerStatus { None, Up, Down };

    static void Describe(TypeBuilder& type);
    void SetInfo(const Shared<Sprite>& avatar, int position, const std::string& name, int score);
    void SetActivePlayer(PlayerStatus status); // the row is the player's own

protected:
    void OnEnable() override { ResetToDefault(); }

private:
    void ResetToDefault();

    Ref<Text> _name, _score, _position;
    Ref<Image> _avatar, _selectedPlayerBackground, _arrow;
    Shared<Sprite> _arrowUp, _arrowDown;
};

} // namespace Quillmere

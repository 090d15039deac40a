/*
 * Fills a leaderboard row with a player's data and highlights it on request. Enabling the row
 * clears the highlight, so SetActivePlayer has to follow the activation, not precede it.
 */
#include "level/screens/PlayerLeadboardInfo.h"

#include "engine/data/Fields.h"

namespace Quillmere {

void PlayerLeadboardInfo::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), PlayerLeadboardInfo, _name, _score, _position, _avatar,
           _selectedPlayerBackground, _arrow, _arrowUp, _arrowDown);
}

void PlayerLeadboardInfo::ResetToDefault() {
    _selectedPlayerBackground->Host().SetActive(false);
    _arrow->Host().SetActive(false);
}

// Leaves the highlight alone, so a row reused without being disabled keeps the mark of its last
// player.
void PlayerLeadboardInfo::SetInfo(const Shared<Sprite>& avatar, int position, const std::string& name,
                                  int score) {
    _avatar->sprite = avatar;
    _position->text = std::to_string(position);
    _name->text = name;
    _score->text = std::to_string(score);
}

void PlayerLeadboardInfo::SetActivePlayer(PlayerStatus status) {
    _selectedPlayerBackground->Host().SetActive(true);
    _arrow->Host().SetActive(status == PlayerStatus::Up);
    _arrow->sprite = status == PlayerStatus::Up ? _arrowUp : _arrowDown;
}

} // namespace Quillmere

/*
 * Offers the way into the next level, from other code through PlayGame or from the button, whose
 * press counts only while the screen's controls are free.
 */
#pragma once

#include "renovation/screens/room/RoomScreenPart.h"
#include "ui/PlayGameButton.h"

namespace Quillmere {

// Starts the next level from the room.
class RoomLevelStart : public RoomScreenPart {
public:
    static void Describe(TypeBuilder& type);
    void PlayGame();
    void UpdatePlayButton();
    Ref<Button> PlayButton() const { return _playGameButton->GetButton(); }

protected:
    void OnCreate() override;

private:
    void OnPlayButtonClicked();
    void OnLevelPaid();
    void OnEnergyShort();
    void StartedLevel();

    Ref<PlayGameButton> _playGameButton;
};

} // namespace Quillmere

/*
 * Leaves the mini game and then takes the four pieces out of the player's found artifacts.
 */
#include "minigames/puzzle/MiniGamePuzzleScreen.h"

#include "story/ArtifactManager.h"

namespace Quillmere {

void MiniGamePuzzleScreen::EndWin() {
    ExitMiniGame();
    for (const char* piece : {"artifact.197", "artifact.198", "artifact.199", "artifact.200"})
        ArtifactManager::Instance()->RemoveFoundedArtifact(piece);
}

} // namespace Quillmere

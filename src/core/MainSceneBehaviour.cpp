/*
 * Passes each focus change of the main scene to AppBehaviour.
 */
#include "core/MainSceneBehaviour.h"

#include "core/AppBehaviour.h"

namespace Quillmere::Scenes {

void MainSceneBehaviour::OnFocus(bool focused) { AppBehaviour::SendFocus(focused); }

} // namespace Quillmere::Scenes

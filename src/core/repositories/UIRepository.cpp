/*
 * Builds the record of extra level-completion data in the second start-up pass, from the screen
 * settings and the save.
 */
#include "core/repositories/UIRepository.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "level/LevelCompletedAdditionalData.h"

namespace Quillmere {

UIRepository::UIRepository() = default;
UIRepository::~UIRepository() = default;

void UIRepository::OnDataInitialized(DataController& dataController) {
    // ScreensSettings is dereferenced here, so it must be loaded in the first pass.
    LevelCompletedAdditionalData = MakeOwned<Quillmere::LevelCompletedAdditionalData>(
        *RepositoryBase::ConfigRepository().ScreensSettings, dataController);
}

} // namespace Quillmere

#include "core/repositories/UIRepository.h"

#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"

namespace Quillmere {

void UIRepository::OnDataInitialized(DataController& dataController) {
    LevelCompletedAdditionalData = MakeOwned<Quillmere::LevelCompletedAdditionalData>(
        *RepositoryBase::ConfigRepository().ScreensSettings, dataController);
}

} // namespace Quillmere

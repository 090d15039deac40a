/*
 * Picks a task's picture by the first rule that fits, from its custom sprite down to the icon of
 * its level type.
 */
#include "story/TaskIcon.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "story/ArtifactManager.h"
#include "story/configs/TaskConfig.h"

namespace Quillmere {

Shared<Sprite> IconOf(const StoryLevelInfo& task) {
    // The flag decides alone: a null custom sprite is returned as it is, without trying the later
    // rules.
    if (task.useCustomIconSprite) return task.customIconSprite;
    bool isItem = task.LevelType == LevelTypeEnum::GiveItem || task.LevelType == LevelTypeEnum::UseItem;
    if (!isItem || !task.levelItemInfo)
        return RepositoryBase::ConfigRepository().Task->GetIconByLevelType(task.LevelType);
    if (task.levelItemInfo->customPreviewSprite) return task.levelItemInfo->customPreviewSprite;
    return ArtifactManager::Instance()->GetArtifactSprite(task.levelItemInfo->ItemIndex);
}

} // namespace Quillmere

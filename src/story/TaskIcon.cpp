#include "story/TaskIcon.h"

#include "core/repositories/RepositoryBase.h"
#include "story/ArtifactManager.h"

namespace Quillmere {

Shared<Sprite> IconOf(const StoryLevelInfo& task) {
    bool isItem = task.LevelType == LevelTypeEnum::GiveItem || task.LevelType == LevelTypeEnum::UseItem;
    if (const auto& item = task.levelItemInfo; isItem && item)
        return item->customPreviewSprite ? item->customPreviewSprite
                                         : ArtifactManager::Instance()->GetArtifactSprite(item->ItemIndex);
    if (task.useCustomIconSprite) return task.customIconSprite;
    return RepositoryBase::ConfigRepository().Task->GetIconByLevelType(task.LevelType);
}

} // namespace Quillmere

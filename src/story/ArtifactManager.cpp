/*
 * Keeps the ids of found artifacts in the story data and matches them with the artifact config.
 * Ids are ArtifactNameKey values, while single lookups go by an index that the config resolves.
 * OnCreate must run first: it publishes the instance and fetches the config that the getters read.
 */
#include "story/ArtifactManager.h"

#include "core/Numbers.h"
#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"

#include <algorithm>

namespace Quillmere {

// Returns a reference into the story data, so push_back and erase change the stored list itself.
static std::vector<std::string>& Found() {
    return DataController::Instance()->GetStoryData()->ArtifactsFounded;
}

static bool IsFound(const std::string& id) { return std::ranges::find(Found(), id) != Found().end(); }

void ArtifactManager::OnCreate() {
    Part<Known>().instance = this;
    _artifactsInfoConfig = RepositoryBase::ConfigRepository().ArtifactsInfo;
}

void ArtifactManager::AddFindedArtifact(const std::string& itemId) {
    // A repeated id ends here, so it is neither listed twice nor counted as new again.
    if (IsFound(itemId)) return;
    Found().push_back(itemId);
    Increase(DataController::Instance()->GetStoryData()->CountNewElementsForBackpack);
}

void ArtifactManager::RemoveFoundedArtifact(const std::string& itemId) {
    auto found = std::ranges::find(Found(), itemId);
    if (found != Found().end()) Found().erase(found);
}

Shared<ArtifactInfo> ArtifactManager::GetArtifactInfo(int artifactIndex) const {
    return _artifactsInfoConfig->GetArtifactInfo(artifactIndex);
}

Shared<Sprite> ArtifactManager::GetArtifactSprite(int index) const {
    auto artifact = GetArtifactInfo(index);
    return artifact ? artifact->ArtifactSprite : Shared<Sprite>();
}

std::vector<Shared<ArtifactInfo>> ArtifactManager::GetCollectionsCollected() const {
    std::vector<Shared<ArtifactInfo>> collected;
    // Keeps the config's order, not the order of finding; a found id that the config lacks yields
    // nothing.
    std::ranges::copy_if(_artifactsInfoConfig->artifactInfoList, std::back_inserter(collected),
                         [](auto& one) { return IsFound(one->ArtifactNameKey); });
    return collected;
}

} // namespace Quillmere

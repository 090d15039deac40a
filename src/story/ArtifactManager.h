#pragma once

#include "core/configs/SharedConfigs.h"

namespace Quillmere {

// The things that the player has found. Whoever changes them saves.
class ArtifactManager : public Component {
public:
    static Ref<ArtifactManager> Instance() { return Part<Known>().instance; }
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

    void AddFindedArtifact(const std::string& itemId); // by its name's key
    void RemoveFoundedArtifact(const std::string& itemId);
    Shared<ArtifactInfo> GetArtifactInfo(int artifactIndex) const;
    Shared<Sprite> GetArtifactSprite(int index) const;
    std::vector<Shared<ArtifactInfo>> GetCollectionsCollected() const;

protected:
    void OnCreate() override;

private:
    struct Known {
        Ref<ArtifactManager> instance;
    };
    Shared<ArtifactsInfoConfig> _artifactsInfoConfig;
};

} // namespace Quillmere

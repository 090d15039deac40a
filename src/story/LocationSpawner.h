#pragma once

#include "core/Quillmere.h"
#include "engine/objects/Object.h"
#include "renovation/BackgroundHomeSpawner.h"
#include "story/LocationInfoConfig.h"

namespace Quillmere {

// The picture behind the hub, the story and the levels.
class LocationSpawner : public Component {
public:
    static Ref<LocationSpawner> Instance() { return Part<Known>().instance; }
    static void Describe(TypeBuilder& type);

    Ref<Quillmere::BackgroundHomeSpawner> BackgroundHomeSpawner() const { return _backgroundHomeSpawner; }
    void LocationSpawn() {}
    void Show(bool hub); // the place of the hub, or that of a level
    void ShowMap() { Show(true); }
    void HideMap() {}
    void SetLocationBlackout(bool /*isActive*/) {}
    Shared<LocationInfo> GetLocationInfo(const std::string& locationFileName) const {
        return _locationInfoConfig->GetLocationInfo(locationFileName);
    }

protected:
    void OnCreate() override;

private:
    struct Known {
        Ref<LocationSpawner> instance;
    };
    Ref<Quillmere::BackgroundHomeSpawner> _backgroundHomeSpawner;
    Ref<Object> _hubLocation, _levelLocation;
    Shared<LocationInfoConfig> _locationInfoConfig;
};

} // namespace Quillmere

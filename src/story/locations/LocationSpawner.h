#pragma once

#include "core/Quillmere.h"
#include "engine/animation/Animator.h"
#include "engine/animation/Tween.h"
#include "engine/ui/AspectFit.h"
#include "engine/ui/Image.h"
#include "story/configs/LocationInfoConfig.h"

namespace Quillmere {

class BackgroundHomeSpawner;
class HousesMap;
struct LocationItemConfig;
struct StoryLevel;

// The picture behind the hub, the story and the levels: a location of the story, or the player's home before
// the story leads away from it. Above it lie the map of houses and the ground of the chests.
class LocationSpawner : public Component {
public:
    static Ref<LocationSpawner> Instance() { return Part<Known>().instance; }
    static void Describe(TypeBuilder& type);

    static void ReadAhead(); // the picture that will show when the hub comes

    void LocationSpawn();
    void LocationSpawn(const Shared<StoryLevel>& storyLevel); // for editors
    void ShowLocation(const LocationItemConfig& art);
    void Show(bool useAnim);
    void Hide(bool useAnim);
    void ShowAndHideHub(bool isShow); // in its shape, or in that of the location
    void SetLocationBlackout(bool isActive);
    void ShowMap();
    void HideMap();
    void ShowChestsBackground();
    void HideChestsBackground();
    void TryForceUpdateHomeBackground();

    Ref<Quillmere::BackgroundHomeSpawner> BackgroundHomeSpawner() const { return _backgroundHomeSpawner; }
    Ref<Quillmere::HousesMap> HousesMap() const { return _housesMap; }
    Shared<Sprite> BackOneSprite() const { return locationBack->sprite; }
    const Shared<Sprite>& BackTwoSprite() const { return backTwoSprite; }
    Shared<LocationInfo> GetLocationInfo(const std::string& locationFileName) const {
        return _locationInfoConfig->GetLocationInfo(locationFileName);
    }

protected:
    void OnCreate() override;
    void OnStart() override;

private:
    struct Known {
        Ref<LocationSpawner> instance;
    };
    void ShowHome();
    void SetRatio(float ratio);
    void ChangeStateBlur(bool isActive);
    Routine CoverWithChests();

    Ref<Quillmere::BackgroundHomeSpawner> _backgroundHomeSpawner;
    Ref<Quillmere::HousesMap> _housesMap;
    Ref<Object> _chestsBackground;
    Ref<Animator> anim;
    Ref<Image> locationBack;
    Ref<Object> blur, mobileBlur; // a calm ground; the latter comes before the former
    Tween _groundFade, _chestsFade;
    Routine _covering;
    Ref<Object> locationBlackout;
    Ref<Image> locationMirrors, locationRay1, locationRay2, locationRay3, locationRay4;
    std::vector<Ref<AspectFit>> aspectRatioList;
    Shared<Sprite> backTwoSprite;
    Shared<LocationInfoConfig> _locationInfoConfig;
};

} // namespace Quillmere

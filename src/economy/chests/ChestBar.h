#pragma once

#include "core/timers/SimpleTimer.h"
#include "economy/chests/BadgeChest.h"
#include "engine/ui/Image.h"
#include "engine/ui/Slider.h"

namespace Quillmere {

// The chest that unpacks, with its countdown, and how many chests are held.
class ChestBar : public Component {
public:
    static void Describe(TypeBuilder& type);
    void UpdateBadge();
    void OnChestDataChanged();
    void FillTime(float time);
    void EndTimer();

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnFocus(bool isFocused) override;
    void OnFrame() override;

private:
    Ref<Image> chestImage;
    Ref<Text> timerText;
    Ref<BadgeChest> _badgeChest;
    Ref<Object> _timerLableObject; // optional, as the next one is
    Ref<Slider> _progressBar;
    SimpleTimer simpleTimer;
    float _activeChestTime = 0; // the whole wait
};

} // namespace Quillmere

#pragma once

#include "economy/dailybonus/DailyBonusProgressbarBox.h"
#include "economy/dailybonus/DailyRewardConfig.h"
#include "engine/ui/Slider.h"
#include "ui/InfoPanelWithDescription.h"

namespace Quillmere {

// Thirty steps, one for each claim of the daily bonus, with boxes on the way. It only shows.
class DailyBonusProgressBar : public Component {
public:
    static constexpr int _MAX_DAYS_COUNT = 30;
    Ref<InfoPanel> CurrentGiftInfoPanel; // the one that is open

    static void Describe(TypeBuilder& type);
    void UpdateUI(const std::vector<Shared<DailyRewardConfig::ProgressBarBoxData>>& progressbarBoxes,
                  int currentDayNumber);
    void StartAnimateProgressbarToNextDay(Action endFillAction);
    void HideGiftInfoPanel();

    Ref<DailyBonusProgressbarBox> BoxAt(int dayNumber) const; // or none
    Ref<InfoPanel> GiftInfoPanelPrefab() const { return _giftInfoPanelPrefab; }
    Ref<Object> CurrentProgressPos() const { return currentProgressPos; }
    bool InProcess() const { return _inProcess; }

private:
    void OnStepFilled();

    Ref<Slider> _slider;
    Ref<Object> leftDot, rightDot, currentProgressPos;
    Ref<DailyBonusProgressbarBox> _boxPrefab;
    Ref<InfoPanel> _giftInfoPanelPrefab;
    std::vector<Ref<DailyBonusProgressbarBox>> _createdBoxes;
    int _currentDayNumber = 0;
    bool _inProcess = false;
};

} // namespace Quillmere

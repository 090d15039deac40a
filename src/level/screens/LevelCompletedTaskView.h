#pragma once

#include "core/data/GameData.h"
#include "engine/animation/Animator.h"
#include "engine/base/Event.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"

namespace Quillmere {

class CurrencyService;
class LevelCompletedAdditionalData;

// The next task on the level-completed screen: of the story for old users, of the rooms for all others. While
// the player saves up, a bar shows how far the tickets reach; then a button leads straight into the task.
class LevelCompletedTaskView : public Component {
public:
    Event<> ProgressAnimated;

    static void Describe(TypeBuilder& type);
    void Construct();
    void Setup();
    bool CanShow(); // counts as a level
    bool IsFastTaskPanelShowed() const { return _isFastTaskPanelShowed; }
    Task<> ShowFastTaskPanelAsync();
    Task<> HideFastTaskPanel();
    void OnCurrencyAdded(); // after the panel was set up
    void StartTask() const;
    Ref<Button> FastBuyTaskButton() const { return _fastBuyTaskButton; }

private:
    void StartUpdateFastTaskUI();
    void StartFastTaskUIForRenovation();
    void ShowPrice();
    bool CanShowTaskView() const;
    bool CanShowFastRenovationTask() const;
    void CalculateProgressFastTask(bool isFirstCalculate);
    Task<> AnimateTaskBuyProgressAsync();
    void ShowProgress(float progress, int currency);
    void ShowBuyButton(bool isShown);

    Ref<Animator> _fastBuyTaskPanelAnim;
    Ref<Text> _taskNameText, _taskCostInButtonText, _coinsToBuyInProgressbar;
    Ref<Image> _taskIcon;
    Ref<Object> _fastBuyContainer, _progressbarObject, _coinsIconObject;
    Ref<Button> _fastBuyTaskButton;
    Ref<Slider> _progressToBuyslider;

    Shared<GameData> _gameData;
    Ref<CurrencyService> _currencyService;
    Ref<LevelCompletedAdditionalData> _additionalData;
    std::string _taskName;
    int _neededCurrency = 0, _startCurrency = 0, _finalCurrency = 0, _fastTaskIndexInGroup = 0;
    float _startProgress = 0, _finalProgress = 0;
    bool _isFastTaskPanelShowed = false, _isFastRenovationTask = false, _hasTask = false;
};

} // namespace Quillmere

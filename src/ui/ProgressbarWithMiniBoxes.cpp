/*
 * Drives a progress bar made of a slider or an image, places reward boxes along it and opens an
 * info panel for the big box at its end. Init has to come before taps, since it hands the panel
 * maker to the boxes and connects the big one. Progress is read from MainStory and either set at
 * once or tweened, with the caller's action run at the end of both.
 */
#include "ui/ProgressbarWithMiniBoxes.h"

#include "core/sound/SoundManager.h"
#include "economy/MiniBoxInfo.h"
#include "engine/animation/Tween.h"
#include "story/MainStory.h"
#include "ui/tutorial/TutorialManager.h"

namespace Quillmere {

void ProgressbarWithMiniBoxes::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), ProgressbarWithMiniBoxes, progressImg, _progressBarSlider, miniBoxes,
           finalBoxButton, leftPos, rightPos);
}

void ProgressbarWithMiniBoxes::Init(Ref<IInfoPanelCreator> newGiftCreator,
                                    const Shared<RewardBox>& finalReward) {
    giftCreator = std::move(newGiftCreator);
    _finalReward = finalReward;
    for (const auto& box : miniBoxes) box->Init(giftCreator);
    // Cleared first, or a second Init would make one tap open the panel twice. Handlers added by
    // others go too.
    finalBoxButton->clicked.RemoveAll();
    finalBoxButton->clicked.Add(this, &ProgressbarWithMiniBoxes::OnBigBoxClick);
}

void ProgressbarWithMiniBoxes::OnBigBoxClick() {
    if (!giftCreator || TutorialManager::Instance()->IsShowTutorial()) return;
    giftCreator->SetRewardInfoForGiftInfoPanel(_finalReward);
    ShowInfoPanel();
    SoundManager::PlayEffect(ClipType::Click);
}

void ProgressbarWithMiniBoxes::ShowInfoPanel() {
    int current = 0, max = 0;
    MainStory::Instance()->GetProgressInChapter(current, max);
    giftCreator->CreateGiftInfoPanel(FinalBoxTran(), max);
}

void ProgressbarWithMiniBoxes::UpdateUIforMiniBoxes(const std::vector<Shared<MiniBoxInfo>>& datas) {
    Vector2 left = leftPos->LocalPosition(), right = rightPos->LocalPosition();
    for (std::size_t i = 0; i < miniBoxes.size(); ++i) {
        auto& box = *miniBoxes[i];
        // Boxes without data are switched off, and data beyond the last box is not shown.
        box.Host().SetActive(i < datas.size());
        if (i >= datas.size()) continue;
        box.Init(datas[i], false, false);
        // Between markers at -200 and 200, a share of 0.25 gives a way of 100 and puts the box at
        // -100, at the height of the left marker.
        float way = std::abs(right.x - left.x) * datas[i]->PositionInProgressbar();
        box.Host().SetLocalPosition({left.x + way, left.y});
    }
}

float ProgressbarWithMiniBoxes::Value() const {
    return _progressBarSlider ? _progressBarSlider->value : progressImg->amount;
}

void ProgressbarWithMiniBoxes::SetValue(float value) {
    if (_progressBarSlider)
        _progressBarSlider->SetValue(value);
    else
        progressImg->amount = value;
}

// A screen that celebrates a task begins with the state before it, from which the bar is animated.
void ProgressbarWithMiniBoxes::UpdateProgress(bool isNeedAnimate, Action endUpdateAction,
                                              bool isTaskCompeltePopup) {
    auto story = MainStory::Instance();
    int current = 0, max = 0;
    float to = story->GetProgressInChapter(current, max), from = Value();
    // The share of one task, 0.1 when there are 10.
    float step = max > 0 ? 1 / static_cast<float>(max) : 0;
    if (isTaskCompeltePopup && story->IsChapterComplete) to = 1;

    if (!isNeedAnimate) {
        // With 10 tasks and a goal of 0.4, a celebrating screen whose bar stands at 0.2 is set to
        // 0.3; a bar already at 0.4 or beyond is set to 0.
        SetValue(!isTaskCompeltePopup ? to : to > from ? to - step : 0);
        return endUpdateAction();
    }
    // A goal below the bar is taken as the start of another chapter, so from 0.9 the bar fills up
    // to 1. An empty bar instead begins one task short of its goal.
    if (isTaskCompeltePopup && from < 1 && to < from)
        to = 1;
    else if (from == 0)
        from = to - step;
    Tween::Value(this, from, to, 1, [this](float value) {
        SetValue(value);
    }).OnEnd(std::move(endUpdateAction));
}

} // namespace Quillmere

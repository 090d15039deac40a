/*
 * Declares the ring button of the extra word jar. The overridden hooks drive it: OnCreate connects
 * the events, OnEnable and each found word go to ShowProgress, and OnFrame moves the ring while
 * _isAnimating is set.
 */
#pragma once

#include "core/data/GameEnums.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "ui/UIMonoBehaviour.h"

namespace Quillmere {

struct ExtraWordsConfig;
class SessionGameBoardInfo;

// The jar that extra words fill: a ring tells how far it is.
class ExtraWordsButton : public UIMonoBehaviour {
public:
    static void Describe(TypeBuilder& type);
    using UIMonoBehaviour::Pulse;
    // Declaring this one would hide the base's Pulse with arguments, hence the using above it.
    void Pulse() { Pulse(originalScale, pulseAmount, pulseForce, pulseAnimDuration); }
    Ref<Button> GetButton() const { return _extraWordButton; }
    Ref<Object> GetExtraWordMark() const { return _extraWordMarkRect; } // where words fly to

protected:
    void OnCreate() override;
    void OnEnable() override { ShowProgress(); }
    void OnFrame() override;

private:
    void OnExtraWordFound(std::string) { ShowProgress(); }
    void OnGameTypeChanged(GameTypeEnum type);
    void OnClick();
    void GiveReward();
    void ShowProgress();
    void Animate();
    int NeededWords() const; // for the next gift
    // Can pass 1 when more words were found than needed; Animate clamps it.
    float GetCurrentPercentage() const;

    Ref<Object> _extraWordMarkRect;
    Ref<Button> _extraWordButton;
    Ref<Image> progressRing;
    float ringAnimDuration = 0.5f, pulseForce = 1.15f, pulseAnimDuration = 0.2f;
    int pulseAmount = 2;
    Vector2 originalScale{1, 1};
    // The two percents are the start and the target of the run, not the ring's present fill, and
    // _timer counts the seconds since it began.
    float _timer = 0, _prevPercent = 0, _currentPercent = 0;
    bool _isAnimating = false;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Shared<ExtraWordsConfig> _extraWordsConfig;
};

} // namespace Quillmere

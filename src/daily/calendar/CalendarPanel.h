#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "ui/InfoPanelCreator.h"

namespace Quillmere {

// The hub's way to the calendar. It waits locked for a while, then marks that days are left to play.
class CalendarPanel : public Component, public InfoPanelCreator {
public:
    static void Describe(TypeBuilder& type);
    void Init();
    void ShowCalendar();
    Ref<Button> OpenButton() const { return _openButton; }

protected:
    void OnCreate() override { _openButton->clicked.Add(this, &CalendarPanel::OnClickButton); }
    void OnEnable() override { Init(); }
    Ref<InfoPanel> GiftInfoPanelTemplate() const override { return _infoPanelPrefab; }
    void OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) override;

private:
    static constexpr const char* _LOCK_DAILY_LEVELS_TITLE_KEY = "lock.daily.title";

    void OnClickButton();

    Ref<Button> _openButton;
    Ref<Object> _badjNewTran, _lockIconObject, _bubbleContainerTransform;
    Ref<Image> _iconImg;
    Ref<InfoPanel> _infoPanelPrefab;
    float _offsetInfoPanelEng = 100, _offsetInfoPanelRus = 210; // the latter for every other language
    bool _isLock = false;
};

} // namespace Quillmere

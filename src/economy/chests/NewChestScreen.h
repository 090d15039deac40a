#pragma once

#include "core/data/RewardEnums.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/LocalizedText.h"
#include "engine/ui/Text.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

// Announces chests that the player gets. They join the others when the player goes on, unless they are there
// already; the steps of that are called by the clip "Add".
class NewChestScreen : public GUIScreen {
public:
    static void Describe(TypeBuilder& type);
    // One of them before each showing.
    void Init(ChestType type, Action closeAction, const std::string& source, int value);
    void InitReceived(ChestType type, Action closeAction, int value = 1);
    // For this showing.
    void SetTitle(const std::string& key) { _title->SetKey(key); }
    void FlyTo(const Ref<Object>& place) { _flightEnd = place; } // else to the hub's button
    void Continue();

    void AddReward();
    void UpdateChestBadge();
    void StartFlyArtifact();
    void PlayAddArtifactSound();
    void EndAddNewChest();

protected:
    void OnStart() override;
    void OnEnable() override;
    void OnHide() override;

private:
    Ref<Button> _continueBtn;
    Ref<Animator> _anim;
    Ref<Image> _iconImage;
    Ref<LocalizedText> _title;
    Ref<Text> _nameText, _counterText;
    Ref<Object> _hubPlace, _flightEnd;
    Action _closeAction;
    ChestType _rewardChestType{};
    std::string _source;
    int _rewardChestCount = 1;
    bool _isAdded = false;
};

} // namespace Quillmere

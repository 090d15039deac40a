#pragma once

#include "cheats/BaseCheatPanel.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Text.h"

namespace Quillmere {

class HousesMap;
class Renovation;
class RenovationData;

// The cheat tool's page that completes the village's houses one by one, or takes that back.
class HousesPanel : public BaseCheatPanel {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnInitialized() override;
    void OnPanelShowed() override;
    void Subscribe() override;
    void Unsubscribe() override;

private:
    void SetHousesProgress();
    void SetCurrentHouseImage();
    void SetCurrentHouseProgress();
    void OnCompleteHouseButtonClicked();
    void OnRollBackHouseButtonClicked();
    int RoomItemsCount() const; // of the current house
    void ShowChange();

    Ref<Text> _housesProgressLabel, _houseProgressLabel;
    Ref<Image> _houseImage;
    Ref<Button> _completeHouseButton, _rollBackHouseButton;
    std::vector<Shared<Sprite>> _housesSprites; // one for each house
    Ref<HousesMap> _housesMap;
    Ref<Renovation> _renovation;
    Shared<RenovationData> _renovationData;
};

} // namespace Quillmere

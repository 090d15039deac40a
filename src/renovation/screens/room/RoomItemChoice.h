/*
 * Keeps what a choice in progress needs: the panel, the copy that wears the chosen look, the item
 * it stands for and a flag that tells whether the choice is open. Other parts read the item and
 * the variant from here to save and build them.
 */
#pragma once

#include "core/data/RewardEnums.h"
#include "engine/async/Task.h"
#include "renovation/room/RoomCurrentBuildItem.h"
#include "renovation/screens/ChooseVariantPanel.h"
#include "renovation/screens/room/RoomScreenPart.h"

namespace Quillmere {

// Lets the player choose how an item looks, and pay for it.
class RoomItemChoice : public RoomScreenPart {
public:
    static void Describe(TypeBuilder& type);
    void Initialize() { _chooseVariantPanel->Initialize(); }
    Task<> OnUsedBuildItem(Ref<VisualRoomItem> roomItem);
    bool TryReturn(); // to a choice that another screen covered
    void GiveUp();    // when the player is led away
    void PutCopyAway();
    void ActivateCurrentBuildItem() { currentBuildItem->Activate(); }
    void UpdateRectForCurrentBuildElement(const Ref<Object>& basedRect, const Ref<Object>& dopRect,
                                          const RoomCurrentBuildItem::Rects& moduleBasedRects) {
        currentBuildItem->UpdateRect(basedRect, dopRect, moduleBasedRects);
    }
    // Closes the panel alone. The open choice and the held price are untouched, so giving up needs
    // AbortChoisePanel as well.
    void Close() { _chooseVariantPanel->Close(); }
    Ref<RoomCurrentBuildItem> End(); // leaves the copy, which shows the chosen look, to whoever builds it

    Ref<ChooseVariantPanel> Panel() const { return _chooseVariantPanel; }
    Ref<VisualRoomItem> CurrentVisualRoomItem() const { return _currentVisualRoomItem; }
    int ChosenVariant() const { return currentBuildItem->CurrentVariatIndex(); }

private:
    void OnChooseItemVariant(Shared<Sprite> sprite, int variantIndex, bool skipAnim, Shared<Sprite> dopSprite,
                             ChooseVariantPanel::Sprites moduleSprites);
    void AbortChoisePanel();
    void OnBuildItemConfirmed(int optionIndex);
    void FreeBuild();
    void AdsBuild();
    void OnAdsBuildFailed(const char* textKey);
    void PayBuild(RewardTypeEnum currencyType, int currencyCount);
    // Runs after the price has flown, and expects the item to be saved already.
    Task<> OnBuildItemPaidSucces();
    Task<> CompleteBuild();
    void SendDecorPayment(const char* type) const;

    Ref<ChooseVariantPanel> _chooseVariantPanel;
    // One copy serves each choice in turn, so End hands out the same object again and again.
    Ref<RoomCurrentBuildItem> currentBuildItem;
    Ref<Object> currentBuildItemContainer;
    // Not cleared when a choice ends, because BuildItem still works with it.
    Ref<VisualRoomItem> _currentVisualRoomItem;
    bool _choiceState = false;
};

} // namespace Quillmere

/*
 * Sets up the picture of a room: background, built items and the props of the prologue. Load
 * stores the indices, fetches the art, and then chooses everything else by whether the room is
 * clean. Clean plays the sweeping effect and records in the story data that it was done, which
 * ShowProps and TryShowPhotoForMiniGame read on later loads.
 */
#include "renovation/room/BackgroundHome.h"

#include "core/data/Data.h"
#include "core/save/DataController.h"
#include "engine/data/Log.h"
#include "renovation/Renovation.h"
#include "renovation/RoomContentConfig.h"
#include "story/MainStory.h"

#include <algorithm>

namespace Quillmere {

namespace {

void SetActive(const Ref<Object>& prop, bool isActive) {
    if (prop) prop->SetActive(isActive);
}

// Returns a reference into the story data, so Clean can write the flag through it as well as read
// it.
bool& IsStoryCleanDone() {
    return DataController::Instance()->GetStoryData()->StoryCleanFirstRoomWasCompleted;
}

} // namespace

void BackgroundHome::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), BackgroundHome, _backgroundImage, _items, _cleanEffect, _cleanEffectParent,
           _messObject, _paperOnTableObject, _photoForMiniGame);
}

void BackgroundHome::Load(int homeIndex, int roomIndex) {
    currentHomeIndex = homeIndex;
    currentRoomIndex = roomIndex;
    // Comes after the indices, which choose the content, and before the background, which uses the
    // sprites set here.
    LoadArt();
    bool isClean = Renovation::Instance()->IsRoomClean(homeIndex, roomIndex);
    _backgroundImage->sprite = isClean ? _backNormalSprite : _backMessSprite;
    GetBackgroundImage()->SetActive(true);
    Host().SetActive(true);
    LoadItems(!isClean);
    // A new player's prologue begins in the finished room and sweeps it.
    auto home = Renovation::Instance()->SelectedHome(); // absent before the first one is entered
    bool isFinished = home && home->IsComplete;
    ShowProps(MainStory::Instance()->IsProlog() ||
              (MainStory::Instance()->currentEpisode == 0 && isFinished));
    TryShowPhotoForMiniGame();
}

void BackgroundHome::LoadArt() {
    // The flag is set only after art was found, so a call that finds none leaves the next one free
    // to try again.
    if (isLoadingArt) return;
    auto art = Renovation::Instance()->RoomContent(currentHomeIndex, currentRoomIndex);
    if (!art) return;
    _backMessSprite = art->BackMess();
    _backNormalSprite = art->BackNormal();
    // The shorter list sets the limit: 5 items of art for 4 places fill 4, and an empty place is
    // passed over.
    for (std::size_t i = 0; i < std::min(art->Items().size(), _items.size()); ++i)
        if (_items[i]) _items[i]->SetVariants(*art->Items()[i]);
    isLoadingArt = true;
}

void BackgroundHome::LoadItems(bool isEmpty) {
    for (int i = 0; const auto& item : _items) {
        Shared<Renovation::RoomItemData> saved;
        bool isKnown =
            Renovation::Instance()->TryGetBuildedRoomItem(currentHomeIndex, currentRoomIndex, i, saved);
        // In a clean room, an item saved as built with variant 1 is initialized with true and 1.
        // In a messy room, or without saved data, it gets false and 0. isKnown is tested first
        // because saved is filled only when the lookup succeeds.
        bool isBuilded = !isEmpty && isKnown && saved->IsBuilded;
        if (item) item->Init(currentRoomIndex, i, isBuilded, !isEmpty && isKnown ? saved->VariantIndex : 0);
        // Counts empty places too, so the index keeps matching the saved items.
        ++i;
    }
}

void BackgroundHome::ShowProps(bool isProlog) {
    if (!_messObject || !_paperOnTableObject) return;
    // Mess and paper never show together: the paper needs the sweeping to be done and level group
    // 4 reached.
    bool isMess = isProlog && !IsStoryCleanDone();
    _messObject->SetActive(isMess);
    _paperOnTableObject->SetActive(isProlog && !isMess && MainStory::Instance()->currentLevelGroup == 4);
}

void BackgroundHome::TryShowPhotoForMiniGame() {
    if (!DataController::Instance()->getUserData()->oldUser) return;
    Log::Info("TryShowPhotoForMiniGame");
    bool isTaken = Renovation::Instance()->IsMiniGamePhotoTaken();
    SetActive(_photoForMiniGame, IsStoryCleanDone() && MainStory::Instance()->IsProlog() && !isTaken);
}

void BackgroundHome::Disable() {
    SetActive(_messObject, false);
    SetActive(_paperOnTableObject, false);
    GetBackgroundImage()->SetActive(false);
    Host().SetActive(false);
}

void BackgroundHome::Clean(Action endAction) {
    // Each call plays its own copy of the effect. The first callback swaps the mess for the paper
    // and the photo and sets the flag; the second destroys the copy before passing control to
    // endAction.
    auto effect = Object::Copy(_cleanEffect, _cleanEffectParent);
    effect->Host().SetActive(true);
    effect->Play({this,
                  [this] {
                      SetActive(_messObject, false);
                      SetActive(_paperOnTableObject, true);
                      SetActive(_photoForMiniGame, true);
                      IsStoryCleanDone() = true;
                  }},
                 {this, [effect, endAction] {
                      effect->Host().Destroy();
                      endAction();
                  }});
}

} // namespace Quillmere

/*
 * Opens drawers by tap and lets the last one, whichever it is, hold the find. OnDrawerClick counts
 * and opens, and on the winning tap FlyItem puts _flyItem in the place of the drawer's item and
 * moves it to the centre.
 */
#include "minigames/drawers/MiniGameTableScreen.h"

#include "core/sound/SoundManager.h"
#include "engine/animation/Tween.h"

namespace Quillmere {

void MiniGameTableScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameScreen>(), MiniGameTableScreen, _drawers, _tableCanvasGroup, _flyItem, _hintText,
           _tutorObject);
}

void MiniGameTableScreen::OnCreate() {
    MiniGameScreen::OnCreate();
    TableDrawer::InitAll(_drawers, {this, &MiniGameTableScreen::OnDrawerClick});
}

void MiniGameTableScreen::OnDrawerClick(int index) {
    if (_isWin) return;
    SoundManager::PlayEffect(ClipType::HideUI);
    // SetWon has to come before Open, which gets _isWin to decide whether the item shows. With
    // four drawers, three open empty and the fourth shows its item.
    if (++_openDrawersCount >= static_cast<int>(_drawers.size())) SetWon();
    _drawers[static_cast<std::size_t>(index)]->Open(_isWin);
    if (_tutorObject) _tutorObject->SetActive(false);
    if (_isWin) FlyItem(index);
}

Task<> MiniGameTableScreen::FlyItem(int index) {
    if (_hintText) _hintText->SetActive(false);
    // Dividing by 1000.0 keeps the fraction: 700 gives 0.7 seconds, where whole numbers would give
    // 0.
    co_await Seconds(TIME_WAIT_AFTER_FIND_ITEM / 1000.0);
    SoundManager::PlayEffect(ClipType::Whoosh);
    auto item = _drawers[static_cast<std::size_t>(index)]->Item();
    _flyItem->SetWorldPosition(item->WorldPosition());
    _flyItem->SetActive(true);
    item->SetActive(false);
    if (_tableCanvasGroup) Tween::Fade(_tableCanvasGroup, 0, 0.15f);
    Tween::Scale(_flyItem, {1, 1}, FLY_TIME);
    co_await Tween::Move(_flyItem, Host().WorldPosition(), FLY_TIME);
    PlayAfter(0.5, "Win");
}

} // namespace Quillmere

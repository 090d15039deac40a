/*
 * Keeps one reusable copy of the item's prefab and moves it about the board. Initialize fetches
 * the prefab and must come first; CreateButterflyObject then makes or reuses the copy that both
 * flights work on, so they need it to have run. A flight to another cell moves that copy itself,
 * while a collected item flies as a second copy that is removed on landing.
 */
#include "events/ButterflyAnimation.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "daily/GameSettings.h"
#include "level/WordBoardCell.h"

namespace Quillmere {

void ButterflyAnimation::Initialize() {
    _butterflyPrefab = RepositoryBase::ConfigRepository()
                           .GameSettings->GetGridSetting()
                           .GetButterflyPrefab()
                           ->Get<ButterflyObject>();
}

Task<> ButterflyAnimation::CreateButterflyObject(Ref<Object> container, Ref<WordBoardCell> cell,
                                                 Shared<Sprite> sprite) {
    if (!_currentButterflyObj) _currentButterflyObj = Object::Copy(_butterflyPrefab, container);
    auto place = cell->Host().Parent(), item = _currentButterflyObj->GetRectTransform();
    item->SetSize(place->Size());
    item->SetScale(place->Scale());
    item->SetActive(false);
    item->SetWorldPosition(place->WorldPosition());
    co_await _currentButterflyObj->Init(sprite);
}

// It idles as it flies, or still comes in.
Task<> ButterflyAnimation::StartAnimationAsync(Ref<Object> target) {
    StopAnimate();
    _activeTween = Tween::Move(_currentButterflyObj->GetRectTransform(), target->WorldPosition(), 0.5f);
    co_await _activeTween;
}

Task<> ButterflyAnimation::StartCollectedAnimationAsync(Ref<Object> target) {
    StopAnimate();
    _currentButterflyObj->StopAnimate();
    SoundManager::PlayEffect(ClipType::FlyDefault);
    // The flight uses a copy, so the original can be laid on the next cell before the flight is
    // over.
    auto copy = Object::Copy(_currentButterflyObj, _currentButterflyObj->Host().Parent());
    Ref<Object> flyer = &copy->Host();
    flyer->SetActive(true);
    flyer->SetParent(target);
    _currentButterflyObj->Disable();

    Swell(flyer);
    Tween::AnchorY(flyer, 0, 0.5f);
    co_await Tween::AnchorX(flyer, 0, 0.5f).With(copy->GetMoveCollectedAnimationCurveX());
    copy->Remove();
}

Task<> ButterflyAnimation::Swell(Ref<Object> flyer) {
    Vector2 scale = flyer->Scale();
    // The swell takes 1/6 s up and 1/3 s back, 0.5 s in all like the flight; a scale of 1 peaks at
    // 1.4.
    co_await Tween::Scale(flyer, scale * 1.4f, 1 / 6.0f);
    if (flyer) Tween::Scale(flyer, scale, 1 / 3.0f);
}

void ButterflyAnimation::StopAnimate() { _activeTween.Complete(); }

void ButterflyAnimation::Dispose() {
    if (_currentButterflyObj) _currentButterflyObj->Disable();
}

} // namespace Quillmere

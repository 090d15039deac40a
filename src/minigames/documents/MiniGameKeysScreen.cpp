/*
 * Takes keys off a ring tap by tap until the last one turns out to fit. Which key that is depends
 * on the player's order, so the lock's picture is taken from the key itself. OnKeyClick does the
 * counting, and FindNeededKey shows the ending. The sound methods are registered by name so that
 * they can be called by it.
 */
#include "minigames/documents/MiniGameKeysScreen.h"

#include "core/sound/SoundManager.h"
#include "engine/animation/Tween.h"

namespace Quillmere {

void MiniGameKeysScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameScreen>(), MiniGameKeysScreen, _keys, _ringImg, _enterKeyImg, _tutorObject)
        .Method("PlayHideUISound", &MiniGameKeysScreen::PlayHideUISound)
        .Method("PlayShowUISound", &MiniGameKeysScreen::PlayShowUISound)
        .Method("PlayRotateKeySound", &MiniGameKeysScreen::PlayRotateKeySound);
}

void MiniGameKeysScreen::PlayHideUISound() { SoundManager::PlayEffect(ClipType::HideUI); }
void MiniGameKeysScreen::PlayShowUISound() { SoundManager::PlayEffect(ClipType::ShowUI); }
void MiniGameKeysScreen::PlayRotateKeySound() { SoundManager::PlayEffect(ClipType::DropToProgressbar); }

void MiniGameKeysScreen::OnCreate() {
    MiniGameScreen::OnCreate();
    MiniGameKey::InitAll(_keys, {this, &MiniGameKeysScreen::OnKeyClick});
    _keysToClickCount = static_cast<int>(_keys.size());
}

void MiniGameKeysScreen::OnKeyClick(int index) {
    auto key = _keys[static_cast<std::size_t>(index)];
    // The last key is never hidden, so only the count of 0 keeps another tap on it from starting
    // the ending twice.
    if (key->IsHide() || _keysToClickCount <= 0) return; // found already
    SoundManager::PlayEffect(ClipType::ShowTutorial);
    if (_tutorObject) _tutorObject->SetActive(false);
    // With three keys the count goes 3, 2, 1, 0: two taps hide a key, and the third finds the
    // right one.
    if (--_keysToClickCount > 0)
        key->Hide();
    else
        FindNeededKey(key);
}

Task<> MiniGameKeysScreen::FindNeededKey(Ref<MiniGameKey> key) {
    _enterKeyImg->sprite = key->EnterSprite();
    key->SetFullSprite();
    SoundManager::PlayEffect(ClipType::Whoosh);
    Tween::Fade(_ringImg, 0, FLY_TIME);
    co_await Tween::MoveLocal(&key->Host(), {}, FLY_TIME);
    PlayAfter(0.5, "Win");
}

} // namespace Quillmere

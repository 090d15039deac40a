/*
 * Counts taps on documents and ends the game with the last one. Each tap opens its document with
 * the next sprite, and the final tap also waits, flies a stand-alone copy to the centre and calls
 * Win. OnEnable resets the count and arms every document again.
 */
#include "minigames/documents/MiniGameFelixsDocsScreen.h"

#include "core/sound/SoundManager.h"

namespace Quillmere {

void MiniGameFelixsDocsScreen::Describe(TypeBuilder& type) {
    FIELDS(type.Base<MiniGameTutorialScreen>(), MiniGameFelixsDocsScreen, _docs, _openSprites, _flyDoc,
           _hintText);
}

void MiniGameFelixsDocsScreen::OnEnable() {
    MiniGameTutorialScreen::OnEnable();
    _clickDocIndex = 0;
    _isWin = false;
    for (const auto& doc : _docs) doc->Init({this, [this](Ref<FelixsDoc> tapped) { OnDocClick(tapped); }});
}

Task<> MiniGameFelixsDocsScreen::OnDocClick(Ref<FelixsDoc> doc) {
    SoundManager::PlayEffect(ClipType::TurnPage);
    StopTutorial();
    auto number = static_cast<std::size_t>(_clickDocIndex++);
    // Sprites go by the order of taps, not by document; a tap beyond the end of the list opens
    // nothing but still counts.
    if (number < _openSprites.size()) doc->Jump(_openSprites[number]);
    // With three documents, taps one and two leave here, and the third brings the index to 3 and
    // goes on.
    if (_clickDocIndex < static_cast<int>(_docs.size())) co_return;
    co_await Seconds(0.666);
    // _isSkip is read after the wait, so a skip made meanwhile drops the flight and the Win that
    // ends it.
    if (!_isSkip) co_await FlyToCenter(doc);
}

Task<> MiniGameFelixsDocsScreen::FlyToCenter(Ref<FelixsDoc> doc) {
    SoundManager::PlayEffect(ClipType::Whoosh);
    if (_hintText) _hintText->SetActive(false);
    _flyDoc->SetWorldPosition(doc->Host().WorldPosition());
    _flyDoc->SetActive(true);
    doc->Host().SetActive(false);
    for (const auto& other : _docs)
        if (other != doc) other->Hide(FLY_DOC_TIME);
    Tween::Scale(_flyDoc, {1.5f, 1.5f}, FLY_DOC_TIME);
    co_await Tween::Move(_flyDoc, Host().WorldPosition(), FLY_DOC_TIME);
    Win();
}

void MiniGameFelixsDocsScreen::Win() {
    if (_isWin) return;
    SetWon();
    PlayAfter(1, "Win");
}

} // namespace Quillmere

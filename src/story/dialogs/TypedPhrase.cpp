/*
 * Types a phrase letter by letter with sound, and can cut that short. Say first has the text
 * wrapped by dialogCalculateSize, whose callback starts TypePhrase. Finish, Clear and OnDisable
 * all go through EndTyping, which stops the routine, the flag and the sound together.
 */
#include "story/dialogs/TypedPhrase.h"

#include "core/configs/BalanceConfig.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "engine/data/Letters.h"
#include "engine/ui/Dissolving.h"
#include "story/dialogs/LetterPace.h"

namespace Quillmere {

void TypedPhrase::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), TypedPhrase, dialogCalculateSize, dialogText);
}

void TypedPhrase::Say(const std::string& text, Action next) {
    // Must come before Clear, while the old sentence still stands there to dissolve.
    if (!dialogText->text.empty()) Dissolving::Begin(dialogText->Host(), 0.15f); // the last sentence
    Clear();
    // An empty phrase only clears the text; next is not called for it.
    if (text.empty()) return;
    dialogCalculateSize->GetText(
        text, {this, [this, next](const std::string& wrapped) { _typing = TypePhrase(wrapped, next); }});
}

// In real time, as people read at their own pace. A tag comes in one piece, or it would show for a moment.
Routine TypedPhrase::TypePhrase(std::string text, Action next) {
    const auto& balance = *RepositoryBase::ConfigRepository().Balance;
    // Set before the first wait, so Finish can show the whole phrase even before a letter has
    // appeared.
    _appearanceText = true;
    _currentFullText = text;
    co_await RealSeconds(_TIME_WAIT_FOR_APPEARANCE_TALKER);
    SoundManager::Instance()->Play(ClipType::Typing, true);
    LetterPace pace(balance.speed, true);
    bool isInTag = false;
    for (const auto& letter : Letters::Split(text)) {
        dialogText->text += letter;
        // In "a<b>c" the pace is awaited after "a" and "c" only; "<", "b" and ">" are added in one
        // go.
        bool isTag = isInTag || letter == "<";
        isInTag = isTag && letter != ">";
        if (!isTag) co_await pace.Next();
    }
    // From here on Finish returns false. It also stops the routine, so a tap during the wait below
    // keeps next from being called here as well.
    _appearanceText = false;
    SoundManager::Instance()->Stop(ClipType::Typing);
    if (!balance.useAutoSkip) co_return;
    co_await RealSeconds(_TIME_WAIT_AFTER_PHRASE);
    next();
}

void TypedPhrase::EndTyping() {
    _typing.Stop();
    _appearanceText = false;
    // OnDisable comes here too, perhaps when the sound manager is already gone, and Instance is
    // not asked for then.
    if (SoundManager::Exists()) SoundManager::Instance()->Stop(ClipType::Typing);
}

bool TypedPhrase::Finish() {
    // Read before EndTyping, which clears the flag.
    bool isTyping = _appearanceText;
    EndTyping();
    if (isTyping) dialogText->text = _currentFullText;
    return isTyping;
}

void TypedPhrase::Clear() {
    EndTyping();
    dialogText->text.clear();
}

} // namespace Quillmere

/*
 * Shows the found code symbol while claps repeat in the background. OnContinue stops the claps and
 * triggers the closing clip; Close then drops the story's flag, hides the screen and asks for the
 * next element.
 */
#include "story/screens/ScreenCodeLetter.h"

#include "core/sound/SoundManager.h"
#include "engine/data/Letters.h"
#include "story/MainStory.h"

namespace Quillmere {

void ScreenCodeLetter::Describe(TypeBuilder& type) {
    FIELDS(type.Base<StoryElementScreen>(), ScreenCodeLetter, codeLetterText)
        .Method("StopClaps", &ScreenCodeLetter::StopClaps)
        .Method("Close", &ScreenCodeLetter::Close)
        .Awaits("ContinueWithCodeSymbol", "Close");
}

void ScreenCodeLetter::OnShow() {
    continueBtn->Host().SetActive(false); // its clip brings it in
    continueBtn->GetDown<Text>()->Host().SetScale(0);
    isClapsOn = true;
    SoundManager::PlayEffect(ClipType::NewItem);
    LowerMusic();
    codeLetterText->text = Letters::ToUtf8(std::u16string(1, MainStory::Instance()->FoundedCodeSymbol));
    _claps = Clap();
}

void ScreenCodeLetter::OnHide() {
    StopClaps();
    RaiseMusic();
}

Routine ScreenCodeLetter::Clap() {
    co_await Seconds(_TIME_WAIT_FOR_FIRST_CLAP);
    // The flag is looked at once a round, so after StopClaps the routine wakes once more and ends
    // without a sound. Claps come about 0.3, 0.8 and 1.3 seconds after the start, and so on.
    while (isClapsOn) {
        SoundManager::PlayEffect(ClipType::Clap);
        co_await Seconds(_TIME_WAIT_FOR_CLAP);
    }
}

void ScreenCodeLetter::OnContinue() {
    _claps.Stop();
    anim->SetTrigger("ContinueWithCodeSymbol");
}

void ScreenCodeLetter::Close() {
    MainStory::Instance()->IsFoundedCodeSymbol = false;
    Hide();
    ShowNextElement();
}

} // namespace Quillmere

/*
 * Presents the story's current ItemReward, either as an artifact with name, description and
 * picture or as a word on a sticker. Enabling the screen fills it from MainStory, and the
 * inherited button triggers "Add". ExitScreen, registered for clips as "Exit", then drops the
 * reward, hides the screen and asks for the next element. The reward has to be set before the
 * screen is enabled, since Fill reads it just then.
 */
#include "story/screens/ScreenNewArtifact.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "core/sound/SoundManager.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "engine/platform/Localization.h"
#include "story/ArtifactManager.h"
#include "story/MainStory.h"
#include "story/configs/MessagesConfig.h"

namespace Quillmere {

void ScreenNewArtifact::Describe(TypeBuilder& type) {
    FIELDS(type.Base<StoryElementScreen>(), ScreenNewArtifact, nameText, infoText, artifactFoundText,
           stickerTitle, stickerFoundText, iconImage, stickerImage)
        .Method("Exit", &ScreenNewArtifact::ExitScreen)
        .Awaits("Add", "Exit");
}

void ScreenNewArtifact::OnEnable() {
    SoundManager::PlayEffect(ClipType::NewItem);
    LowerMusic();
    Fill();
}

void ScreenNewArtifact::Fill() {
    auto reward = MainStory::Instance()->ItemReward;
    // With no reward, or with a type whose matching part is absent, nothing is switched and the
    // screen keeps its former content.
    if (!reward) return;
    if (reward->LevelRewardType == LevelRewardEnum::MessagePart && reward->GetMessagePart())
        FillSticker(*reward->GetMessagePart());
    else if (reward->LevelRewardType == LevelRewardEnum::Artifact && reward->GetArtifact())
        FillArtifact(*reward->GetArtifact());
}

void ScreenNewArtifact::ShowParts(bool isSticker) {
    nameText->Host().SetActive(!isSticker);
    infoText->Host().SetActive(!isSticker);
    iconImage->Host().SetActive(!isSticker);
    artifactFoundText->Host().SetActive(!isSticker);
    stickerImage->Host().SetActive(isSticker);
    stickerFoundText->Host().SetActive(isSticker);
}

void ScreenNewArtifact::FillSticker(const StoryLevelInfo::LevelReward::MessagePartReward& part) {
    ShowParts(true);
    auto message = RepositoryBase::ConfigRepository().Messages->GetMessageInfo(part.MessageIndex);
    // An unknown message gives an empty word, and the sticker shrinks to its margin of 100.
    std::string word = message ? message->GetMessagePart(part.MessagePartIndex) : "";
    stickerTitle->text = word;
    auto& sticker = stickerImage->Host();
    auto length = static_cast<float>(Letters::ToUtf16(word).size());
    // The sticker widens with the word and keeps its height: five letters give 45 * 5 + 100 = 325.
    // Counting UTF-16 units rather than bytes keeps a Cyrillic letter, two bytes in UTF-8, from
    // counting twice.
    sticker.SetSizeDelta({_WIDTH_FOR_SYMBOL * length + 100, sticker.SizeDelta().y});
}

void ScreenNewArtifact::FillArtifact(const StoryLevelInfo::LevelReward::ArtifactReward& reward) {
    ShowParts(false);
    auto artifact = ArtifactManager::Instance()->GetArtifactInfo(reward.ArtifactIndex);
    if (!artifact) return Log::Error("There is no artifact {}", reward.ArtifactIndex);
    nameText->text = Localization::Translate(artifact->ArtifactNameKey);
    infoText->text = Localization::Translate(artifact->ArtifactDescriptionKey);
    iconImage->sprite = artifact->ArtifactSprite;
}

void ScreenNewArtifact::ExitScreen() {
    Log::Info("Exit");
    // Dropped before the next element is asked for, so that a screen opened by that request does
    // not find this reward.
    MainStory::Instance()->ItemReward = {};
    Hide();
    ShowNextElement();
}

} // namespace Quillmere

#pragma once

#include "engine/ui/Text.h"
#include "story/configs/EpisodeInformation.h"
#include "story/journal/JournalPage.h"
#include "ui/InfoPanelCreator.h"
#include "ui/ProgressbarWithAdditionalRewards.h"

namespace Quillmere {

// Base of the pages that tell which chapter is on, and how far it has come.
class JournalChapterPage : public JournalPage, public InfoPanelCreator {
public:
    static void Describe(TypeBuilder& type);
    void UpdateUI() override;

protected:
    struct Titles {
        std::string episode, chapter;
    };
    static Shared<RewardBox> ChapterReward(); // of the current one
    static Titles TitlesOf(int episodeId, int chapterId, const std::string& chapterName);

    Ref<InfoPanel> GiftInfoPanelTemplate() const override { return giftInfoPanelPrefab; }
    void OnGiftInfoPanelCreated(InfoPanel& panel, const Ref<Object>& target, int value) override;

    Ref<Text> episodeText, chapterText;
    Ref<ProgressbarWithAdditionalRewards> _progressbar;
    Ref<InfoPanel> giftInfoPanelPrefab;

private:
    void UpdateTitles();
    void UpdateProgress();
};

} // namespace Quillmere

#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

class CheatService;
struct EpisodesConfig;

// The cheat tool's page that leads through the story.
class CheatStory : public Component {
public:
    Ref<Object> storyPanel;

    static void Describe(TypeBuilder& type);
    void Init(Ref<CheatService> cheatService);
    void SetStoryLabelInfo();

protected:
    void OnEnable() override { SetStoryLabelInfo(); } // tasks were done meanwhile

private:
    Ref<Text> _currentEpisode, _currentChapter, _currentStoryTask;
    Ref<Button> _episode, _chapter, _storyTask;
    Ref<CheatService> _cheatService;
    Shared<EpisodesConfig> _episodesConfig;
};

} // namespace Quillmere

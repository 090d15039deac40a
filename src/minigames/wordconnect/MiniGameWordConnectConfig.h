#pragma once

#include "minigames/MiniGameConfig.h"

namespace Quillmere {

class LevelsContainer;

// A small crossword of the story, with a level for each language.
class MiniGameWordConnectConfig : public MiniGameConfig {
public:
    std::vector<Shared<LevelsContainer>> levelsContainer; // the first level of each counts
    bool _isDescriptionShow = false, _isCreateDescriptionInWord = false;
    std::string _descriptionKey, _descriptionPartKey; // a text in one piece; one around a gap in braces

    static void Describe(TypeBuilder& type);
    bool IsStartMiniGameReady() const override { return static_cast<bool>(Levels()); }
    bool StartMiniGame(Ref<MiniGameController> controller) override;
    void CloseMiniGame() override;
    Shared<LevelsContainer> Levels() const; // of the current language
};

} // namespace Quillmere

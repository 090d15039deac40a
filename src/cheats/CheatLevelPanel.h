#pragma once

#include "daily/GameLevelConfig.h"
#include "engine/ui/Button.h"
#include "engine/ui/Text.h"

namespace Quillmere {

ENUM(SettingContentTypeEnum, GameLevel, Story, DailyLevel, BonusLevel)

// Browses the daily puzzles of a language and starts any board of them. It comes with the first scene and
// waits for the game's main one.
class CheatLevelPanel : public Component {
public:
    struct ViewConstructorPanel {
        Ref<Object> storyPanel, gamePanel, dailyGamePanel, cheatPanel;
        Ref<Button> languageButton, prevLevelButton, nextLevelButton, spawnLevelButton;
        Ref<Button> saveFormButton, showWordsButton, clearFormButton, shakeButton;
        Ref<Text> languageText, debugLevelText;
        static void Describe(TypeBuilder& type);
    };

    static Ref<CheatLevelPanel> Instance() { return Part<Known>().instance; }
    static void Describe(TypeBuilder& type);
    bool IsSetWordsInLetter() const { return setWordsInLetter; }

    void SelectContent();
    void LoadLevels();
    void ChangeLevel(bool isNextLevel); // or board, where a level has several
    void SpawnGameBoard();
    void ShowWords();
    void OnShake();
    void ChangeLanguage(bool changeLanguage); // for the levels that are loaded next
    void SaveLevelForm() {}
    void ClearLevelForm() {}
    void Check(); // names the levels whose letters were laid out for other words

protected:
    void OnCreate() override {
        Part<Known>().instance = this;
        Host().KeepOnSceneChange();
    }
    void OnStart() override;

private:
    struct Known {
        Ref<CheatLevelPanel> instance;
    };
    Task<> SelectContentLater();
    int BoardsOf(int level) const;
    void ShowLevelNumber();

    ViewConstructorPanel _viewConstructor;
    SettingContentTypeEnum settingContentType{};
    LanguageTypeEnum languageType{};
    bool setWordsInLetter = false; // found words of bonus levels leave those alone that cross them
    std::vector<Shared<GameLevelConfig>> gameLevelsConfigs;
    int currentLevelDebug = 0, gameBoardIndex = 0;
};

} // namespace Quillmere

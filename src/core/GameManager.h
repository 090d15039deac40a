#pragma once

#include "core/Quillmere.h"
#include "core/data/GameEnums.h"
#include "core/timers/TimersManager.h"
#include "engine/objects/World.h"

namespace Quillmere {

class ExtraWordSet;
class GameController;
class GameControllerConnectWord;
struct GameLevelInformation;
class HousesMap;
class MiniGameController;

// Ties the levels to the rest of the game: sets the main scene up and leads into and out of levels.
class GameManager : public Component {
public:
    static Ref<GameManager> Instance() { return Part<Known>().instance; }
    static void Describe(TypeBuilder& type);

    Event<GameTypeEnum> GameTypeChanged;
    GameTypeEnum CurrentGameType{};
    LanguageTypeEnum CurrentLanguageType{};
    StartStoryType startStoryType{};
    Shared<ExtraWordSet> ExtraWords;
    Quillmere::TimersManager TimersManager;
    Action loadSceneCompleteAction;   // runs behind the loading overlay
    Callback<bool> OnStateBlurAction; // blurs the background for a level
    bool lockShowUISoundForFakeLoad = false, IsStartingGame = false,
         NeedStartGameLevelAfterDailyBonus = false;

    void Initialize();
    void UpdateLanguage();
    void LoadExtraWords(LanguageTypeEnum language);
    bool IsExtraWord(const std::string& word) const; // of the language in play

    bool IsCheatOn() const;
    bool IsApplicationFocus() const { return World::HasFocus(); }
    bool IsCanStartGame() const;
    bool IsAllGameLevelsComplete() const { return !IsCanStartGame(); }
    bool CanShowDailyBonus() const;
    Shared<GameLevelInformation> CurrentDailyLevel(); // none when the language has too few
    Ref<Quillmere::GameController> GameController() const { return _gameController; }
    Ref<MiniGameController> GetMiniGameController() const { return miniGameController; }
    Ref<GameControllerConnectWord> GameControllerWordConnect() const { return _gameControllerWordConnect; }

    void StartLevel(bool startFromGameScreen, GameTypeEnum gameType);
    // A board of any daily puzzle, whatever the date.
    void StartDailyLevelEditor(const Shared<GameLevelInformation>& level, int boardIndex);
    void FastPlayLevel(bool isSpentCurrency);
    void ReplayLevel();
    void TryExitFromStoryLevel(bool exitFromAdditionalReward);
    void ShowCompleteTaskPopup(); // or the end of a chapter, or the hub
    void ShowExtraWords() { OpenExtraWords(); }
    void ChangeGameType(GameTypeEnum newGameType);
    template <class T>
    void ShowScreenAfterFakeLoading(bool isHideAllScreens, Action additionalShowAction,
                                    GameTypeEnum gameType) {
        ShowAfterFakeLoading(typeid(T), isHideAllScreens, std::move(additionalShowAction), gameType);
    }
    // A copy of a template's object, shown in the middle of the world.
    template <class T> static Ref<T> CreatePrefab(const Ref<T>& prefab, const Ref<Object>& rootContainer) {
        auto created = Object::Copy(prefab, rootContainer);
        created->Host().SetScale({1, 1});
        created->Host().SetWorldPosition({});
        created->Host().SetActive(true);
        return created;
    }

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnDestroy() override;

private:
    struct Known {
        Ref<GameManager> instance;
    };
    void StartLevelWordConnect(bool startFromGameScreen);
    void SetupEventModifier();
    void StartDailyLevel();
    void PlayDailyGame();
    Task<> StartGame();
    Task<> LoadExtraWordsLater();
    Task<> Replay();
    Task<> OpenExtraWords();
    int DailyLevelOf(const DateTime& date);
    void ShowAfterFakeLoading(const std::type_info& screen, bool isHideAllScreens,
                              Action additionalShowAction, GameTypeEnum gameType);
    // The picture changes only while it is covered.
    void CoverFor(Action change, Action additionalAction = {}, bool isHideAllScreens = true);
    void ShowRoom();
    void LeaveUnlockedChapter(bool exitFromAdditionalReward);
    void OnLevelPaidSuccess() { _currentLevelLaunchPaid = true; }

    Ref<Quillmere::GameController> _gameController;
    Ref<GameControllerConnectWord> _gameControllerWordConnect;
    Ref<MiniGameController> miniGameController;
    Ref<HousesMap> _housesMap;
    bool _currentLevelLaunchPaid = false;
};

} // namespace Quillmere

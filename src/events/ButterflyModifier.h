#pragma once

#include "core/data/EventRecords.h"
#include "events/ButterflyAnimation.h"
#include "events/ButterflyPanel.h"
#include "events/CoreEventsData.h"
#include "events/ICoreModifier.h"
#include "level/ActiveLevel.h"

namespace Quillmere {

class ButterflyPanel;
class GameControllerConnectWord;
class GameScreen;
class ModifierViewer;
class SessionGameBoardInfo;
struct SpritesConfig;
class WordBoardCell;
class WordBoardGrid;

// Puts the item of a live event on a letter of the board. A found word that covers it collects it, and the
// next one comes.
class ButterflyModifier : public ICoreModifier {
public:
    using CellInfo = ButterflyCellInfo;
    Event<> ButterflyReceived; // it has reached the panel

    void Initialize() override;
    void Dispose() override;
    bool IsPlaying() const { return _isPlaying; } // an item is on the board

private:
    void Construct();
    void Subscribe();
    void StartModifier();
    void EndTasks();
    Task<> PlayLevel();
    void LoadData();
    void GenerateCells();
    void UpdateRecord();
    void RemoveWord(const std::string& word);
    void MarkHintedCells();
    void CloseCell(const WordBoardCell& cell);
    Task<bool> PlaceItem();
    void FindCell();
    bool TryRandomCell();
    Shared<WordData> RandomWord() const;
    Ref<WordBoardCell> SelectedCell(const WordData& word) const;
    Ref<WordBoardCell> FreeCell(const WordData& word, bool isRandom);
    void CheckCollected(std::string word);
    Task<> Collect();
    void OnHintShown(Shared<WordData> word, int letterIndex);
    void ExitLevel();
    void SetPanelActive(bool isActive);

    Shared<WordData> LevelWord(const std::string& word) const;
    Shared<CellInfo> InfoOf(const WordBoardCell& cell) const; // none for one that a changed level added
    Shared<Sprite> ItemSprite() const;

    Ref<GameControllerConnectWord> _gameControllerConnectWord;
    Ref<ModifierViewer> _modifierViewer;
    Ref<SessionGameBoardInfo> _wordConnectSessionGameBoardInfo;
    Owned<ButterflyAnimation> _butterflyAnimation;
    Ref<ButterflyPanel> _butterflyPanel;
    Shared<ButterflyData::ButterflyInfo> _data;
    Ref<CoreEventsData> _coreEventsData;
    Ref<WordBoardGrid> _grid;
    Shared<ActiveLevel> _level;
    Shared<WordData> _currentWordData;
    Ref<WordBoardCell> _currentCell;
    std::vector<std::string> _words; // that can still hold an item
    Shared<CoreEventsConfig> _coreEventsConfig;
    Shared<SpritesConfig> _spritesConfig;
    Ref<GameScreen> _gameScreen;
    bool _isPlaying = false, _includeModifier = false;
    std::vector<Task<>> _tasks; // of this level
    std::vector<Subscription> _subscriptions;
};

} // namespace Quillmere

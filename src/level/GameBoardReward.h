/*
 * Declares the component that pays for words and tells the combo's listeners. It keeps the session
 * record, the listeners and the combo counters as protected state, so a board of another kind can
 * derive from it and override the virtual steps.
 */
#pragma once

#include "core/data/GameData.h"
#include "engine/objects/Object.h"
#include "level/IComboListener.h"
#include "level/IUiRewardListener.h"
#include "level/WordBoardCell.h"

namespace Quillmere {

class AnalyticsService;
class SessionGameBoardInfo;

// Coins for words, and the combo. The board of daily levels uses it as it is.
class GameBoardReward : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    // At each start of a level, in this order.
    virtual GameBoardReward& Init(Ref<IUiRewardListener> rewardListener, Action onRewardChanged);
    GameBoardReward& SetLevelWordsCount(int count);
    GameBoardReward& AddComboListener(Ref<IComboListener> listener);

    // Empty here: the returned task has nothing to wait for, so a caller can await it whether or
    // not a derived board overrides it.
    virtual Task<> OnWordFounded(std::vector<Ref<WordBoardCell>>) { return {}; }
    virtual void WordCollected(const std::vector<Ref<Object>>& tiles);
    virtual void CollectionFail(const std::string& word);
    // The tiles come by value, so a coroutine body keeps its own list across its waits.
    Task<> WordFound(bool isExtraWord, std::vector<Ref<Object>> tiles);
    int GetComboReward() const { return _comboRewardValue; }

protected:
    void Begin(Ref<SessionGameBoardInfo> session, Ref<IUiRewardListener> rewardListener,
               Action onRewardChanged);
    void TellProgress(int comboValue, Vector2 wordPosition);

    std::vector<Ref<IComboListener>> _comboListeners;
    Shared<GameData> _gameData;
    Ref<AnalyticsService> _analyticsService;
    Ref<SessionGameBoardInfo> _sessionGameBoardInfo;
    Action _onRewardChanged;
    Ref<IUiRewardListener> _rewardListener;
    int _comboRewardValue = 0, _currentLevelWordsCount = 0, _comboMax = 0;
};

} // namespace Quillmere

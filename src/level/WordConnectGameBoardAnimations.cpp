/*
 * Plays the flights that follow a judged word: letters from the strip to their cells, coins from
 * the cells to the top bar and an extra word to its button. Initialize has to come first, since
 * the methods that start a flight for the board use the screen and the controller it stores. They
 * return tasks, so a caller can wait for the flights before it goes on.
 */
#include "level/WordConnectGameBoardAnimations.h"

#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "daily/GameSettings.h"
#include "engine/async/Scheduler.h"
#include "level/GameControllerConnectWord.h"
#include "level/SelectedLetters.h"
#include "level/screens/ExtraWordsButton.h"
#include "level/screens/GameScreen.h"
#include "ui/TopBar.h"

namespace Quillmere {

void WordConnectGameBoardAnimations::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), WordConnectGameBoardAnimations, boardContainer);
}

void WordConnectGameBoardAnimations::Initialize(Ref<GameScreen> gameScreen,
                                                Ref<GameControllerConnectWord> controller) {
    _gameScreen = std::move(gameScreen);
    _gameControllerConnectWord = std::move(controller);
    // The screen may have no such button. The animator then stays empty and StartAnimateExtraWord
    // leaves out the clip.
    if (auto button = _gameScreen->GetExtraWordsButton()) _extraWordButtonAnimation = button->Get<Animator>();
}

Task<> WordConnectGameBoardAnimations::StartAnimateLetters(std::vector<Ref<WordBoardCell>> cells) {
    return FlyLetters(std::move(cells), boardContainer, *_gameControllerConnectWord->GetSelectedLetters());
}

Task<> WordConnectGameBoardAnimations::FlyLetters(std::vector<Ref<WordBoardCell>> cells, Ref<Object> parent,
                                                  const SelectedLetters& strip) {
    const auto& times = RepositoryBase::ConfigRepository().GameSettings->GetWordAnimation();
    std::vector<Task<>> flights;
    // Cell i takes the letter at place i of the strip, so the cells must come in the order of the
    // word. Each start is one delay later than the one before: with a delay of 0.1 the fourth
    // letter, i = 3, waits 0.3.
    for (std::size_t i = 0; i < cells.size(); ++i)
        flights.push_back(cells[i]->PlayLetterAnimationAsync(
            times.GetLetterFlyDelay() * static_cast<float>(i), times.GetLetterFlyDuration(), parent,
            strip.PlaceOfLetter(i), strip.SizeOfLetters()));
    return All(std::move(flights));
}

Task<> WordConnectGameBoardAnimations::StartAnimateAwards(std::vector<Ref<WordBoardCell>> cells) {
    co_await Seconds(0.1);
    auto target = _gameScreen->GetTopBar()->GetCurrencyTransform(RewardTypeEnum::Diamond);
    constexpr float duration = 0.6f;
    std::vector<Task<>> flights;
    // Empty references and cells without a coin send nothing, so the whole word can be passed in.
    for (const auto& cell : cells)
        if (cell && cell->HasCoin)
            flights.push_back(cell->AwardGemsAsync(target, 0, duration, boardContainer));
    co_await All(std::move(flights));
}

Task<> WordConnectGameBoardAnimations::StartAnimateExtraWord(Ref<SelectedLetters> selectedLetters) {
    auto button = _gameScreen->GetExtraWordsButton();
    // Without a button the mark is an empty reference. The button's clip follows only after this
    // wait.
    co_await selectedLetters->SetExtraWord(button ? button->GetExtraWordMark() : Ref<Object>(),
                                           boardContainer);
    if (_extraWordButtonAnimation) _extraWordButtonAnimation->Play("ExtraWordFind");
}

} // namespace Quillmere

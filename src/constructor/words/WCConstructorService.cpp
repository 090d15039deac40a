/*
 * Feeds the level constructor: it loads a level by number, searches a new layout for its words and
 * exports the result as JSON. RegenerateCurrentLevel gathers a Request and starts the coroutine
 * Regenerate, which polls a worker thread and shows the board it found. Shipped and generated
 * levels both reach the info and the board through SetupBoard. _generatedJsonLevel links search
 * and export, and ForgetGenerated empties it when another level is set up. Initialize has to come
 * before the other calls.
 */
#include "constructor/words/WCConstructorService.h"

#include "constructor/ConstructorLevelBuilderUtilities.h"
#include "constructor/WorkerThread.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "engine/async/Background.h"
#include "engine/async/Scheduler.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"
#include "engine/platform/UserFiles.h"
#include "level/MainConfig.h"

#include <fmt/format.h>

#include <filesystem>
#include <stdexcept>

namespace Quillmere {

static constexpr const char* ExportFolder = "AssetFiles/WordConnectLevels/LevelsFromConstructor";

// The words of a new layout, each with whether it awards coins.
struct WCConstructorService::Request {
    std::u16string bonusWord;
    std::vector<std::u16string> words;
    std::vector<bool> rewards;
    // Height divided by width; 0 stands for no preference.
    float ratio = 0;
    std::string letters;
    int levelNumber = 0;
};

void WCConstructorService::Initialize(Ref<WCConstructorInfo> constructorInfo,
                                      Ref<WordsBoardConstructor> boardConstructor) {
    _constructorInfo = std::move(constructorInfo);
    _boardConstructor = std::move(boardConstructor);
    _mainConfig = RepositoryBase::ConfigRepository().MainLevels();
    _levelsCount = _mainConfig->GetWordConnectLevelsCount(_constructorInfo->ActiveLanguage());
    _constructorInfo->LanguageTypeChanged.Add(this, &WCConstructorService::OnLanguageChanged);
    _constructorInfo->ShownBoardStatusChanged.Add(this, &WCConstructorService::OnShownBoardStatusChanged);
}

void WCConstructorService::Unsubscribe() {
    // Before Initialize there is no info and nothing was subscribed.
    if (!_constructorInfo) return;
    _constructorInfo->LanguageTypeChanged.Remove(this, &WCConstructorService::OnLanguageChanged);
    _constructorInfo->ShownBoardStatusChanged.Remove(this, &WCConstructorService::OnShownBoardStatusChanged);
}

void WCConstructorService::SetupLevel(int levelNumber) {
    if (levelNumber < 1 || levelNumber > _levelsCount) return;
    // Remembered so that a change of language can open the same number again.
    _cachedLevel = levelNumber;
    ForgetGenerated();
    SetupBoard(LoadLevel(levelNumber));
    // Kept apart from the active level, as neither the other overload nor Regenerate replaces it;
    // the shipped version stays at hand after a new layout.
    _loadedLevel = _constructorInfo->ActiveLevel();
}

void WCConstructorService::SetupLevel(const Shared<ActiveLevel>& activeLevel) {
    ForgetGenerated();
    SetupBoard(activeLevel->levelData);
}

void WCConstructorService::ForgetGenerated() {
    // Dropping the search first keeps a late result from replacing the level that is about to be
    // shown.
    _search.Drop();
    _generatedJsonLevel.clear();
}

Shared<LevelData> WCConstructorService::LoadLevel(int levelNumber) const {
    // Level numbers start at 1 and the files at 0, so level 1 asks for index 0.
    auto level = _mainConfig->GetWordConnectLevelFile(_constructorInfo->ActiveLanguage(), levelNumber - 1);
    if (!level) throw std::runtime_error(fmt::format("Level {} has no file", levelNumber));
    // SetActiveLevel reads this number, and the export builds its file name from it.
    level->GameLevelNumber = levelNumber;
    return level;
}

void WCConstructorService::SetupBoard(const Shared<LevelData>& level) {
    auto active = MakeShared<ActiveLevel>();
    active->levelData = level;
    active->selectedColor = _mainConfig->_wordConnectColor;
    _constructorInfo->SetActiveLevel(active);
    _boardConstructor->Setup(active);
    // Setup has rebuilt the cells, so the chosen visibility has to be applied to them again.
    SetupBoardWords(_constructorInfo->ShownBoardStatus());
}

void WCConstructorService::SetupBoardWords(bool status) {
    if (status)
        _boardConstructor->ShowAllWords();
    else
        _boardConstructor->HideAllWords();
}

void WCConstructorService::OnLanguageChanged(LanguageTypeEnum newLanguage) {
    _levelsCount = _mainConfig->GetWordConnectLevelsCount(newLanguage);
    // SetupLevel returns early when the new language has too few levels for the cached number; the
    // search and JSON of the old language must go even then.
    ForgetGenerated();
    SetupLevel(_cachedLevel);
}

void WCConstructorService::RegenerateCurrentLevel(const std::vector<Ref<WordStatus>>& words,
                                                  int preferredBoardHeightRatio,
                                                  int preferredBoardWidthRatio) {
    // Number 0 means that no level has been set yet, so there are no letters to read below.
    if (_constructorInfo->LevelNumber() == 0) return;
    Request request;
    for (const auto& word : words) {
        std::u16string letters = Letters::ToUtf16(word->Word());
        if (!word->Bonus()) {
            // Words and rewards grow together, so one index fits both lists; the bonus word goes
            // into neither.
            request.words.push_back(std::move(letters));
            request.rewards.push_back(word->Reward());
        } else if (request.bonusWord.empty())
            request.bonusWord = std::move(letters);
        else
            throw std::logic_error("Bonus word already setted");
    }
    // One side left at 0 drops the preference altogether. Height 3 and width 4 give 0.75; without
    // the casts the integers would divide to 0.
    if (preferredBoardHeightRatio != 0 && preferredBoardWidthRatio != 0)
        request.ratio =
            static_cast<float>(preferredBoardHeightRatio) / static_cast<float>(preferredBoardWidthRatio);
    request.letters = _constructorInfo->ActiveLevel()->levelData->Letters();
    request.levelNumber = _constructorInfo->LevelNumber();
    // The old search ends only here, so a second bonus word, which throws above, leaves it
    // running.
    _search.Drop();
    _search = Regenerate(std::move(request));
}

// The request is taken by value, since the coroutine goes on after its caller's variables are
// gone.
Task<> WCConstructorService::Regenerate(Request request) {
    GridBoardWorker worker;
    worker.BonusWord = request.bonusWord;
    worker.Words = request.words;
    worker.PreferredRatio = request.ratio;
    // Declared after the worker it uses, the thread is destroyed before it, also when the search
    // is dropped halfway.
    WorkerThread thread(worker);
    while (!worker.Stopping()) co_await NextFrame();
    // Without a layout the shown board stays, but the JSON of an earlier search is cleared, so it
    // can't be exported as the result of this one.
    if (!worker.BestBoard) {
        _generatedJsonLevel.clear();
        Log::Info("The words find no places together");
        co_return;
    }
    _generatedJsonLevel = ConstructorLevelBuilderUtilities::CreateLevelFileJson(
        request.letters, BoardType::Grid, &*worker.BestBoard, request.words, request.rewards);
    auto level = MakeShared<LevelData>(_generatedJsonLevel, LanguageTag(_constructorInfo->ActiveLanguage()));
    // The new data gets the number of the level it was made from, so the export keeps that level's
    // file name.
    level->GameLevelNumber = request.levelNumber;
    // SetupLevel would not do here: it calls ForgetGenerated, which drops this very search and
    // clears the JSON just made.
    SetupBoard(level);
}

Task<> WCConstructorService::ExportLevelAsync() {
    // Empty for a shipped level and after a search that found nothing; no folder is made then.
    if (_generatedJsonLevel.empty()) {
        Log::Info("Export failed");
        co_return;
    }
    // Each language has a level of that number.
    std::string folder = fmt::format("{}/{}", ExportFolder, NameOf(_constructorInfo->ActiveLanguage()));
    std::filesystem::create_directories(UserFiles::PathOf(folder));
    UserFiles::ReplaceSoon(
        fmt::format("{}/{}.json", folder, GetLevelFileName(_constructorInfo->LevelNumber())),
        _generatedJsonLevel);
    co_await NextFrame(); // it is written when this one ends
    co_await Background::Do(Lane::Files, [] { return true; });
}

std::string WCConstructorService::GetLevelFileName(int levelNumber) {
    // Zeros pad the number to six digits: 7 becomes Level_000007.
    return fmt::format("Level_{:06}", levelNumber);
}

} // namespace Quillmere

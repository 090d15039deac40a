#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/RepositoryBase.h"
#include "daily/DailyLevelsConfig.h"
#include "daily/GameBoardLogic.h"
#include "daily/GameLevelConfig.h"
#include "daily/SelectableWordSearch.h"
#include "engine/data/Letters.h"
#include "level/ExtraWordSet.h"
#include "level/MainConfig.h"

#include <set>

using namespace Quillmere;

namespace {

// A run of letters that ends in another word would count as that one.
bool Hides(const std::string& word, const std::string& other) {
    auto letters = Letters::ToUtf16(word), in = Letters::ToUtf16(other);
    std::u16string back(letters.rbegin(), letters.rend());
    return in.starts_with(letters) || in.ends_with(letters) || in.starts_with(back) || in.ends_with(back);
}

void CheckBoard(const GameBoardSettings::GameBoardEnglish& board, const ExtraWordSet& known,
                const std::string& language) {
    const auto& words = board.CurrentWords;
    EXPECT_FALSE(board.CurrentHint.empty());
    EXPECT_TRUE(words.size() >= 4 && words.size() <= 7);
    for (const auto& word : words) {
        EXPECT_TRUE(known.Contains(Letters::Lower(word, language))) << word;
        for (const auto& other : words) EXPECT_TRUE(&word == &other || !Hides(word, other)) << word << other;
    }
    if (!board.SaveBoardData) return;
    EXPECT_FALSE(GameBoardLogic::IsNullBoardData(board.SaveBoardData, words));
    EXPECT_EQ(SelectableWordSearch(*board.SaveBoardData, words).Run().size(), words.size());
}

} // namespace

TEST(DailyLevels, HoldKnownWordsInEachLanguage) {
    PlayerFolder folder;
    GameRun game(folder);
    auto& configs = RepositoryBase::ConfigRepository();
    for (int i = 0; i < 7; ++i) {
        auto language = static_cast<LanguageTypeEnum>(i);
        auto known = configs.MainLevels()->GetExtraWordsCollection(language);
        int day = 0;
        auto levels = configs.DailyLevels()->GetGameLevels(language, day);
        EXPECT_GE(levels.size(), 31u);
        std::set<std::string> hints;
        for (const auto& level : levels) {
            const auto& info = *level->gameLevelInfo;
            SCOPED_TRACE(NameOf(language) + " " + std::to_string(info.GameLevelId));
            const auto& board = *info.GetCurrentGameBoard(0)->EnglishGameBoard;
            CheckBoard(board, *known, LanguageTag(language));
            EXPECT_TRUE(hints.insert(board.CurrentHint).second);
        }
    }
}

TEST(DailyLevels, BringLimitsForTheirBoard) {
    PlayerFolder folder;
    GameRun game(folder);
    GameBoardSettings::GameBoardEnglish board;
    EXPECT_EQ(board.GetBoardData()->rows, 0);
    EXPECT_FALSE(board.GetBoardData()->boardSaveSettings);
    board.SaveBoardData = MakeShared<BoardData>();
    RepositoryBase::ConfigRepository().MainLevels()->DefaultBoardSettings->DefaultMaxVerticalWordsCount = 5;
    EXPECT_EQ(board.GetBoardData()->boardSaveSettings->MaxVerticalWordsCount, 5);
    board.SaveBoardData->boardSaveSettings = MakeShared<BoardData::BoardSaveSettings>();
    board.SaveBoardData->boardSaveSettings->IsSetBoardSettings = true;
    EXPECT_TRUE(board.GetBoardData()->boardSaveSettings->IsSetBoardSettings);
    EXPECT_EQ(board.GetBoardData()->boardSaveSettings->MaxVerticalWordsCount, 2);

    GameLevelInformation level(7);
    EXPECT_FALSE(level.GetCurrentGameBoard(0));
    level.Clear(8);
    for (int index : {-1, 0, 5}) EXPECT_EQ(level.GetCurrentGameBoard(index), level.GameBoardSettings[0]);
}

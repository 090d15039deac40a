#pragma once

#include "core/Quillmere.h"

namespace Quillmere {

struct BoardData;

// What is authored for one board of a daily puzzle.
struct GameBoardSettings : Record {
    struct GameBoardLocalization : Record {
        struct HideSymbolsInWord {
            struct HideSymbol {
                bool IsHideSymbol = false;
                std::string Symbol;
                HideSymbol() = default;
                HideSymbol(bool isHideSymbol, std::string symbol)
                    : IsHideSymbol(isHideSymbol), Symbol(std::move(symbol)) {}
                static void Describe(TypeBuilder& type);
            };
            std::string word;
            std::vector<HideSymbol> HideSymbolList; // letter by letter
            static void Describe(TypeBuilder& type);
        };
        std::string CurrentHint; // the theme of the words
        std::vector<std::string> CurrentWords;
        std::vector<HideSymbolsInWord> HideSymbolsInWordsList;
        bool IsNeedHideSymbolEditor = false;
        Shared<BoardData> SaveBoardData; // letters already laid out, if any

        static void Describe(TypeBuilder& type);
        // A copy to play on, with limits of its own. It shares the cell records, so these never change.
        Shared<BoardData> GetBoardData() const;
    };
    struct GameBoardEnglish : GameBoardLocalization {
        static void Describe(TypeBuilder& type) { type.Base<GameBoardLocalization>(); }
    };
    Shared<GameBoardEnglish> EnglishGameBoard = MakeShared<GameBoardEnglish>();

    static void Describe(TypeBuilder& type) { FIELDS(type, GameBoardSettings, EnglishGameBoard); }
};

} // namespace Quillmere

#include "daily/SelectableWordSearch.h"

#include "engine/data/Letters.h"

#include <gtest/gtest.h>

using namespace Quillmere;

// Rows from the top, as one sees them; a dot is an empty cell.
static std::vector<std::string> Find(const std::vector<std::string>& rows,
                                     const std::vector<std::string>& words) {
    BoardData data;
    data.rows = static_cast<int>(rows.size());
    for (auto row = rows.rbegin(); row != rows.rend(); ++row) {
        auto letters = Letters::ToUtf16(*row);
        std::ranges::replace(letters, u'.', u'\0');
        data.cols = static_cast<int>(letters.size());
        data.board.push_back({{letters.begin(), letters.end()}, {}});
    }
    std::vector<std::string> found;
    for (const auto& word : SelectableWordSearch(data, words).Run()) found.push_back(word->ToString());
    return found;
}

TEST(SelectableWordSearch, FindsStraightRunsBothWays) {
    using List = std::vector<std::string>;
    EXPECT_EQ(Find({"CAT"}, {"CAT"}), List{"CAT row:0 col0 isVert:false isRev:false"});
    EXPECT_EQ(Find({"TAC"}, {"CAT"}), List{"CAT row:0 col0 isVert:false isRev:true"});
    EXPECT_EQ(Find({"B.", "U.", "Sİ"}, {"SUB"}), List{"SUB row:0 col0 isVert:true isRev:false"});
    EXPECT_EQ(Find({"..К", "..О", "МОТ"}, {"КОТ", "МОТ"}),
              (List{"МОТ row:0 col0 isVert:false isRev:false", "КОТ row:0 col2 isVert:true isRev:true"}));
    EXPECT_EQ(Find({"C.T", "OAX"}, {"CAT", "COT"}), List{}); // neither around corners nor over gaps
    // The shortest of those that begin in a cell hides the others.
    EXPECT_EQ(Find({"PEARL"}, {"PEARL", "PEA"}), List{"PEA row:0 col0 isVert:false isRev:false"});
}

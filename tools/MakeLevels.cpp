// Lays out chosen words as level files, NAME_000001.json and so on:  MakeLevels LIST FOLDER NAME
// The same list gives the same levels. One that does not fit is named, and fails the whole list.

#include "constructor/ConstructorLevelBuilderUtilities.h"
#include "constructor/WorkerThread.h"
#include "engine/data/Letters.h"

#include <fmt/format.h>

#include <algorithm>
#include <chrono>
#include <filesystem>
#include <fstream>
#include <future>
#include <sstream>
#include <stdexcept>

using namespace Quillmere;
using Words = std::vector<std::u16string>;

struct Plan {
    std::string letters;
    Words words;
    std::vector<bool> starred;
};

static Plan Read(const std::string& line) {
    Plan plan;
    std::istringstream list(line);
    std::getline(list, plan.letters, ':');
    for (std::string word; list >> word;) {
        plan.starred.push_back(word.ends_with('*'));
        if (plan.starred.back()) word.pop_back();
        plan.words.push_back(Engine::Letters::ToUtf16(word));
    }
    return plan;
}

// What the game would refuse; empty when all is well.
static std::string FindFault(const Plan& plan) {
    if (plan.words.empty()) return "no words after a colon";
    std::u16string wheel = Engine::Letters::ToUtf16(plan.letters);
    std::ranges::sort(wheel);
    for (const auto& word : plan.words) {
        std::u16string letters = word;
        std::ranges::sort(letters);
        if (!std::ranges::includes(wheel, letters))
            return "the wheel has no " + Engine::Letters::ToUtf8(word);
        if (std::ranges::count(plan.words, word) > 1) return "twice " + Engine::Letters::ToUtf8(word);
    }
    return "";
}

using Board = GridBoardWorker::Board;

constexpr float roomRatio = 0.88f; // rows to columns of the room for the board

class RepeatableSearch : public GridBoardWorker {
public:
    RepeatableSearch(const ::Words& words, unsigned seed) : _seed(seed) {
        Words = words;
        PreferredRatio = roomRatio;
        MaxBoards = 300;
    }

private:
    void Begin() override { random.seed(_seed); }

    unsigned _seed;
};

// None when nothing fits, or when the search is endless.
static std::optional<Board> Search(const Words& words, unsigned seed) {
    RepeatableSearch worker(words, seed);
    std::promise<void> over;
    worker.OnStopped = [&] { over.set_value(); };
    WorkerThread thread(worker);
    if (over.get_future().wait_for(std::chrono::seconds(30)) == std::future_status::timeout) return {};
    return std::move(worker.BestBoard);
}

// One search sees only layouts that begin alike, so many are made; the largest tiles win.
static std::optional<Board> FindBoard(const Words& words) {
    auto size = [](const Board& board) {
        return std::max(static_cast<float>(board.numRows), static_cast<float>(board.numCols) * roomRatio);
    };
    std::optional<Board> best;
    for (unsigned seed = 1; seed <= 12; ++seed) {
        auto board = Search(words, seed);
        if (!board) return {}; // another seed would do no better
        if (!best || size(*board) < size(*best)) best = std::move(board);
    }
    return best;
}

static bool Make(const Plan& plan, const std::filesystem::path& file) {
    if (std::string fault = FindFault(plan); !fault.empty()) {
        fmt::print(stderr, "{}: {}\n", plan.letters, fault);
        return false;
    }
    auto board = FindBoard(plan.words);
    if (!board) {
        fmt::print(stderr, "{}: its words do not fit together\n", plan.letters);
        return false;
    }
    std::ofstream level(file);
    level << ConstructorLevelBuilderUtilities::CreateLevelFileJson(plan.letters, BoardType::Grid, &*board,
                                                                   plan.words, plan.starred);
    if (!level.flush()) throw std::runtime_error("cannot write " + file.string());
    return true;
}

int main(int argc, char** argv) try {
    if (argc != 4) {
        fmt::print(stderr, "MakeLevels LIST FOLDER NAME\n");
        return 2;
    }
    std::ifstream list(argv[1]);
    if (list.peek() == EOF) throw std::runtime_error(std::string("nothing to read in ") + argv[1]);
    std::filesystem::create_directories(argv[2]);
    int number = 0, failed = 0;
    for (std::string line; std::getline(list, line);) {
        if (line.empty() || line[0] == '#') continue;
        std::string name = fmt::format("{}_{:06}.json", argv[3], ++number);
        failed += !Make(Read(line), std::filesystem::path(argv[2]) / name);
    }
    return failed ? 1 : 0;
} catch (const std::exception& error) {
    fmt::print(stderr, "{}\n", error.what());
    return 2;
}

/*
 * Reads level text into a LevelFile and writes new levels to disk. Loading parses the JSON, lets
 * ReadLevel fill the fields and then checks that there are letters and words. Exporting gets the
 * text and id from ConstructorLevelBuilderUtilities, settles on a name and writes the file. Bad
 * input to loading ends in false and a logged line, whereas a failed write throws.
 */
#include "constructor/ConstructorLevelFiles.h"

#include "engine/data/JsonReader.h"
#include "engine/data/Letters.h"
#include "engine/data/Log.h"

#include <fmt/format.h>
#include <nlohmann/json.hpp>

#include <filesystem>
#include <fstream>

namespace Quillmere {

// A missing key or a value of the wrong type throws from here, and LoadLevelFile catches it.
static void ReadLevel(const Engine::Json& json, ConstructorLevelFiles::LevelFile& level) {
    level.boardType = json.at("type").get<int>() == 0 ? BoardType::Grid : BoardType::List;
    level.letters = json.at("letters").get<std::string>();
    // The places of the words are read only with a board, since a level written without one has no
    // such keys.
    bool hasBoard = level.boardType == BoardType::Grid && json.contains("rowCount");
    if (hasBoard) level.board = {json.at("rowCount").get<int>(), json.at("colCount").get<int>(), {}};
    for (const auto& one : json.at("words")) {
        auto word = Engine::Letters::ToUtf16(one.at("word").get<std::string>());
        level.wordsInLevel.push_back(word);
        level.wordIsStarred.push_back(one.at("awardCoins").get<bool>());
        if (hasBoard)
            level.board->boardWords.push_back({word, one.at("vertical").get<bool>(),
                                               one.at("rowIndex").get<int>(), one.at("colIndex").get<int>()});
    }
}

bool ConstructorLevelFiles::LoadLevelFile(const std::string& contents, LevelFile& level) {
    // Nothing of an earlier level remains, but after a false the level may be partly filled.
    level = {};
    // With exceptions turned off, broken text comes back as a discarded value.
    auto json = Engine::Json::parse(contents, nullptr, false);
    if (json.is_discarded()) {
        Engine::Log::Error("Could not load level file, invalid json.");
        return false;
    }
    try {
        ReadLevel(json, level);
    } catch (const std::exception& error) {
        Engine::Log::Error("Could not load level file, exception: {}", error.what());
        return false;
    }
    if (!level.letters.empty() && !level.wordsInLevel.empty()) return true;
    Engine::Log::Error("Could not load level file, incorrect number of letters and/or words.");
    return false;
}

std::string ConstructorLevelFiles::GetUniqueBatchFileName(const std::string& folderPath,
                                                          const std::string& namePrefix, int startNumber) {
    // The start number itself is tried first; if 7 and 8 are taken, the path ends in 9.
    for (int number = startNumber;; ++number) {
        std::string path = fmt::format("{}/{}{}.json", folderPath, namePrefix, number);
        if (!std::filesystem::exists(path)) return path;
    }
}

bool ConstructorLevelFiles::ExportLevelFile(const std::string& letters, BoardType boardType,
                                            const Board* board,
                                            const std::vector<std::u16string>& choosenWords,
                                            const std::vector<bool>& starredChoosenWords,
                                            const ExportTarget& target) {
    std::string id, level = ConstructorLevelBuilderUtilities::CreateLevelFileJson(
                        letters, boardType, board, choosenWords, starredChoosenWords, &id);
    std::string name = target.filename;
    // In batch mode the number follows the name directly: level_ and 7 give level_7.json.
    if (target.batchMode)
        name += std::to_string(target.currentBatchFileNumber);
    else if (name.empty())
        name = id;
    std::filesystem::create_directories(target.folderPath);
    std::string path = fmt::format("{}/{}.json", target.folderPath, name);
    if (std::filesystem::exists(path) && !target.overwrite) {
        if (!target.batchMode) return false;
        // A batch never stops at a taken name but moves on to the next free number. The target is
        // const, so the caller is not told which one was used.
        path = GetUniqueBatchFileName(target.folderPath, target.filename, target.currentBatchFileNumber);
    }
    std::ofstream file(path, std::ios::binary);
    file << level;
    // Closing flushes what is still buffered, so the check after it also catches a write that
    // fails only then.
    file.close();
    if (!file) throw std::runtime_error("Cannot write " + path);
    return true;
}

} // namespace Quillmere

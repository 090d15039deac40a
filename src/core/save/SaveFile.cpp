/*
 * Reads a save through a parser that the caller supplies, and repairs the result before anyone
 * sees it. An empty result lets a new game begin, so it is given only when no file exists or the
 * damaged one has been set aside.
 */
#include "core/save/SaveFile.h"

#include "core/data/Data.h"
#include "core/save/MendRecord.h"
#include "engine/data/DataError.h"
#include "engine/data/Log.h"
#include "engine/platform/UserFiles.h"
#include "engine/program/Program.h"

namespace Quillmere {

namespace {

// A new game in place of one that the system does not hand out now would cost the player his own.
[[noreturn]] void EndProgram(const std::string& why) {
    QuitProgram(why);
    // Should QuitProgram return, the throw still keeps the promise of noreturn. Called from a
    // catch block, it leaves ReadSave and is not caught there again.
    throw DataError(why);
}

} // namespace

Shared<Data> ReadSave(const std::string& name,
                      const std::function<void(const std::string& content, SaveData& save)>& read) {
    std::optional<std::string> content;
    try {
        content = UserFiles::ReadOrThrow(name);
    } catch (const DataError& error) {
        EndProgram(std::string("Your game is there, but cannot be opened now. ") + error.what());
    }
    if (!content) return {};
    auto save = MakeShared<SaveData>();
    try {
        read(*content, *save);
        // Content that parses but holds no game takes the same way as damaged content.
        if (!save->data) throw DataError("it is empty");
        MendRecord(TypeOf<SaveData>(), *save);
        return save->data;
    } catch (const DataError& error) {
        std::string kept = UserFiles::SetAside(name);
        if (kept.empty())
            EndProgram(std::string("Your game is damaged, and cannot be set aside. ") + error.what());
        Log::Error("{} cannot be read ({}); it is kept as {}, and the game begins anew", name, error.what(),
                   kept);
    }
    return {};
}

} // namespace Quillmere

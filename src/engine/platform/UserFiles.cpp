/*
 * Keeps the player's files whole on disk: new content goes to a sibling file, is flushed, and is
 * then renamed over the old one. What ReplaceSoon is given gathers in a map by path until the
 * Destruction phase of the frame hands it over as one batch to the Files lane, while Replace
 * writes before it returns. Exists, Replace and Delete settle that lane first, and reading goes
 * through Exists, so they meet what was saved last. A late write that fails comes back as a
 * trouble, which can be taken once.
 */
#include "engine/platform/UserFiles.h"

#include "engine/async/Background.h"
#include "engine/async/FrameLoop.h"
#include "engine/async/Guard.h"
#include "engine/base/App.h"
#include "engine/data/DataError.h"
#include "engine/data/Log.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <cstring>
#include <filesystem>
#include <fstream>
#include <set>

namespace fs = std::filesystem;

namespace Engine {

namespace {

// A write may take only a part: of 10 bytes with 4 written, the next round offers the other 6. An
// interrupted call is tried again; a result of zero counts as failure, or the loop might never
// end.
void WriteWhole(int file, std::string_view content) {
    while (!content.empty()) {
        auto written = ::write(file, content.data(), content.size());
        if (written < 0 && errno == EINTR) continue;
        if (written <= 0) throw DataError(std::strerror(errno));
        content.remove_prefix(static_cast<std::size_t>(written));
    }
    // Without this the rename could reach the disk before the content, and a power cut would leave
    // a broken file under the good name.
    if (::fsync(file)) throw DataError(std::strerror(errno));
}

std::string FreshOf(const std::string& path) { return path + ".new"; }

void WriteFresh(const std::string& path, std::string_view content) {
    std::string fresh = FreshOf(path);
    // Truncating matters when an earlier run ended before its rename and left such a file behind.
    int file = ::open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0600);
    if (file < 0) throw DataError(fresh + ": " + std::strerror(errno));
    try {
        WriteWhole(file, content);
    } catch (const DataError& error) {
        ::close(file);
        ::unlink(fresh.c_str());
        throw DataError(path + ": " + error.what());
    }
    ::close(file);
}

// A rename is an entry in the folder, so it lasts through a power cut only once the folder is
// flushed too. Failure is passed over: the files themselves are already in place.
void Flush(const fs::path& folder) {
    int file = ::open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
    if (file < 0) return;
    ::fsync(file);
    ::close(file);
}

// Written beside the old files, flushed, then put in their places: at any instant each is whole, and between
// the first and the last of them lies no wait for the disk.
void ReplaceAll(const std::map<std::string, std::string>& files) {
    std::set<fs::path> folders;
    // All contents are on the disk before the first rename, so a full disk ends the batch while
    // every old file still stands.
    for (const auto& [path, content] : files) WriteFresh(path, content);
    for (const auto& [path, content] : files) {
        if (::rename(FreshOf(path).c_str(), path.c_str()))
            throw DataError(path + ": " + std::strerror(errno));
        folders.insert(fs::path(path).parent_path());
    }
    for (const auto& folder : folders) Flush(folder);
}

} // namespace

std::string UserFiles::UsualFolder(std::string_view program) {
    // An empty variable counts as unset. With HOME as /home/me and the program named game this
    // gives /home/me/.local/share/game.
    const char* data = std::getenv("XDG_DATA_HOME");
    if (data && *data) return fmt::format("{}/{}", data, program);
    const char* home = std::getenv("HOME");
    return fmt::format("{}/.local/share/{}", home ? home : ".", program);
}

void UserFiles::SetFolder(std::string folder) { Part<UserFiles>()._folder = std::move(folder); }

// Makes the folder on each call. An error in that is not told here; it shows when a file in the
// folder is opened.
std::string UserFiles::Folder() {
    auto& folder = Part<UserFiles>()._folder;
    if (folder.empty()) throw DataError("The player's folder is not set");
    std::error_code error;
    fs::create_directories(folder, error);
    return folder;
}

std::string UserFiles::PathOf(std::string_view name) { return Folder() + "/" + std::string(name); }

void UserFiles::Claim() {
    int file = ::open(PathOf("in-use").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
    if (file < 0) return Part<UserFiles>().NoteTrouble(Folder() + ": " + std::strerror(errno));
    // Only a lock held elsewhere counts as taken. Where locking fails for another reason, the game
    // goes on.
    bool isTaken = ::flock(file, LOCK_EX | LOCK_NB) && errno == EWOULDBLOCK;
    if (isTaken) ::close(file);
    if (isTaken) throw DataError("The game is already open: another one uses " + Folder());
    Part<UserFiles>()._claim = file; // the system lets go of it, however the program ends
}

UserFiles::UserFiles() {
    Part<FrameLoop>().Add(Phase::Destruction, [this] { WriteDue(); }); // after all that may save
}

// Writes what no frame end has handed over yet. The lock goes last, so that no other game can
// enter the folder during that write.
UserFiles::~UserFiles() {
    Guarded("last files", [this] { ReplaceAll(_due); });
    if (_claim >= 0) ::close(_claim);
}

void UserFiles::WriteDue() {
    if (_due.empty()) return;
    // Shared by both functions: the worker's leaves the reason here, and the one that follows it
    // reads it.
    auto failure = std::make_shared<std::string>();
    Background::Run(
        Lane::Files,
        [failure, files = std::exchange(_due, {})] {
            try {
                ReplaceAll(files);
            } catch (const DataError& error) {
                *failure = error.what();
            }
        },
        [this, failure] {
            if (!failure->empty()) NoteTrouble(*failure);
        });
}

void UserFiles::NoteTrouble(const std::string& reason) {
    Log::Error("Nothing can be kept. {}", reason);
    _trouble = reason;
}

std::string UserFiles::TakeTrouble() {
    auto& self = Part<UserFiles>();
    // The flag is set only when there is a trouble, so asking too early does not use up the one
    // telling.
    if (self._trouble.empty() || std::exchange(self._isTroubleTold, true)) return {};
    return self._trouble;
}

void UserFiles::Settle() {
    Part<UserFiles>().WriteDue();
    Background::WaitUntilIdle(Lane::Files);
}

bool UserFiles::Exists(std::string_view name) {
    Settle();
    std::error_code error;
    return fs::exists(PathOf(name), error);
}

std::optional<std::string> UserFiles::ReadOrThrow(std::string_view name, std::size_t largest) {
    if (!Exists(name)) return {};
    std::string path = PathOf(name);
    std::error_code error;
    auto size = fs::file_size(path, error);
    // Tested before the memory is taken. A folder of that name, or a file above the limit (64 MiB
    // unless the caller gives another), is moved away rather than read.
    if (!fs::is_regular_file(path, error) || size > largest) {
        Log::Error("{} is no file of the game and is kept as {}", path, SetAside(name));
        return {};
    }
    std::string content(size, '\0');
    std::ifstream file(path, std::ios::binary);
    if (!file.read(content.data(), static_cast<std::streamsize>(size)))
        throw DataError(path + ": " + std::strerror(errno));
    return content;
}

std::optional<std::string> UserFiles::Read(std::string_view name, std::size_t largest) {
    try {
        return ReadOrThrow(name, largest);
    } catch (const DataError& error) {
        Log::Error("{}; it is kept as {}", error.what(), SetAside(name));
        return {};
    }
}

void UserFiles::Replace(std::string_view name, std::string_view content) {
    Settle(); // an older content must not come after this one
    ReplaceAll({{PathOf(name), std::string(content)}});
}

void UserFiles::ReplaceSoon(std::string name, std::string content) {
    // Two saves of one path within a frame leave only the later content, which is written once.
    Part<UserFiles>()._due[PathOf(name)] = std::move(content);
}

void UserFiles::Delete(std::string_view name) {
    // Otherwise a write still waiting would bring the file back after its removal.
    Settle();
    std::error_code error;
    fs::remove(PathOf(name), error);
}

std::string UserFiles::SetAside(std::string_view name) {
    for (int number = 1;; ++number) {
        std::string aside = std::string(name) + ".damaged-" + std::to_string(number);
        // Takes the first free number: when save.damaged-1 exists, the file becomes
        // save.damaged-2, and no earlier one is lost.
        if (Exists(aside)) continue;
        std::error_code error;
        fs::rename(PathOf(name), PathOf(aside), error);
        if (!error) return aside;
        Log::Error("{} cannot be set aside: {}", name, error.message());
        return {};
    }
}

} // namespace Engine

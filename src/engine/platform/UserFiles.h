#pragma once

#include <map>
#include <optional>
#include <string>
#include <string_view>

namespace Engine {

// The player's own files, in one folder. A file is replaced as a whole or not at all.
class UserFiles {
public:
    UserFiles();
    ~UserFiles();

    static std::string UsualFolder(std::string_view program); // where this system keeps such data
    static void SetFolder(std::string folder);
    static std::string Folder(); // made when it is missing
    static std::string PathOf(std::string_view name);
    // Keeps other programs out of the folder until this one ends. Throws DataError when one is there. A
    // folder in which nothing can be written is a trouble.
    static void Claim();

    static bool Exists(std::string_view name);
    // Nothing when there is none. What cannot be read is set aside, so that no later write replaces it.
    static std::optional<std::string> Read(std::string_view name, std::size_t largest = LargestFile);
    // The same for what must not be given up because the system does not hand it out now: that throws
    // DataError.
    static std::optional<std::string> ReadOrThrow(std::string_view name, std::size_t largest = LargestFile);
    static void Replace(std::string_view name, std::string_view content); // throws DataError
    // When the frame ends, and without holding up the next one: what belongs together is written together.
    // When that fails the old files stay, and it is a trouble.
    static void ReplaceSoon(std::string name, std::string content);
    static void Delete(std::string_view name);
    // Keeps what cannot be read under another name, which it returns; empty when that failed.
    static std::string SetAside(std::string_view name);
    // Why nothing can be kept, for whoever tells the player: once in a run, else empty.
    static std::string TakeTrouble();

private:
    static constexpr std::size_t LargestFile = 64 << 20;

    void WriteDue();
    void NoteTrouble(const std::string& reason);
    static void Settle(); // what was written last counts

    std::string _folder;
    std::map<std::string, std::string> _due; // contents by path
    int _claim = -1;                         // the locked file
    std::string _trouble;
    bool _isTroubleTold = false;
};

} // namespace Engine

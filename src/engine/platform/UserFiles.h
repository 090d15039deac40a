#pragma once

#include <optional>
#include <string>
#include <string_view>

namespace Engine {

// The player's own files, in one folder. A file is replaced as a whole or not at all.
class UserFiles {
public:
    static std::string UsualFolder(std::string_view program); // where this system keeps such data
    static void SetFolder(std::string folder);
    static std::string Folder(); // made when it is missing
    static std::string PathOf(std::string_view name);

    static bool Exists(std::string_view name);
    // Nothing when there is none. What cannot be read is set aside, so that no later write replaces it.
    static std::optional<std::string> Read(std::string_view name, std::size_t largest = 64 << 20);
    static void Replace(std::string_view name, std::string_view content); // throws DataError
    // The same without holding up the frame; of several in a row the last one counts.
    static void ReplaceSoon(std::string name, std::string content);
    static void Delete(std::string_view name);
    // Keeps what cannot be read under another name, which it returns.
    static std::string SetAside(std::string_view name);

private:
    std::string _folder;
};

} // namespace Engine

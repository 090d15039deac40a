#pragma once

#include <initializer_list>
#include <map>
#include <string>
#include <string_view>
#include <vector>

namespace Engine {

// Shipped content and downloaded bundles, read only: folders and zip files laid over each other.
// Letter case does not count in paths.
class Files {
public:
    static constexpr std::size_t LargestFile = 256 << 20;

    Files();
    ~Files();

    // Later ones hide files of the same path in earlier ones. False, with a line logged, when it is none.
    static bool Mount(const std::string& folderOrZip);
    // Behind all that is there, and only with what lies in these folders.
    static bool MountBehind(const std::string& folderOrZip, const std::vector<std::string>& folders);
    static void Unmount(const std::string& folderOrZip);

    // The file that a resource path names with one of the endings; empty when there is none.
    static std::string Find(std::string_view path, std::initializer_list<std::string_view> endings = {""});
    // Whole, or its beginning. Throws DataError.
    static std::string Read(std::string_view file, std::size_t most = LargestFile);
    static std::vector<std::string> List(std::string_view folder);
    // What two ways to write one path have in common.
    static std::string KeyOf(std::string_view path);

private:
    void Index(const std::string& folder);
    bool IsAllowed(const std::string& path) const;

    std::map<std::string, std::string, std::less<>> _files;   // lower case to real path
    std::map<std::string, std::vector<std::string>> _allowed; // folders of those mounted behind
};

} // namespace Engine

#pragma once

#include <functional>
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
    // How often content was added: what was missing before may be there now.
    static int Mounts();

    // The file that a resource path names with one of the endings; empty when there is none.
    static std::string Find(std::string_view path, std::initializer_list<std::string_view> endings = {""});
    // Whole, or its beginning. Throws DataError.
    static std::string Read(std::string_view file, std::size_t most = LargestFile);
    // The same when it is called, on any thread.
    static std::function<std::string()> Reader(std::string_view file, std::size_t most = LargestFile);
    static std::vector<std::string> List(std::string_view folder);
    // What two ways to write one path have in common.
    static std::string KeyOf(std::string_view path);

private:
    struct Source {
        std::string folderOrZip;
        std::string root;                                      // where the library shows it
        std::map<std::string, std::string, std::less<>> files; // lower case to real path
    };
    static bool MountAt(int place, const std::string& folderOrZip, const std::vector<std::string>& folders);
    static std::string ReadAt(const std::string& place, const std::string& path, std::size_t most);
    static void Index(Source& source, const std::string& folder, int depth = 0);
    const Source* Having(std::string_view key) const;

    std::vector<Source> _sources; // the last one counts first
    int _mounts = 0;
};

} // namespace Engine

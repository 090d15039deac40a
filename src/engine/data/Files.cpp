#include "engine/data/Files.h"

#include "engine/base/App.h"
#include "engine/data/DataError.h"
#include "engine/data/Log.h"

#include <physfs.h>

#include <algorithm>
#include <memory>

namespace Engine {

namespace {

const char* Reason() { return PHYSFS_getErrorByCode(PHYSFS_getLastErrorCode()); }

} // namespace

Files::Files() {
    if (!PHYSFS_init(nullptr)) throw DataError(std::string("Files cannot be read: ") + Reason());
}

Files::~Files() { PHYSFS_deinit(); }

std::string Files::KeyOf(std::string_view path) {
    std::string lower(path);
    std::ranges::transform(lower, lower.begin(), [](char c) { return c >= 'A' && c <= 'Z' ? c + 32 : c; });
    return lower;
}

bool Files::Mount(const std::string& folderOrZip) {
    auto& files = Part<Files>();
    if (!PHYSFS_mount(folderOrZip.c_str(), nullptr, 0)) {
        Log::Error("Cannot open content {}: {}", folderOrZip, Reason());
        return false;
    }
    files._files.clear();
    files.Index("");
    return true;
}

bool Files::MountBehind(const std::string& folderOrZip, const std::vector<std::string>& folders) {
    auto& files = Part<Files>();
    files._allowed[folderOrZip] = folders;
    if (!PHYSFS_mount(folderOrZip.c_str(), nullptr, 1)) {
        Log::Error("Cannot open content {}: {}", folderOrZip, Reason());
        return false;
    }
    files._files.clear();
    files.Index("");
    return true;
}

void Files::Unmount(const std::string& folderOrZip) {
    PHYSFS_unmount(folderOrZip.c_str());
    auto& files = Part<Files>();
    files._files.clear();
    files.Index("");
}

void Files::Index(const std::string& folder) {
    std::unique_ptr<char*[], void (*)(char**)> names(PHYSFS_enumerateFiles(folder.c_str()),
                                                     [](char** list) { PHYSFS_freeList(list); });
    for (char** name = names.get(); name && *name; ++name) {
        if (!**name) continue; // of "a//b", which leads to "a" again
        std::string path = folder.empty() ? *name : folder + "/" + *name;
        PHYSFS_Stat stat;
        if (!PHYSFS_stat(path.c_str(), &stat)) continue;
        if (stat.filetype == PHYSFS_FILETYPE_DIRECTORY)
            Index(path);
        else if (IsAllowed(path))
            _files[KeyOf(path)] = path;
    }
}

bool Files::IsAllowed(const std::string& path) const {
    auto from = _allowed.find(PHYSFS_getRealDir(path.c_str()));
    return from == _allowed.end() || std::ranges::any_of(from->second, [&](const std::string& folder) {
               return path.starts_with(folder + "/");
           });
}

std::string Files::Find(std::string_view path, std::initializer_list<std::string_view> endings) {
    const auto& files = Part<Files>()._files;
    std::string lower = KeyOf(path);
    for (std::string_view ending : endings) {
        auto found = files.find(lower + std::string(ending));
        if (found != files.end()) return found->second;
    }
    return {};
}

std::string Files::Read(std::string_view file, std::size_t most) {
    std::string path = Find(file);
    if (path.empty()) throw DataError(std::string(file) + ": no such file");
    std::unique_ptr<PHYSFS_File, int (*)(PHYSFS_File*)> open(PHYSFS_openRead(path.c_str()), PHYSFS_close);
    PHYSFS_sint64 length = open ? PHYSFS_fileLength(open.get()) : -1;
    if (length < 0 || static_cast<std::size_t>(length) > LargestFile)
        throw DataError(path + ": " + (open ? "too large" : Reason()));
    std::string content(std::min(static_cast<std::size_t>(length), most), '\0');
    if (PHYSFS_readBytes(open.get(), content.data(), content.size()) !=
        static_cast<PHYSFS_sint64>(content.size()))
        throw DataError(path + ": " + Reason());
    return content;
}

std::vector<std::string> Files::List(std::string_view folder) {
    const auto& files = Part<Files>()._files;
    std::string start = KeyOf(folder) + "/";
    std::vector<std::string> found;
    for (auto file = files.lower_bound(start); file != files.end() && file->first.starts_with(start); ++file)
        found.push_back(file->second);
    return found;
}

} // namespace Engine

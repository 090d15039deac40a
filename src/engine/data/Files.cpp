/*
 * Lays folders and zip files over each other with an index of its own on top of PhysFS. Mounting
 * gives each source a separate root and lists its files under lower-case keys. Lookups go through
 * these indexes from the last source to the first, and only then is the real path opened below
 * that source's root. All static calls share the one instance that Part<Files>() gives, so content
 * that changes after mounting is not noticed by the index.
 */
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
    PHYSFS_permitSymbolicLinks(1); // else it looks at every folder of every path
}

Files::~Files() { PHYSFS_deinit(); }

std::string Files::KeyOf(std::string_view path) {
    std::string lower(path);
    // Only A to Z change; the bytes of other UTF-8 letters stay as they are, whatever the locale.
    std::ranges::transform(lower, lower.begin(), [](char c) { return c >= 'A' && c <= 'Z' ? c + 32 : c; });
    return lower;
}

bool Files::Mount(const std::string& folderOrZip) {
    return MountAt(static_cast<int>(Part<Files>()._sources.size()), folderOrZip, {""});
}

bool Files::MountBehind(const std::string& folderOrZip, const std::vector<std::string>& folders) {
    return MountAt(0, folderOrZip, folders);
}

bool Files::MountAt(int place, const std::string& folderOrZip, const std::vector<std::string>& folders) {
    auto& files = Part<Files>();
    // Content that is already there keeps its place and its list of folders, even if this call
    // names others.
    if (std::ranges::find(files._sources, folderOrZip, &Source::folderOrZip) != files._sources.end())
        return true;
    // The counter also rises when mounting fails and does not fall on Unmount, so a root is not
    // used twice. With a root for each source, its files stay reachable even when another source
    // hides them.
    Source source{folderOrZip, std::to_string(++files._mounts), {}};
    if (!PHYSFS_mount(folderOrZip.c_str(), source.root.c_str(), 0)) {
        Log::Error("Cannot open content {}: {}", folderOrZip, Reason());
        return false;
    }
    for (const std::string& folder : folders) Index(source, folder);
    files._sources.insert(files._sources.begin() + place, std::move(source));
    return true;
}

void Files::Unmount(const std::string& folderOrZip) {
    PHYSFS_unmount(folderOrZip.c_str());
    std::erase_if(Part<Files>()._sources, [&](const Source& one) { return one.folderOrZip == folderOrZip; });
}

int Files::Mounts() { return Part<Files>()._mounts; }

void Files::Index(Source& source, const std::string& folder, int depth) {
    constexpr int deepest = 32; // a bundle may hold anything
    if (depth > deepest) return;
    std::unique_ptr<char*[], void (*)(char**)> names(
        PHYSFS_enumerateFiles((source.root + "/" + folder).c_str()),
        [](char** list) { PHYSFS_freeList(list); });
    for (char** name = names.get(); name && *name; ++name) {
        if (!**name) continue; // of "a//b", which would lead to "a" again
        std::string path = folder.empty() ? *name : folder + "/" + *name;
        PHYSFS_Stat stat;
        if (!PHYSFS_stat((source.root + "/" + path).c_str(), &stat)) continue;
        // Two files whose paths differ only in case share a key; the one listed later stays.
        if (stat.filetype == PHYSFS_FILETYPE_DIRECTORY)
            Index(source, path, depth + 1);
        else
            source.files[KeyOf(path)] = path;
    }
}

const Files::Source* Files::Having(std::string_view key) const {
    auto source = std::find_if(_sources.rbegin(), _sources.rend(),
                               [&](const Source& one) { return one.files.contains(key); });
    return source == _sources.rend() ? nullptr : &*source;
}

std::string Files::Find(std::string_view path, std::initializer_list<std::string_view> endings) {
    std::string start = KeyOf(path);
    // The order of the endings counts more than that of the sources: a file with the first ending
    // in the oldest source is taken before one with the second ending in the newest.
    for (std::string_view ending : endings) {
        std::string key = start + std::string(ending);
        if (auto* source = Part<Files>().Having(key)) return source->files.find(key)->second;
    }
    return {};
}

std::string Files::Read(std::string_view file, std::size_t most) { return Reader(file, most)(); }

std::function<std::string()> Files::Reader(std::string_view file, std::size_t most) {
    std::string key = KeyOf(file);
    const Source* source = Part<Files>().Having(key);
    if (!source) throw DataError(std::string(file) + ": no such file");
    // Root and path are copied, so the returned function does not touch the sources, which may
    // change meanwhile. A missing file throws here at once, a failed read only when the function
    // is called.
    return [root = source->root, path = source->files.find(key)->second, most] {
        return ReadAt(root + "/" + path, path, most);
    };
}

std::string Files::ReadAt(const std::string& place, const std::string& path, std::size_t most) {
    std::unique_ptr<PHYSFS_File, int (*)(PHYSFS_File*)> open(PHYSFS_openRead(place.c_str()), PHYSFS_close);
    PHYSFS_sint64 length = open ? PHYSFS_fileLength(open.get()) : -1;
    // The length is -1 when the file did not open or its size is unknown. The limit applies to the
    // whole file, even if only its beginning is wanted.
    if (length < 0 || static_cast<std::size_t>(length) > LargestFile)
        throw DataError(path + ": " + (open ? "too large" : Reason()));
    std::string content(std::min(static_cast<std::size_t>(length), most), '\0');
    if (PHYSFS_readBytes(open.get(), content.data(), content.size()) !=
        static_cast<PHYSFS_sint64>(content.size()))
        throw DataError(path + ": " + Reason());
    return content;
}

std::vector<std::string> Files::List(std::string_view folder) {
    // The slash keeps "art" from matching "artist/a.png". Keys are sorted, so all files below the
    // folder, at any depth, follow each other from lower_bound on.
    std::string start = KeyOf(folder) + "/";
    std::map<std::string, std::string, std::less<>> found;
    // From the first source to the last, so that a later one replaces the path of the same key.
    for (const Source& source : Part<Files>()._sources)
        for (auto file = source.files.lower_bound(start);
             file != source.files.end() && file->first.starts_with(start); ++file)
            found[file->first] = file->second;
    std::vector<std::string> paths;
    for (auto& [key, path] : found) paths.push_back(std::move(path));
    return paths;
}

} // namespace Engine

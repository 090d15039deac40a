#pragma once

#include "engine/base/App.h"
#include "engine/data/TypeRegistry.h"

#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <utility>

namespace Engine {

struct JsonPlace;

// Assets and configuration objects by resource path; the same path gives the same object.
// A type without a loader of its own is read from a file such as { "BalanceConfig": { ... } }.
class Resources {
public:
    // Absent when it is missing or malformed, which is logged once.
    template <class T> static Shared<T> Load(std::string_view path) {
        return Shared<T>(static_cast<T*>(Load(TypeOf<T>(), path).GetRecord()));
    }
    static AnyShared Load(const TypeInfo& type, std::string_view path);

    // The loader may throw; what it throws is logged with the path.
    template <class T> static void AddLoader(std::function<Shared<T>(const std::string& path)> loader) {
        SetLoader(TypeOf<T>(), [loader](const std::string& path) -> AnyShared { return loader(path); });
    }

    // Sets what records refer to by a path, such as templates.
    using ReferenceReader = std::function<void(const ValueType&, void* reference, const std::string& path,
                                               const JsonPlace& place)>;
    static void SetReferenceReader(ReferenceReader read) {
        Part<Resources>()._readReference = std::move(read);
    }

    // The path that stands for an asset or a reference when it is written; empty when there is none.
    static std::string PathOf(const TypeInfo& type, const Record& asset);
    static std::string PathOf(const AnyRef& reference);
    static void SetReferenceWriter(std::function<std::string(const AnyRef&)> write) {
        Part<Resources>()._writeReference = std::move(write);
    }

private:
    using Loader = std::function<AnyShared(const std::string& path)>;
    static void SetLoader(const TypeInfo& type, Loader loader);
    AnyShared LoadRecord(const TypeInfo& type, const std::string& path) const;

    std::map<const TypeInfo*, Loader> _loaders;
    ReferenceReader _readReference;
    std::function<std::string(const AnyRef&)> _writeReference;
    std::map<std::pair<const TypeInfo*, std::string>, AnyShared, std::less<>> _loaded;
    int _mounts = 0; // at the last load; more content may hold what was missing
};

} // namespace Engine

/*
 * Loads assets and records once and keeps them by type and path. Load looks in the cache, then
 * calls the loader of the type or, without one, LoadRecord, which reads a JSON file. PathOf goes
 * the other way, from an object to the path that stands for it.
 */
#include "engine/data/Resources.h"

#include "engine/data/Files.h"
#include "engine/data/JsonReader.h"
#include "engine/data/Log.h"

#include <nlohmann/json.hpp>

namespace Engine {

void Resources::SetLoader(const TypeInfo& type, Loader loader) {
    Part<Resources>()._loaders[&type] = std::move(loader);
}

AnyShared Resources::Load(const TypeInfo& type, std::string_view path) {
    auto& resources = Part<Resources>();
    // A changed mount count drops the failed loads, so they are tried again; what was loaded stays
    // the same object.
    if (std::exchange(resources._mounts, Files::Mounts()) != Files::Mounts())
        std::erase_if(resources._loaded, [](const auto& one) { return !one.second.GetRecord(); });
    // The type is part of the key, so one path asked for as two types is loaded twice.
    auto key = std::pair(&type, Files::KeyOf(path));
    auto known = resources._loaded.find(key);
    if (known != resources._loaded.end()) return known->second;

    AnyShared loaded;
    try {
        auto loader = resources._loaders.find(&type);
        loaded = loader == resources._loaders.end() ? resources.LoadRecord(type, std::string(path))
                                                    : loader->second(std::string(path));
    } catch (const std::exception& error) {
        Log::Error("{} \"{}\" cannot be loaded: {}", type.name, path, error.what());
    }
    // A failure is stored as an absent record, which keeps later calls from trying and logging
    // again.
    return resources._loaded.emplace(std::move(key), std::move(loaded)).first->second;
}

AnyShared Resources::LoadRecord(const TypeInfo& type, const std::string& path) const {
    std::string file = Files::Find(path, {".json"});
    if (file.empty()) throw DataError("there is no such file");
    Json json = ParseJson(Files::Read(file), file);
    if (!json.is_object() || json.size() != 1) throw DataError(file + ": expected { \"Type\": { fields } }");
    const TypeInfo* stored = TypeRegistry::Instance().Find(json.begin().key());
    // An heir of the type asked for will do, provided it can be made.
    if (!stored || !stored->Is(type) || !stored->newRecord)
        throw DataError(file + ": expected a " + type.name + ", found " + json.begin().key());
    // Owned from the start, so it is freed if reading throws.
    AnyShared record(stored->newRecord());
    JsonReader reader(file);
    reader.readReference = _readReference;
    reader.Read(*stored, record.GetRecord(), json.begin().value());
    return record;
}

std::string Resources::PathOf(const TypeInfo& type, const Record& asset) {
    // Only types with their own loader have a path here; records read from JSON are written out in
    // full.
    if (!App::IsRunning() || !Part<Resources>()._loaders.contains(&type)) return {}; // its fields are its own
    const auto& resources = Part<Resources>();
    // Searches the whole cache, and gives the path in its key form rather than as it was asked
    // for.
    for (const auto& [key, loaded] : resources._loaded)
        if (loaded.GetRecord() == &asset) return key.second;
    return {};
}

std::string Resources::PathOf(const AnyRef& reference) {
    // SetReferenceWriter must come before this for a reference that is present, as calling an
    // empty std::function throws.
    return reference.Present() ? Part<Resources>()._writeReference(reference) : std::string();
}

} // namespace Engine

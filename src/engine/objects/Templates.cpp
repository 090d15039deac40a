/*
 * Reads templates on demand and keeps each under its path, so later calls return the same subtree.
 * A path that failed is kept as absent and not tried again until the mounts change. PathOf goes
 * the other way and compares the topmost object with the stored ones.
 */
#include "engine/objects/Templates.h"

#include "engine/async/Guard.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/objects/TemplateReader.h"
#include "engine/objects/World.h"

namespace Engine {

Ref<Object> Templates::Load(std::string_view path) {
    auto& templates = Part<Templates>();
    // The exchange yields the old count. Only absent entries are dropped, so templates already
    // loaded stay as they are.
    if (std::exchange(templates._mounts, Files::Mounts()) != Files::Mounts())
        std::erase_if(templates._loaded, [](const auto& one) { return !one.second; });
    if (auto known = templates._loaded.find(path); known != templates._loaded.end()) return known->second;

    // Nested loads may add entries meanwhile; a std::map does not move its elements, so this
    // reference holds.
    auto& loaded = templates._loaded[std::string(path)]; // absent meanwhile, should it name itself
    std::string file = Files::Find(path, {".json"});
    if (file.empty()) {
        Log::Error("There is no template \"{}\"", path);
        return {};
    }
    Guarded(file, [&] {
        loaded = World::AddTemplate(TemplateReader(file).Read());
        // Each check has its own guard, so one that throws stops neither the others nor the
        // template.
        for (auto& check : templates._checks) Guarded(file, [&] { check(*loaded); });
    });
    return loaded;
}

Ref<Object> Templates::Create(std::string_view path, Ref<Object> parent) {
    Ref<Object> stored = Load(path);
    return stored ? Object::Copy(stored, std::move(parent)) : Ref<Object>();
}

std::string Templates::PathOf(const AnyRef& part) {
    auto* component = dynamic_cast<Component*>(part.Target());
    Ref<Object> root = component ? &component->Host() : dynamic_cast<Object*>(part.Target());
    while (root && root->Parent()) root = root->Parent();
    for (const auto& [path, loaded] : Part<Templates>()._loaded)
        if (root && loaded == root) return path;
    return {};
}

void Templates::AddCheck(std::function<void(Object&)> check) {
    Part<Templates>()._checks.push_back(std::move(check));
}

} // namespace Engine

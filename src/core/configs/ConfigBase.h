#pragma once

#include "core/Quillmere.h"
#include "engine/data/Resources.h"

#include <algorithm>
#include <stdexcept>
#include <vector>

namespace Quillmere {

// The shipped list of configuration objects, and the set that remote configuration may change.
class ConfigBase : public Record {
public:
    std::vector<Shared<Record>> _listConfigs;

    static void Describe(TypeBuilder& type);

    // The first of exactly that class; else the file named after it; else it throws.
    template <class T> Shared<T> GetConfig() {
        for (const auto& one : _listConfigs)
            if (one && typeid(*one) == typeid(T)) return Shared<T>(static_cast<T*>(one.Find()));
        auto loaded = LoadConfig<T>();
        if (!loaded) throw std::invalid_argument("Not found " + ReadableName(typeid(T)));
        AddConfig(loaded);
        return loaded;
    }
    template <class T> static Shared<T> LoadConfig() {
        return Resources::Load<T>("configs/" + ReadableName(typeid(T)));
    }

    const std::vector<Shared<Record>>& AllListConfigs() const { return _configs; }
    void AddConfig(const Shared<Record>& config) {
        if (config && std::ranges::find(_configs, config) == _configs.end()) _configs.push_back(config);
    }

private:
    std::vector<Shared<Record>> _configs; // in the order in which they were met
};

} // namespace Quillmere

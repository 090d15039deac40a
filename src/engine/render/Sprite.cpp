#include "engine/render/Sprite.h"

#include "engine/base/App.h"
#include "engine/data/Files.h"
#include "engine/data/JsonReader.h"
#include "engine/data/Resources.h"
#include "engine/render/PictureFile.h"
#include "engine/render/Pixels.h"

#include <nlohmann/json.hpp>

#include <map>

namespace Engine {

namespace {

// "art/widgets/panel": [left, bottom, right, top]
struct Borders {
    std::map<std::string, Border, std::less<>> byPath;

    Borders() {
        const std::string file = "art/borders.json";
        if (Files::Find(file).empty()) return;
        Json json = ParseJson(Files::Read(file), file);
        for (const auto& [path, edges] : json.items()) {
            if (!edges.is_array() || edges.size() != 4 || !edges[0].is_number())
                throw DataError(file + ": " + path + ": expected [left, bottom, right, top]");
            byPath[path] = {edges[0], edges[1], edges[2], edges[3]};
        }
    }
};

} // namespace

void Sprite::Describe(TypeBuilder& type) { type.Base<Record>(); }

void Sprite::AddLoader() {
    Resources::AddLoader<Sprite>([](const std::string& path) {
        auto sprite = MakeShared<Sprite>();
        sprite->_file = Files::Find(path, {".picture"});
        if (sprite->_file.empty()) throw DataError("there is no such picture");
        sprite->_size = Pixels::SizeOf(Files::Read(sprite->_file, sizeof(PictureHeader)), sprite->_file);
        const auto& borders = Part<Borders>().byPath;
        if (auto edges = borders.find(path); edges != borders.end()) sprite->_edges = edges->second;
        return sprite;
    });
}

} // namespace Engine

#pragma once

#include "engine/data/DataError.h"
#include "engine/data/Geometry.h"
#include "engine/data/TypeRegistry.h"

#include <nlohmann/json_fwd.hpp>

#include <functional>
#include <string>
#include <string_view>

namespace Engine {

using Json = nlohmann::ordered_json;

// Throws DataError, also for what is nested too deep. Comments are allowed.
Json ParseJson(std::string_view text, const std::string& file);

// Where in a document a reader is, for messages.
struct JsonPlace {
    const JsonPlace* outer = nullptr;
    std::string_view name = {};
    int index = -1;

    JsonPlace Field(std::string_view field) const { return {this, field, -1}; }
    JsonPlace Item(std::size_t item) const { return {this, {}, static_cast<int>(item)}; }
    std::string Text() const; // "file.json: Image.sprite[2]"
    [[noreturn]] void Expected(std::string_view what, const Json& found) const;
};

Vector2 ReadVector(const Json& json, const JsonPlace& place); // from [x, y], or one number for both

// Lays a document over a live object by stored field names. All of it is checked before anything is
// written. Records change in place; lists are replaced; fields that the document lacks stay.
class JsonReader {
public:
    explicit JsonReader(std::string file) : _file(std::move(file)) {}

    // Sets a Ref<T> from its text; a document with references and no such function is refused.
    std::function<void(const ValueType&, void* reference, const std::string& text, const JsonPlace&)>
        readReference;
    // Written by another version, another device or the game's operators: unknown fields are passed over,
    // null leaves the record that is there, lists leave out what is absent, and a path must name something.
    bool isForeign = false;

    void Read(const TypeInfo& type, void* object, const Json& fields);
    void Read(const TypeInfo& type, void* object, const Json& fields, const JsonPlace& place);

private:
    // Each checks only when it is given no target.
    void ReadFields(const TypeInfo& type, void* object, const Json& fields, const JsonPlace& place);
    void ReadValue(const ValueType& type, void* value, const Json& json, const JsonPlace& place);
    void ReadShared(const ValueType& type, void* value, const Json& json, const JsonPlace& place);
    void ReadList(const ValueType& type, void* value, const Json& json, const JsonPlace& place);

    std::string _file;
};

// Text to object in one step.
void ReadJson(std::string_view text, const TypeInfo& type, void* object, const std::string& file);
template <class T> void ReadJson(std::string_view text, T& object, const std::string& file) {
    ReadJson(text, TypeRegistry::Instance().Of(object), &object, file);
}

} // namespace Engine

#pragma once

#include "engine/data/JsonReader.h"
#include "engine/objects/Object.h"

namespace Engine {

// Builds the objects of one file. Keys in lower case are an object's own; those that begin with a
// capital are its components:
//     { "name": "Play", "extends": "widgets/MainButton", "at": [0, 300], "Text": { "key": "start.play" },
//       "change": { "Icon": { "active": false } }, "children": [ ... ] }
// What extends a template may name an heir of a component's class, which takes its place and its fields.
class TemplateReader {
public:
    explicit TemplateReader(std::string file) : _file(std::move(file)), _fields(_file) {}
    std::unique_ptr<Object> Read();
    // What a record refers to: a template, or a component of it.
    static void ReadReference(const ValueType& type, void* reference, const std::string& path,
                              const JsonPlace& place);

private:
    struct Reference {
        const Component* holder;
        const ValueType* type;
        void* value;
        std::string text;
        std::string place;
    };

    std::unique_ptr<Object> ReadObject(const Json& json, const JsonPlace& place);
    void Apply(Object& object, const Json& json, const JsonPlace& place);
    void ApplyOwn(Object& object, const std::string& key, const Json& value, const JsonPlace& place);
    void ApplyPlace(Object& object, const Json& json, const JsonPlace& place);
    void ApplyComponent(Object& object, const std::string& type, const Json& fields, const JsonPlace& place);
    void ApplyChanges(Object& object, const Json& changes, const JsonPlace& place);
    void Resolve(Object& root, const Reference& reference);
    void ResolveThoseOf(const Component& holder);

    std::string _file;
    JsonReader _fields;
    const Component* _read = nullptr; // the component whose fields are read now
    std::vector<Reference> _references;
};

} // namespace Engine

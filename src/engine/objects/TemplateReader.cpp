/*
 * Turns the JSON of one file into a detached tree of objects. ReadObject makes each object, empty
 * or as a copy of the template it extends, and Apply then lays the JSON's keys over it, going down
 * into children and changes. A reference in a component's field may name an object that is not
 * built yet, so it is only noted, and resolved when the tree is complete or when that component is
 * about to be read again. Checked marks how much one error costs: a key, a child, a component or a
 * reference.
 */
#include "engine/objects/TemplateReader.h"

#include "engine/async/Guard.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/objects/Copier.h"
#include "engine/objects/Templates.h"

#include <fmt/format.h>
#include <nlohmann/json.hpp>

#include <cctype>
#include <map>

namespace Engine {

namespace {

struct Anchors {
    Vector2 min, max;
};

// Fractions of the parent's rectangle, with y growing upwards. Where min and max differ on an axis
// the object spans the parent along it: "fillTop" runs from x 0 to 1 and stays at y 1.
const std::map<std::string_view, Anchors> NamedAnchors = {
    {"center", {{0.5f, 0.5f}, {0.5f, 0.5f}}},
    {"top", {{0.5f, 1}, {0.5f, 1}}},
    {"bottom", {{0.5f, 0}, {0.5f, 0}}},
    {"left", {{0, 0.5f}, {0, 0.5f}}},
    {"right", {{1, 0.5f}, {1, 0.5f}}},
    {"topLeft", {{0, 1}, {0, 1}}},
    {"topRight", {{1, 1}, {1, 1}}},
    {"bottomLeft", {{0, 0}, {0, 0}}},
    {"bottomRight", {{1, 0}, {1, 0}}},
    {"fill", {{0, 0}, {1, 1}}},
    {"fillTop", {{0, 1}, {1, 1}}},
    {"fillBottom", {{0, 0}, {1, 0}}},
    {"fillLeft", {{0, 0}, {0, 1}}},
    {"fillRight", {{1, 0}, {1, 1}}},
    {"fillWidth", {{0, 0.5f}, {1, 0.5f}}},
    {"fillHeight", {{0.5f, 0}, {0.5f, 1}}},
};

Anchors ReadAnchors(const Json& json, const JsonPlace& place) {
    if (json.is_string()) {
        auto named = NamedAnchors.find(json.get_ref<const std::string&>());
        if (named != NamedAnchors.end()) return named->second;
    } else if (json.is_array() && json.size() == 2) {
        // The first item decides the form: [0.5, 1] is one point that serves as both min and max,
        // [[0, 0], [1, 1]] gives the two apart.
        if (json[0].is_number()) return {ReadVector(json, place), ReadVector(json, place)};
        return {ReadVector(json[0], place), ReadVector(json[1], place)};
    }
    // An unknown name or an array that has not two items ends here as well as a value of another
    // kind.
    place.Expected("anchors such as \"top\", \"fill\", [0.5, 1] or [[0, 0], [1, 1]]", json);
}

// The cast is needed because isupper is undefined for a negative char. An empty key yields the
// terminating zero, so it counts as an object's own and ApplyOwn rejects it.
bool IsComponent(const std::string& key) { return std::isupper(static_cast<unsigned char>(key[0])); }

// Names that are unknown or cannot be made are passed over without a word, since ApplyComponent
// reports them when Apply reaches the same key.
std::vector<const TypeInfo*> ComponentsIn(const Json& json) {
    std::vector<const TypeInfo*> types;
    for (const auto& [key, value] : json.items())
        if (auto* type = IsComponent(key) ? TypeRegistry::Instance().Find(key) : nullptr)
            if (type->newComponent) types.push_back(type);
    return types;
}

// What is wrong is logged and left out, and the rest of the template serves.
template <class Call> void Checked(const Call& call) {
    // Only a DataError stops here; other exceptions pass on and end the reading of the file. What
    // the call did before it threw stays done.
    try {
        call();
    } catch (const DataError& error) {
        Log::Error("{}", error.what());
    }
}

// The object itself comes before those below it, so a change or a reference can name the top one
// too.
Ref<Object> FindNamed(Object& object, std::string_view name) {
    return object.Name() == name ? &object : object.FindBelow(name);
}

// The object is tried first, then its components in their order, and the first that the type
// accepts is taken.
bool Assign(const ValueType& type, void* value, Object& target) {
    if (type.assign(value, &target)) return true;
    for (const auto& component : target.Components())
        if (type.assign(value, component.get())) return true;
    return false;
}

} // namespace

std::unique_ptr<Object> TemplateReader::Read() {
    _fields.readReference = [this](const ValueType& type, void* value, const std::string& text,
                                   const JsonPlace& place) {
        // The value is the address that Resolve writes to later. The place is kept as text because
        // the JsonPlace may be a temporary of the call that is running.
        _references.push_back({_read, &type, value, text, place.Text()});
    };
    // Nothing catches an error of the topmost object here: if it extends a missing template, there
    // is no result at all, while a child with the same mistake is only left out.
    auto root = ReadObject(ParseJson(Files::Read(_file), _file), JsonPlace{nullptr, _file});
    if (root->Name().empty()) {
        // "ui/Play.json" gives "Play". Without a slash rfind returns npos, and adding 1 wraps it
        // to 0, the start of the text.
        auto from = _file.rfind('/') + 1;
        root->SetName(_file.substr(from, _file.rfind('.') - from));
    }
    // The root has its name by now, so references can find it by that as well.
    for (const Reference& reference : _references) Checked([&] { Resolve(*root, reference); });
    return root;
}

std::unique_ptr<Object> TemplateReader::ReadObject(const Json& json, const JsonPlace& place) {
    if (!json.is_object()) place.Expected("an object", json);
    std::unique_ptr<Object> object;
    if (auto base = json.find("extends"); base != json.end()) {
        if (!base->is_string()) place.Field("extends").Expected("a template's path", *base);
        // This may read another file with a reader of its own. A template that extends itself
        // under the same path gets the absent entry that Load keeps meanwhile, and so ends in the
        // error below instead of endless recursion.
        auto stored = Templates::Load(base->get_ref<const std::string&>());
        if (!stored) place.Field("extends").Expected("a template's path", *base);
        object = Copier().Copy(*stored, ComponentsIn(json));
    } else {
        object = Copier::New("");
    }
    Apply(*object, json, place);
    return object;
}

void TemplateReader::Apply(Object& object, const Json& json, const JsonPlace& place) {
    // Anchors go first whatever the order of the keys, because they may set a side of the size to
    // 0 and would wipe out a "size" applied before them.
    ApplyPlace(object, json, place);
    for (const auto& [key, value] : json.items()) {
        Checked([&] {
            if (IsComponent(key))
                ApplyComponent(object, key, value, place);
            else
                ApplyOwn(object, key, value, place.Field(key));
        });
    }
}

void TemplateReader::ApplyPlace(Object& object, const Json& json, const JsonPlace& place) {
    Checked([&] {
        auto anchor = json.find("anchor");
        // Without the key, a copy keeps the anchors and size of what it extends.
        if (anchor == json.end()) return;
        auto [min, max] = ReadAnchors(*anchor, place.Field("anchor"));
        object.SetAnchors(min, max);
        // Along a side that the parent spans, an object is as long as that unless told otherwise.
        Vector2 size = object.SizeDelta();
        // For "fillTop" and a size of {100, 100}, x spans the parent and becomes 0, while y does
        // not and keeps 100.
        object.SetSizeDelta({min.x == max.x ? size.x : 0, min.y == max.y ? size.y : 0});
    });
}

void TemplateReader::ApplyOwn(Object& object, const std::string& key, const Json& value,
                              const JsonPlace& place) {
    // Both helpers throw before a setter is called, so a value of the wrong kind leaves the object
    // as it was.
    auto text = [&]() -> const std::string& {
        if (!value.is_string()) place.Expected("a text", value);
        return value.get_ref<const std::string&>();
    };
    auto flag = [&] {
        if (!value.is_boolean()) place.Expected("true or false", value);
        return value.get<bool>();
    };
    if (key == "name")
        object.SetName(text());
    else if (key == "active")
        object.SetActive(flag());
    else if (key == "world")
        object.SetIsRect(!flag());
    else if (key == "at")
        object.SetAnchoredPosition(ReadVector(value, place));
    else if (key == "size")
        object.SetSizeDelta(ReadVector(value, place));
    else if (key == "pivot")
        object.SetPivot(ReadVector(value, place));
    else if (key == "scale")
        object.SetScale(ReadVector(value, place));
    else if (key == "rotation")
        object.SetRotation(ReadVector(value, place).x);
    else if (key == "change")
        ApplyChanges(object, value, place);
    else if (key == "children") {
        if (!value.is_array()) place.Expected("a list of objects", value);
        // A child is complete with everything below it before it is attached, and one that fails
        // leaves its siblings alone.
        for (std::size_t i = 0; i < value.size(); ++i)
            Checked([&] { Copier::Attach(object, ReadObject(value[i], place.Item(i))); });
    } else if (key != "anchor" && key != "extends") {
        // "anchor" belongs to ApplyPlace and "extends" to ReadObject, so neither counts as unknown
        // here.
        throw DataError(place.Text() + ": an object has no such setting; components begin with a capital");
    }
}

void TemplateReader::ApplyComponent(Object& object, const std::string& type, const Json& fields,
                                    const JsonPlace& place) {
    const TypeInfo* known = TypeRegistry::Instance().Find(type);
    if (!known || !known->newComponent)
        throw DataError(place.Text() + ": there is no component " + type +
                        " in a list of types (…Types.cpp)");

    // A list gives several components of one type.
    std::size_t count = fields.is_array() ? fields.size() : 1;
    // Components of exactly this type that the object already has, say from the template it
    // extends, are written over in order, and only the shortfall is added. With one present and a
    // list of two, the first item changes it and the second makes another. An empty list changes
    // nothing.
    std::vector<Component*> present;
    for (const auto& component : object.Components())
        if (&TypeRegistry::Instance().Of(*component) == known) present.push_back(component.get());
    for (std::size_t i = 0; i < count; ++i) {
        Component* component = i < present.size() ? present[i] : object.AddComponent(*known);
        JsonPlace outer = place.Field(type), inner = outer.Item(i);
        ResolveThoseOf(*component);
        // The callback set in Read notes this as the holder, so it must be right before any field
        // is read.
        _read = component;
        Checked([&] {
            if (fields.is_array())
                _fields.Read(*known, component, fields[i], inner);
            else
                _fields.Read(*known, component, fields, outer);
        });
    }
}

void TemplateReader::ApplyChanges(Object& object, const Json& changes, const JsonPlace& place) {
    if (!changes.is_object()) place.Expected("changes by name of an object", changes);
    for (const auto& [name, change] : changes.items()) {
        auto changed = FindNamed(object, name);
        // This leaves the loop, so the changes that follow are skipped too. Errors inside a change
        // are caught by Apply key by key.
        if (!changed) throw DataError(fmt::format("{}: there is no object \"{}\"", place.Text(), name));
        Apply(*changed, change, place.Field(name));
    }
}

void TemplateReader::ReadReference(const ValueType& type, void* reference, const std::string& path,
                                   const JsonPlace& place) {
    // Loaded at once, as there is no tree here whose objects could be meant or waited for.
    auto target = Templates::Load(path);
    if (!target || !Assign(type, reference, *target))
        throw DataError(fmt::format("{}: there is no template \"{}\" that has a {}", place.Text(), path,
                                    ReadableName(type.target())));
}

// Fields that are written a second time may move what still waits for its object.
void TemplateReader::ResolveThoseOf(const Component& holder) {
    // The climb ends at the top of what is joined so far, since a child gets its parent only after
    // it was read.
    Object* top = &holder.Host();
    while (auto parent = top->Parent()) top = parent.Find();
    // Entries leave the list even when they fail, so Read neither writes to an outdated address
    // nor logs the same error again.
    std::erase_if(_references, [&](const Reference& one) {
        if (one.holder != &holder) return false;
        Checked([&] { Resolve(*top, one); });
        return true;
    });
}

void TemplateReader::Resolve(Object& root, const Reference& reference) {
    // An object in the tree wins over a template of the same name. The file is looked for before
    // Load, which would log an error of its own without the place of the reference.
    auto target = FindNamed(root, reference.text);
    if (!target && !Files::Find(reference.text, {".json"}).empty()) target = Templates::Load(reference.text);
    if (!target)
        throw DataError(
            fmt::format("{}: there is no object or template \"{}\"", reference.place, reference.text));
    if (!Assign(*reference.type, reference.value, *target))
        throw DataError(fmt::format("{}: \"{}\" has no {}", reference.place, reference.text,
                                    ReadableName(reference.type->target())));
}

} // namespace Engine

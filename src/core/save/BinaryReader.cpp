/*
 * Reads a save in .NET's binary format into a Record in two stages. ReadMessage first turns the
 * whole stream into flat tables: nodes for objects and arrays, their member values, and an index
 * by object number. Fill then walks from the root along the TypeInfo and copies values into fields
 * by name. References are resolved only in the second stage, so they may point forward in the
 * stream. Damaged input ends in a DataError through Fail, which can leave the target partly
 * filled.
 */
#include "core/save/BinaryReader.h"

#include "engine/data/DateTime.h"
#include "engine/data/Letters.h"

#include <cstring>

namespace Quillmere {

using namespace BinaryFormat;

namespace {

// Bounds the recursion of ReadRecord, so that a damaged stream cannot use up the stack.
constexpr int DeepestNesting = 64;

DateTime DateOfRaw(std::int64_t raw) {
    // The low 62 bits are the time and the top two the kind: 0x4000000000000005 gives time 5 and
    // kind 1. The value is made unsigned so that the shift brings in zeros.
    auto bits = static_cast<std::uint64_t>(raw);
    return {static_cast<std::int64_t>(bits & ((std::uint64_t{1} << 62) - 1)),
            static_cast<DateTime::Kind>(bits >> 62)};
}

} // namespace

// Does not return, so callers carry on as if the checked condition holds.
void BinaryReader::Fail(const char* what) { throw DataError(std::string("The save is damaged: ") + what); }

template <class T> T BinaryReader::Take() {
    T value;
    // Copied rather than cast, because a value may start at an unaligned place. The bytes are used
    // in the machine's order, which must be little-endian like the stream.
    std::memcpy(&value, TakeBytes(sizeof(T)).data(), sizeof(T));
    return value;
}

std::string_view BinaryReader::TakeBytes(std::size_t count) {
    // Compared by subtraction, because _at + count could wrap round for a huge count. _at never
    // exceeds the size, so the difference cannot.
    if (count > _data.size() - _at) Fail("it ends too early");
    _at += count;
    return _data.substr(_at - count, count);
}

std::string_view BinaryReader::TakeText() {
    std::size_t length = 0;
    // The length comes in groups of seven bits, lowest first, and a set high bit says that another
    // byte follows. The bytes 0xAC 0x02 give 44 + (2 << 7) = 300. Five bytes are the most allowed.
    for (int shift = 0;; shift += 7) {
        auto byte = Take<std::uint8_t>();
        if (shift > 28) Fail("a text of impossible length");
        length |= std::size_t{byte & 0x7Fu} << shift;
        if (!(byte & 0x80)) break;
    }
    return TakeBytes(length);
}

void BinaryReader::Read(const TypeInfo& type, Record& root) {
    ReadMessage();
    // A budget for the filling stage, spent on list elements, new records and text bytes.
    // References let a small stream name the same large array many times, and this stops it from
    // growing without limit. A save of 1,000 bytes gets 17,024.
    _room = 1024 + 16 * static_cast<std::int64_t>(_data.size());
    auto found = _objects.find(_rootId);
    if (found == _objects.end() || found->second.kind != Value::Kind::Node) Fail("it has no root");
    int node = found->second.node;
    // Arrays are nodes too, but have no member list.
    if (!_nodes[static_cast<std::size_t>(node)].members) Fail("its root is no object");
    Fill(type, &root, node);
}

std::vector<int> BinaryReader::ObjectIds() const {
    std::vector<int> ids;
    // Texts have numbers as well and are included; the order is that of the table.
    for (const auto& [id, object] : _objects) ids.push_back(id);
    return ids;
}

void BinaryReader::ReadMessage() {
    if (Take<RecordType>() != RecordType::Header) Fail("it has no header");
    _rootId = Take<std::int32_t>();
    TakeBytes(12);
    // Estimates that only save regrowth. Exceeding them does no harm, since nodes and members are
    // addressed by index.
    _nodes.reserve(_data.size() / 32);
    _objects.reserve(_data.size() / 32);
    _members.reserve(_data.size() / 8);
    while (_at < _data.size()) {
        // Looked at without being taken. Whatever follows the end mark is ignored.
        if (static_cast<RecordType>(_data[_at]) == RecordType::End) return;
        ReadRecord(0);
    }
    Fail("it has no end");
}

int BinaryReader::AddNode(int id) {
    // The index is returned instead of a reference, because reading inner objects adds nodes and
    // may move the vector.
    _nodes.emplace_back();
    int node = static_cast<int>(_nodes.size()) - 1;
    Value value;
    value.kind = Value::Kind::Node;
    value.node = node;
    // emplace keeps an existing entry, so a repeated number shows up as a failed insertion.
    if (!_objects.emplace(id, value).second) Fail("two objects have one number");
    return node;
}

BinaryReader::Value BinaryReader::ReadRecord(int depth) {
    if (depth > DeepestNesting) Fail("it is nested too deep");
    Value value;
    auto type = Take<RecordType>();
    switch (type) {
    case RecordType::Library:
        // The library's number and name are passed over and the next record is returned in its
        // place, so a member still gets exactly one value.
        TakeBytes(4);
        TakeText();
        return ReadRecord(depth + 1); // stands before the object that needs it
    case RecordType::ClassWithId:
    case RecordType::SystemClassWithTypes:
    case RecordType::ClassWithTypes: return ReadObject(type, depth);
    case RecordType::Array:
    case RecordType::PrimitiveArray:
    case RecordType::ObjectArray:
    case RecordType::TextArray: return ReadArray(type, depth);
    case RecordType::Text: {
        int id = Take<std::int32_t>();
        value.kind = Value::Kind::Text;
        value.text = TakeText();
        if (!_objects.emplace(id, value).second) Fail("two objects have one number");
        return value;
    }
    // Not followed yet, as the object it names may come later in the stream.
    case RecordType::Reference:
        value.kind = Value::Kind::Reference;
        value.number = Take<std::int32_t>();
        return value;
    // A primitive in a slot declared as object brings its own type byte.
    case RecordType::TypedPrimitive: return ReadPrimitive(Take<Primitive>());
    // A fresh Value already stands for null.
    case RecordType::Null: return value;
    // Runs of nulls end here too: they are understood only between array elements, where
    // ReadElements takes them first.
    default: Fail("an unknown record");
    }
}

std::vector<BinaryReader::Member> BinaryReader::ReadMembers() {
    auto count = Take<std::int32_t>();
    if (count < 0 || count > 1000) Fail("a class of impossible size");
    std::vector<Member> members(static_cast<std::size_t>(count));
    // The stream holds all names, then all type bytes, then the details of those types that have
    // any, so these three loops cannot be merged.
    for (Member& member : members) member.name = TakeText();
    for (Member& member : members) member.type = Take<MemberType>();
    for (Member& member : members) member.primitive = ReadTypeDetail(member.type);
    return members;
}

Primitive BinaryReader::ReadTypeDetail(MemberType type) {
    // Each case must take exactly the bytes that belong to its type, even when they are not
    // needed, or everything after is read out of step.
    switch (type) {
    case MemberType::Primitive:
    case MemberType::PrimitiveArray: return Take<Primitive>();
    case MemberType::SystemClass: TakeText(); return Primitive::None;
    case MemberType::Class:
        TakeText();
        TakeBytes(4);
        return Primitive::None;
    case MemberType::Text:
    case MemberType::Object:
    case MemberType::ObjectArray:
    case MemberType::TextArray: return Primitive::None;
    }
    // Reached when the byte matches no named MemberType, which a cast from the stream allows.
    Fail("a member of an unknown type");
}

BinaryReader::Value BinaryReader::ReadObject(RecordType type, int depth) {
    int id = Take<std::int32_t>(), known = id;
    // This record borrows the class of an earlier object. If object 5 brought its class along, a
    // later object 9 gives 5 here and repeats no names or types.
    if (type == RecordType::ClassWithId)
        known = Take<std::int32_t>();
    else {
        TakeText();
        auto members = ReadMembers();
        // Only this kind names a library after its members.
        if (type == RecordType::ClassWithTypes) TakeBytes(4);
        _classes[id] = std::move(members);
    }
    auto members = _classes.find(known);
    if (members == _classes.end()) Fail("an object of an unknown class");
    int node = AddNode(id);
    // Points into _classes, so objects of one class share a single member list.
    _nodes[static_cast<std::size_t>(node)].members = &members->second;
    ReadObjectValues(node, depth);
    return _objects.at(id);
}

void BinaryReader::ReadObjectValues(int node, int depth) {
    const auto& members = *_nodes[static_cast<std::size_t>(node)].members;
    std::size_t at = _members.size(); // inner objects follow
    _nodes[static_cast<std::size_t>(node)].first = at;
    // Claims a connected block before any value is read, because inner objects append their own.
    // With the table at 10 and three members, this object gets 10 to 12 and its first inner object
    // starts at 13. Find relies on that.
    _members.resize(at + members.size());
    for (const Member& member : members) {
        Value value =
            member.type == MemberType::Primitive ? ReadPrimitive(member.primitive) : ReadRecord(depth + 1);
        // Stored only after the value is read, since reading it may move _members.
        _members[at++] = value;
    }
}

BinaryReader::Value BinaryReader::ReadArray(RecordType type, int depth) {
    int id = Take<std::int32_t>();
    auto element = type == RecordType::PrimitiveArray ? MemberType::Primitive : MemberType::Object;
    // Only the plain array kind with one dimension is accepted. The bytes are taken in the order
    // of the conditions.
    if (type == RecordType::Array && (Take<std::uint8_t>() != 0 || Take<std::int32_t>() != 1))
        Fail("an array of more than one dimension");
    auto length = Take<std::int32_t>();
    if (length < 0) Fail("an array of impossible length");
    Primitive primitive = Primitive::None;
    // The element type follows the length, in both this kind and the general one below.
    if (type == RecordType::PrimitiveArray) primitive = Take<Primitive>();
    if (type == RecordType::Array) {
        element = Take<MemberType>();
        primitive = ReadTypeDetail(element);
    }
    int node = AddNode(id);
    // The length is not held against the remaining bytes, because a few bytes can stand for many
    // nulls. No memory is set aside for it here.
    _nodes[static_cast<std::size_t>(node)].length = length;
    ReadElements(node, element, primitive, depth);
    return _objects.at(id);
}

void BinaryReader::ReadElements(int node, MemberType type, Primitive primitive, int depth) {
    std::int32_t length = _nodes[static_cast<std::size_t>(node)].length;
    // Only elements that are not null are kept, each with its position: a, null, null, b becomes
    // values a, b and places 0, 3. The vectors are local because inner objects may move _nodes.
    std::vector<Value> values;
    std::vector<std::int32_t> places;
    for (std::int32_t i = 0; i < length;) {
        if (type == MemberType::Primitive) {
            values.push_back(ReadPrimitive(primitive));
            places.push_back(i++);
            continue;
        }
        // At the end of the data this falls through to ReadRecord, which then fails for want of
        // bytes.
        auto next = _at < _data.size() ? static_cast<RecordType>(_data[_at]) : RecordType::End;
        if (next == RecordType::ShortNulls || next == RecordType::Nulls) {
            ++_at;
            std::int64_t run = next == RecordType::Nulls ? Take<std::int32_t>() : Take<std::uint8_t>();
            // A run of 0 would never advance the loop. With 10 elements and i at 4, a run may be 6
            // at most.
            if (run < 1 || run > length - i) Fail("a run of nulls beyond its array");
            i += static_cast<std::int32_t>(run);
            continue;
        }
        Value value = ReadRecord(depth + 1);
        if (value.kind != Value::Kind::Null) {
            values.push_back(value);
            places.push_back(i);
        }
        ++i;
    }
    _nodes[static_cast<std::size_t>(node)].values = std::move(values);
    _nodes[static_cast<std::size_t>(node)].places = std::move(places);
}

BinaryReader::Value BinaryReader::ReadPrimitive(Primitive primitive) {
    Value value;
    value.kind = Value::Kind::Number;
    switch (primitive) {
    case Primitive::Boolean:
    case Primitive::Byte: value.number = Take<std::uint8_t>(); break;
    case Primitive::SByte: value.number = Take<std::int8_t>(); break;
    case Primitive::Int16: value.number = Take<std::int16_t>(); break;
    case Primitive::UInt16: value.number = Take<std::uint16_t>(); break;
    case Primitive::Int32: value.number = Take<std::int32_t>(); break;
    case Primitive::UInt32: value.number = Take<std::uint32_t>(); break;
    case Primitive::Int64:
    case Primitive::UInt64:
    case Primitive::TimeSpan:
    // Dates stay raw here; DateOfRaw splits them once a date field asks for one.
    case Primitive::DateTime: value.number = Take<std::int64_t>(); break;
    case Primitive::Single:
        value.kind = Value::Kind::Real;
        value.real = static_cast<double>(Take<float>());
        break;
    case Primitive::Double:
        value.kind = Value::Kind::Real;
        value.real = Take<double>();
        break;
    case Primitive::Char: {
        auto first = static_cast<unsigned char>(TakeBytes(1)[0]);
        // A character is stored as UTF-8 and its first byte tells the length: below 0xC0 one byte,
        // below 0xE0 two, otherwise three. So 0xC3 0xA9 takes one more byte and gives U+00E9.
        std::size_t more = first < 0xC0 ? 0 : first < 0xE0 ? 1 : 2;
        TakeBytes(more);
        auto letter = Letters::ToUtf16(_data.substr(_at - more - 1, more + 1));
        value.number = letter.empty() ? 0 : letter[0];
        break;
    }
    default: Fail("a value of an unknown type");
    }
    return value;
}

const BinaryReader::Value& BinaryReader::Follow(const Value& value) const {
    // One step is enough, because _objects holds only nodes and texts, never references.
    if (value.kind != Value::Kind::Reference) return value;
    auto found = _objects.find(static_cast<int>(value.number));
    if (found == _objects.end()) Fail("a reference that leads nowhere");
    return found->second;
}

const BinaryReader::Value* BinaryReader::Find(const Node& node, std::string_view member) const {
    // An array has no named members. For an object, the value found may still be a reference that
    // the caller has to follow.
    if (!node.members) return nullptr;
    for (std::size_t i = 0; i < node.members->size(); ++i)
        if ((*node.members)[i].name == member) return &_members[node.first + i];
    return nullptr;
}

void BinaryReader::Fill(const TypeInfo& type, void* object, int index) {
    // Base fields lie in the same node as the derived ones. A field that the save lacks keeps its
    // present value, and a saved member without a field is ignored, so classes may gain or lose
    // fields.
    if (type.base) Fill(*type.base, object, index);
    for (const FieldInfo& field : type.fields)
        if (auto* value = Find(_nodes[static_cast<std::size_t>(index)], field.name))
            FillValue(*field.type, field.In(object), Follow(*value));
}

void BinaryReader::Expect(const Value& value, Value::Kind kind) {
    if (value.kind != kind) Fail("a value of another type than expected");
}

void BinaryReader::FillValue(const ValueType& type, void* target, const Value& value) {
    switch (type.kind) {
    // Event fields are left untouched, whatever the save holds for them.
    case ValueKind::Event: return;
    case ValueKind::Text: return FillText(*static_cast<std::string*>(target), value);
    case ValueKind::Enum: return FillEnumeration(*static_cast<std::int32_t*>(target), value);
    // Filled in place inside its owner, so null is not accepted, unlike for shared records and
    // lists.
    case ValueKind::Struct: Expect(value, Value::Kind::Node); return Fill(type.type(), target, value.node);
    case ValueKind::Shared: return FillShared(type, *static_cast<AnyShared*>(target), value);
    case ValueKind::List:
    case ValueKind::Array: return FillList(type, target, value);
    default: return FillNumber(type.kind, target, value);
    }
}

void BinaryReader::FillNumber(ValueKind kind, void* target, const Value& value) {
    // Whole numbers and reals are not exchanged: a float field refuses an integer, but takes a
    // saved double.
    bool isReal = kind == ValueKind::Float || kind == ValueKind::Double;
    Expect(value, isReal ? Value::Kind::Real : Value::Kind::Number);
    switch (kind) {
    case ValueKind::Bool: *static_cast<bool*>(target) = value.number != 0; return;
    case ValueKind::Int:
        *static_cast<std::int32_t*>(target) = static_cast<std::int32_t>(value.number);
        return;
    case ValueKind::Long: *static_cast<std::int64_t*>(target) = value.number; return;
    case ValueKind::Char: *static_cast<char16_t*>(target) = static_cast<char16_t>(value.number); return;
    case ValueKind::Date: *static_cast<DateTime*>(target) = DateOfRaw(value.number); return;
    case ValueKind::Float: *static_cast<float*>(target) = static_cast<float>(value.real); return;
    case ValueKind::Double: *static_cast<double*>(target) = value.real; return;
    default: Fail("a field that no save can hold");
    }
}

void BinaryReader::FillText(std::string& target, const Value& value) {
    if (value.kind != Value::Kind::Null) Expect(value, Value::Kind::Text);
    // Charged at every use, not once per stored text: a text of 500 bytes referred to ten times
    // costs 5,000. A null has no text and leaves the target empty.
    if ((_room -= static_cast<std::int64_t>(value.text.size())) < 0) Fail("it repeats a text too often");
    target = value.text;
}

void BinaryReader::FillEnumeration(std::int32_t& target, const Value& value) {
    Expect(value, Value::Kind::Node);
    // .NET saves an enumeration as an object whose single member has this name.
    auto* inner = Find(_nodes[static_cast<std::size_t>(value.node)], "value__");
    if (!inner || inner->kind != Value::Kind::Number) Fail("an enumeration without a value");
    target = static_cast<std::int32_t>(inner->number);
}

void BinaryReader::FillShared(const ValueType& type, AnyShared& target, const Value& value) {
    // Cleared first, so a null in the save also replaces what a constructor put there.
    target = AnyShared();
    if (value.kind == Value::Kind::Null) return;
    Expect(value, Value::Kind::Node);
    Node& node = _nodes[static_cast<std::size_t>(value.node)];
    const TypeInfo& expected = type.type();
    // This node already became a record, so both places share it, as they did when saved. Its
    // class must be exactly the expected one.
    if (node.record) { // stands in two places
        if (&TypeRegistry::Instance().Of(*node.record, expected) != &expected)
            Fail("an object of another class than expected");
        target = node.record;
        return;
    }
    // Refuses arrays, and types that cannot create a record.
    if (!node.members || !expected.newRecord) Fail("an object of another class than expected");
    if (--_room < 0) Fail("it holds more than it can");
    // Kept in the node before its fields are filled, so an object that leads back to itself finds
    // this record instead of recursing for ever.
    node.record = Shared<Record>(expected.newRecord());
    target = node.record;
    Fill(expected, node.record.Find(), value.node);
}

void BinaryReader::FillList(const ValueType& type, void* target, const Value& value) {
    // Emptied first, so a null leaves an empty list and no old element survives.
    type.resize(target, 0);
    if (value.kind == Value::Kind::Null) return;
    Expect(value, Value::Kind::Node);
    const Node& node = _nodes[static_cast<std::size_t>(value.node)];
    if (type.kind == ValueKind::Array) return FillElements(type, target, node, node.length);
    // .NET saves a list as an object with an array and a count. The array may have spare room:
    // _size 3 with _items of length 4 gives three elements.
    auto *items = Find(node, "_items"), *size = Find(node, "_size");
    if (!items || !size || size->kind != Value::Kind::Number) Fail("a list without its items");
    const Value& array = Follow(*items);
    if (array.kind != Value::Kind::Node) Fail("a list without its items");
    FillElements(type, target, _nodes[static_cast<std::size_t>(array.node)],
                 static_cast<std::int32_t>(size->number));
}

void BinaryReader::FillElements(const ValueType& type, void* target, const Node& array, std::int32_t count) {
    // A node with members is an object, not an array. The count is checked against the array
    // before it is charged to the budget.
    if (array.members || count < 0 || count > array.length || (_room -= count) < 0)
        Fail("a list of impossible length");
    type.resize(target, static_cast<std::size_t>(count));
    // Places rise, so the loop can stop at the first one past count. With places 0 and 3 and a
    // count of 3, only the first value is copied, and elements 1 and 2 stay as resize made them.
    for (std::size_t i = 0; i < array.values.size() && array.places[i] < count; ++i)
        FillValue(*type.element, type.at(target, static_cast<std::size_t>(array.places[i])),
                  Follow(array.values[i]));
}

} // namespace Quillmere

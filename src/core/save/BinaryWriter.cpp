/*
 * Turns a tree of records into one binary message: a header, the library name, the root object,
 * what the root leads to, and an end mark. Write drives it. Plain values go out in place, but for
 * a list, an array or a shared record WriteValue puts just a reference and leaves the target in
 * _pending, which Write empties from the front. Ids come from one counter, _nextId, while _records
 * and _classes remember what already has one. Those maps are not cleared at the end, so a message
 * takes a fresh writer.
 */
#include "core/save/BinaryWriter.h"

#include "engine/data/DateTime.h"
#include "engine/data/Letters.h"

namespace Quillmere {

using namespace BinaryFormat;

namespace {

constexpr int RootId = 1, LibraryId = 2;

// None doubles as the answer "not a primitive", on which IsPrimitive rests. An enumeration gets
// None too, and so goes out as a small object of its own.
Primitive PrimitiveOf(ValueKind kind) {
    switch (kind) {
    case ValueKind::Bool: return Primitive::Boolean;
    case ValueKind::Int: return Primitive::Int32;
    case ValueKind::Long: return Primitive::Int64;
    case ValueKind::Float: return Primitive::Single;
    case ValueKind::Double: return Primitive::Double;
    case ValueKind::Char: return Primitive::Char;
    case ValueKind::Date: return Primitive::DateTime;
    default: return Primitive::None;
    }
}

bool IsPrimitive(const ValueType& type) { return PrimitiveOf(type.kind) != Primitive::None; }

std::string ElementName(const ValueType& type) {
    return type.kind == ValueKind::Enum ? type.enumeration().name : type.type().name;
}

// The element's full name stands inside the list's name, followed by its library. A list of Int
// gives List`1[[System.Int32, and then SystemLibraryName, while a list of records names
// LibraryName instead.
std::string ListName(const ValueType& list) {
    const ValueType& element = *list.element;
    std::string inner = element.kind == ValueKind::Int    ? std::string("System.Int32, ") + SystemLibraryName
                        : element.kind == ValueKind::Text ? std::string("System.String, ") + SystemLibraryName
                                                          : ElementName(element) + ", " + LibraryName;
    return "System.Collections.Generic.List`1[[" + inner + "]]";
}

// Wall-clock ticks with the kind in the top two bits.
std::int64_t RawDate(const DateTime& date) {
    // Unsigned, because the kind may reach the sign bit: kind 2 shifted by 62 is 2^63, which makes
    // the result negative. The ticks must stay below 2^62, or they would run into the kind.
    return static_cast<std::int64_t>(static_cast<std::uint64_t>(date.ticks) |
                                     (static_cast<std::uint64_t>(date.kind) << 62));
}

} // namespace

std::string BinaryWriter::Write(const TypeInfo& type, const Record& root) {
    _out.reserve(128 << 10);
    Put(RecordType::Header);
    // Put copies the bytes of its argument, so the argument's type sets the width. As int, these
    // four numbers take four bytes each.
    for (int number : {RootId, -1, 1, 0}) Put(number);
    Put(RecordType::Library);
    Put(LibraryId);
    PutText(LibraryName);

    _nextId = LibraryId + 1;
    // Entered before anything is written, so that a shared reference back to the root finds id 1
    // instead of queueing the root again.
    _records[&root] = RootId;
    WriteRecord(RootId, type, &root);
    while (!_pending.empty()) {
        // A copy, since pop_front destroys the entry, and the calls below add new ones to the same
        // queue.
        Pending next = _pending.front();
        _pending.pop_front();
        // A list passes through here twice: first as the list object, then, with items set, as the
        // array that holds its elements.
        if (next.record)
            WriteRecord(next.id, *next.record, next.value);
        else if (next.items || next.list->kind == ValueKind::Array)
            WriteArray(next.id, *next.list, next.value);
        else
            WriteList(next.id, *next.list, next.value);
    }
    Put(RecordType::End);
    return std::move(_out);
}

// On false nothing was written, and the caller must describe the class under this id. On true the
// head is complete and the values must follow at once. The key is an address, so two equal
// ValueTypes in different places are each described in full.
bool BinaryWriter::WriteKnownClass(int id, const void* key) {
    auto [known, added] = _classes.try_emplace(key, id);
    if (added) return false;
    Put(RecordType::ClassWithId);
    Put(id);
    Put(known->second);
    return true;
}

void BinaryWriter::WriteRecord(int id, const TypeInfo& type, const void* object) {
    if (!WriteKnownClass(id, &type)) {
        Put(RecordType::ClassWithTypes);
        Put(id);
        PutText(type.name);
        WriteMemberTypes(type);
        Put(LibraryId);
    }
    WriteMembers(type, object);
}

// Three passes over the same fields: all names, then all types, then all details. Values later
// carry no names, so AllFields must give the fields in the order of WriteMembers, the base's
// first.
void BinaryWriter::WriteMemberTypes(const TypeInfo& type) {
    auto fields = type.AllFields();
    Put(static_cast<std::int32_t>(fields.size()));
    for (auto* field : fields) PutText(field->name);
    for (auto* field : fields) WriteMemberType(*field->type);
    for (auto* field : fields) WriteTypeDetail(*field->type);
}

void BinaryWriter::WriteMemberType(const ValueType& type) {
    if (IsPrimitive(type)) return Put(MemberType::Primitive);
    switch (type.kind) {
    case ValueKind::Text: return Put(MemberType::Text);
    case ValueKind::Event:
    case ValueKind::List: return Put(MemberType::SystemClass);
    case ValueKind::Array:
        if (IsPrimitive(*type.element)) return Put(MemberType::PrimitiveArray);
        return Put(type.element->kind == ValueKind::Text ? MemberType::TextArray : MemberType::Class);
    default: return Put(MemberType::Class);
    }
}

// Must branch just as WriteMemberType does, since the type written there decides what is expected
// here. Text and arrays of text have no detail, so nothing at all is put for them.
void BinaryWriter::WriteTypeDetail(const ValueType& type) {
    if (IsPrimitive(type)) return Put(PrimitiveOf(type.kind));
    if (type.kind == ValueKind::Text) return;
    if (type.kind == ValueKind::Event) return PutText("System.Action");
    if (type.kind == ValueKind::List) return PutText(ListName(type));
    if (type.kind == ValueKind::Array && IsPrimitive(*type.element))
        return Put(PrimitiveOf(type.element->kind));
    if (type.kind == ValueKind::Array && type.element->kind == ValueKind::Text) return;
    PutText(type.kind == ValueKind::Array ? ElementName(*type.element) + "[]" : ElementName(type));
    Put(LibraryId);
}

void BinaryWriter::WriteMembers(const TypeInfo& type, const void* object) {
    if (type.base) WriteMembers(*type.base, object);
    for (const FieldInfo& field : type.fields) WriteValue(*field.type, field.In(object));
}

// Primitives go out bare, without a head, as the class or array description has already told their
// type. The other kinds begin with a record type of their own.
void BinaryWriter::WriteValue(const ValueType& type, const void* value) {
    switch (type.kind) {
    case ValueKind::Bool: return Put(static_cast<std::uint8_t>(*static_cast<const bool*>(value)));
    case ValueKind::Int: return Put(*static_cast<const std::int32_t*>(value));
    case ValueKind::Long: return Put(*static_cast<const std::int64_t*>(value));
    case ValueKind::Float: return Put(*static_cast<const float*>(value));
    case ValueKind::Double: return Put(*static_cast<const double*>(value));
    case ValueKind::Char: _out += Letters::ToUtf8({static_cast<const char16_t*>(value), 1}); return;
    case ValueKind::Date: return Put(RawDate(*static_cast<const DateTime*>(value)));
    case ValueKind::Text: return PutTextObject(*static_cast<const std::string*>(value));
    case ValueKind::Enum:
        return WriteEnumeration(type.enumeration(), *static_cast<const std::int32_t*>(value));
    case ValueKind::Shared: return WriteReference(type.type(), *static_cast<const AnyShared*>(value));
    // A struct stands inside its owner, so it is written here and now, under a negative id. The
    // counter still moves on, which keeps the number from being used again.
    case ValueKind::Struct: return WriteRecord(-_nextId++, type.type(), value);
    case ValueKind::List:
    case ValueKind::Array:
        Put(RecordType::Reference);
        // The reference and the queue entry must carry the same id, so the counter moves only in
        // the push. The entry keeps bare pointers to the value and its type, and both must stay
        // where they are until Write reaches it.
        Put(_nextId);
        _pending.push_back({_nextId++, value, nullptr, &type, false});
        return;
    default: return Put(RecordType::Null);
    }
}

void BinaryWriter::WriteReference(const TypeInfo& declared, const AnyShared& shared) {
    const Record* record = shared.GetRecord();
    if (!record) return Put(RecordType::Null);
    // What has one owner stands in one place, and need not be remembered.
    int id = shared.IsOnlyOwner() ? _nextId : _records.try_emplace(record, _nextId).first->second;
    // Equal means new. With _nextId at 7, a record already known as 4 gives 4, and just the
    // reference is put; an unknown one gives 7 and is queued.
    if (id == _nextId) {
        const TypeInfo& type = TypeRegistry::Instance().Of(*record, declared);
        _pending.push_back({_nextId++, record, &type, nullptr, false});
    }
    Put(RecordType::Reference);
    Put(id);
}

// Written in place as an object with the single member value__. After the first of its kind, the
// head from WriteKnownClass and the number are enough.
void BinaryWriter::WriteEnumeration(const EnumInfo& info, int value) {
    int id = -_nextId++;
    if (!WriteKnownClass(id, &info)) {
        Put(RecordType::ClassWithTypes);
        Put(id);
        PutText(info.name);
        Put(1);
        PutText("value__");
        Put(MemberType::Primitive);
        Put(Primitive::Int32);
        Put(LibraryId);
    }
    Put(value);
}

void BinaryWriter::WriteList(int id, const ValueType& list, const void* value) {
    if (!WriteKnownClass(id, &list)) {
        // A copy that passes for an array, used just to describe _items. It ends with this block,
        // so the queue entry below points to the list itself and sets items instead.
        ValueType items = list;
        items.kind = ValueKind::Array;
        Put(RecordType::SystemClassWithTypes);
        Put(id);
        PutText(ListName(list));
        Put(3);
        for (const char* name : {"_items", "_size", "_version"}) PutText(name);
        WriteMemberType(items);
        Put(MemberType::Primitive);
        Put(MemberType::Primitive);
        WriteTypeDetail(items);
        Put(Primitive::Int32);
        Put(Primitive::Int32);
    }
    Put(RecordType::Reference);
    Put(_nextId);
    _pending.push_back({_nextId++, value, nullptr, &list, true});
    // WriteArray counts the same value again later, so the list must not change in between, or
    // _size and the array's length would differ.
    Put(static_cast<std::int32_t>(list.count(value)));
    Put(0);
}

void BinaryWriter::WriteArray(int id, const ValueType& list, const void* value) {
    const ValueType& element = *list.element;
    auto length = static_cast<std::int32_t>(list.count(value));
    Put(IsPrimitive(element)              ? RecordType::PrimitiveArray
        : element.kind == ValueKind::Text ? RecordType::TextArray
                                          : RecordType::Array);
    Put(id);
    if (!IsPrimitive(element) && element.kind != ValueKind::Text) {
        // One byte, hence the explicit type; a plain 0 would take four and shift all that follows.
        Put(std::uint8_t{0}); // of one dimension
        Put(1);
    }
    Put(length);
    if (IsPrimitive(element)) {
        Put(PrimitiveOf(element.kind));
    } else if (element.kind != ValueKind::Text) {
        Put(MemberType::Class);
        PutText(ElementName(element));
        Put(LibraryId);
    }
    // The cast serves at, which takes a pointer that is not const; WriteValue receives the element
    // as const again.
    for (std::int32_t i = 0; i < length; ++i)
        WriteValue(element, list.at(const_cast<void*>(value), static_cast<std::size_t>(i)));
}

// A length of 300 gives 0xAC, its low seven bits 0x2C with the mark for more, and then 0x02. An
// empty text still takes one byte, a zero, which is why the test stands at the end of the loop.
void BinaryWriter::PutText(std::string_view text) {
    for (std::size_t length = text.size();; length >>= 7) { // seven bits a byte, the lowest first
        Put(static_cast<std::uint8_t>((length & 0x7F) | (length > 0x7F ? 0x80 : 0)));
        if (length <= 0x7F) break;
    }
    _out += text;
}

// The id is used up but not remembered, so equal texts are written out each time. An empty text is
// an object of length 0, not a null.
void BinaryWriter::PutTextObject(std::string_view text) {
    Put(RecordType::Text);
    Put(_nextId++);
    PutText(text);
}

} // namespace Quillmere

#pragma once

#include "core/save/BinaryFormat.h"
#include "engine/data/DataError.h"
#include "engine/data/TypeRegistry.h"

#include <string_view>
#include <unordered_map>
#include <vector>

namespace Quillmere {

// Reads one message of the save format into a record. Members are found by name: what the file lacks
// keeps its value, what the record lacks is passed over. Whatever is damaged throws DataError, and
// memory stays in proportion to the input.
class BinaryReader {
public:
    explicit BinaryReader(std::string_view data) : _data(data) {}
    void Read(const TypeInfo& type, Record& root);
    std::vector<int> ObjectIds() const; // as they stand in the file

private:
    using RecordType = BinaryFormat::RecordType;
    using MemberType = BinaryFormat::MemberType;
    using Primitive = BinaryFormat::Primitive;

    struct Member {
        std::string name;
        MemberType type;
        Primitive primitive;
    };
    struct Value {
        enum class Kind { Null, Number, Real, Text, Node, Reference } kind = Kind::Null;
        std::int64_t number = 0;
        double real = 0;
        std::string_view text;
        int node = -1;
    };
    // An object or array as it stands in the file; runs of nulls take no room.
    struct Node {
        const std::vector<Member>* members = nullptr;
        std::size_t first = 0;            // of an object's values in _members
        std::vector<Value> values;        // of an array
        std::vector<std::int32_t> places; // where they stand in it
        std::int32_t length = 0;          // of an array
        Shared<Record> record;            // once it was made
    };

    // First the file, as it stands.
    void ReadMessage();
    Value ReadRecord(int depth);
    Value ReadObject(RecordType type, int depth);
    void ReadObjectValues(int node, int depth);
    Value ReadArray(RecordType type, int depth);
    void ReadElements(int node, MemberType type, Primitive primitive, int depth);
    Value ReadPrimitive(Primitive primitive);
    std::vector<Member> ReadMembers();
    Primitive ReadTypeDetail(MemberType type);
    int AddNode(int id);

    // Then into the records.
    void Fill(const TypeInfo& type, void* object, int node);
    void FillValue(const ValueType& type, void* target, const Value& value);
    void FillNumber(ValueKind kind, void* target, const Value& value);
    void FillText(std::string& target, const Value& value);
    void FillEnumeration(std::int32_t& target, const Value& value);
    void FillShared(const ValueType& type, AnyShared& target, const Value& value);
    void FillList(const ValueType& type, void* target, const Value& value);
    void FillElements(const ValueType& type, void* target, const Node& array, std::int32_t count);
    static void Expect(const Value& value, Value::Kind kind);
    const Value& Follow(const Value& value) const;
    const Value* Find(const Node& node, std::string_view member) const;

    template <class T> T Take();
    std::string_view TakeText();
    std::string_view TakeBytes(std::size_t count);
    [[noreturn]] static void Fail(const char* what);

    std::string_view _data;
    std::size_t _at = 0;
    std::vector<Node> _nodes;
    std::vector<Value> _members;
    std::unordered_map<int, std::vector<Member>> _classes; // by the id of the object that told them
    std::unordered_map<int, Value> _objects;               // by id
    int _rootId = 0;
    std::int64_t _room = 0; // elements and letters that may still be made
};

} // namespace Quillmere

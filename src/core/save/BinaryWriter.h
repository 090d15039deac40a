#pragma once

#include "core/save/BinaryFormat.h"
#include "engine/data/TypeRegistry.h"

#include <deque>
#include <string>
#include <unordered_map>

namespace Quillmere {

// Writes a tree of records as one message of the save format. Members refer to objects, which follow
// level by level; a record that stands in two places is written once.
class BinaryWriter {
public:
    std::string Write(const TypeInfo& type, const Record& root);

private:
    using RecordType = BinaryFormat::RecordType;
    using MemberType = BinaryFormat::MemberType;
    using Primitive = BinaryFormat::Primitive;

    struct Pending {
        int id;
        const void* value;
        const TypeInfo* record; // or none, and then
        const ValueType* list;  // a list or an array
        bool items;             // the inner array of a list
    };

    void WriteRecord(int id, const TypeInfo& type, const void* object);
    void WriteMembers(const TypeInfo& type, const void* object);
    void WriteValue(const ValueType& type, const void* value);
    void WriteList(int id, const ValueType& list, const void* value);
    void WriteArray(int id, const ValueType& list, const void* value);
    void WriteEnumeration(const EnumInfo& info, int value);
    void WriteReference(const TypeInfo& declared, const AnyShared& shared);
    void WriteMemberTypes(const TypeInfo& type);
    void WriteMemberType(const ValueType& type);
    void WriteTypeDetail(const ValueType& type);

    // A class is told in full once; later objects name the first one. True when it was told before.
    bool WriteKnownClass(int id, const void* key);

    void Put(auto number) { _out.append(reinterpret_cast<const char*>(&number), sizeof(number)); }
    void PutText(std::string_view text);
    void PutTextObject(std::string_view text);

    std::string _out;
    std::deque<Pending> _pending;
    std::unordered_map<const Record*, int> _records; // that may stand in several places
    std::unordered_map<const void*, int> _classes;   // TypeInfo, EnumInfo or a list's ValueType
    // 1 is the root, 2 the library. Objects in their place have negative ones, which some readers take for
    // positive: so all count together.
    int _nextId = 2;
};

} // namespace Quillmere

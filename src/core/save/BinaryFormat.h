/*
 * Names the tag bytes of .NET's binary serialization format, in which the save is kept. The
 * numbers are what stands in the stream, so changing one makes existing saves unreadable.
 */
#pragma once

#include "core/Quillmere.h"

#include <cstdint>

namespace Quillmere::BinaryFormat {

// Records of the save's stream.
enum class RecordType : std::uint8_t {
    Header = 0,
    ClassWithId = 1,
    SystemClass = 2,
    Class = 3,
    SystemClassWithTypes = 4,
    ClassWithTypes = 5,
    Text = 6,
    Array = 7,
    TypedPrimitive = 8,
    Reference = 9,
    Null = 10,
    End = 11,
    Library = 12,
    ShortNulls = 13,
    Nulls = 14,
    PrimitiveArray = 15,
    ObjectArray = 16,
    TextArray = 17
};

// What a member may hold.
enum class MemberType : std::uint8_t {
    Primitive = 0,
    Text = 1,
    Object = 2,
    SystemClass = 3,
    Class = 4,
    ObjectArray = 5,
    TextArray = 6,
    PrimitiveArray = 7
};

enum class Primitive : std::uint8_t {
    // Also what BinaryReader returns for members that carry no primitive type; it refuses to read
    // a value of it.
    None = 0,
    Boolean = 1,
    Byte = 2,
    Char = 3,
    Decimal = 5,
    Double = 6,
    Int16 = 7,
    Int32 = 8,
    Int64 = 9,
    SByte = 10,
    Single = 11,
    TimeSpan = 12,
    DateTime = 13,
    UInt16 = 14,
    UInt32 = 15,
    UInt64 = 16,
    Null = 17,
    Text = 18
};

// BinaryReader steps over library names without comparing them, so neither text affects reading.
inline constexpr const char* LibraryName = "Quillmere, Version=0.0.0.0, Culture=neutral, PublicKeyToken=null";
inline constexpr const char* SystemLibraryName =
    "mscorlib, Version=4.0.0.0, Culture=neutral, PublicKeyToken=b77a5c561934e089";

} // namespace Quillmere::BinaryFormat

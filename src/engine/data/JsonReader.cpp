/*
 * Parses JSON text and lays it over live objects, guided by their type descriptions. Read walks
 * the document twice through the same functions, first with a null target that only checks, then
 * with the real object. ReadFields finds the described field for each key and hands its value to
 * ReadValue, which converts it or goes back into ReadFields, ReadShared or ReadList for what is
 * nested. A chain of JsonPlace values on the stack follows the descent, so that an error can name
 * the spot.
 */
#include "engine/data/JsonReader.h"

#include "engine/data/DateTime.h"
#include "engine/data/Letters.h"
#include "engine/data/Resources.h"

#include <fmt/format.h>
#include <nlohmann/json.hpp>

#include <array>
#include <cctype>
#include <limits>

namespace Engine {

namespace {

// Refuses what would exhaust the stack of whoever walks it, or take long: each key of an object is
// compared with all before it.
class Limits {
public:
    // The parser reports a key with the depth inside its object, but the start and end of an
    // object with the depth around it. The keys of an object that ends at depth 0 were thus
    // counted at index 1.
    bool operator()(int depth, Json::parse_event_t event, Json&) {
        if (depth >= Deepest) throw DataError("nested too deep");
        int& keys = _keys[static_cast<std::size_t>(depth)]; // of the object around it
        // Cleared for the next object at the same depth; otherwise the keys of all siblings in a
        // list would add up to one sum. The highest index is 99 + 1, hence the extra element in
        // the array.
        if (event == Json::parse_event_t::object_end) _keys[static_cast<std::size_t>(depth) + 1] = 0;
        if (event == Json::parse_event_t::key && ++keys > MostKeys) throw DataError("too many keys");
        return true;
    }

private:
    static constexpr int Deepest = 100, MostKeys = 10'000;
    std::array<int, Deepest + 1> _keys{};
};

std::int64_t ReadWhole(const Json& json, std::int64_t min, std::int64_t max, const JsonPlace& place) {
    // Numbers above the signed range are held as unsigned and would turn negative in the
    // conversion below, so they are refused first. A number written with a fraction or exponent,
    // such as 1.0, is no integer here and is refused too.
    if (json.is_number_integer() &&
        !(json.is_number_unsigned() && json.get<std::uint64_t>() > static_cast<std::uint64_t>(max))) {
        auto number = json.get<std::int64_t>();
        if (number >= min && number <= max) return number;
    }
    place.Expected("a whole number", json);
}

// The target must really be a T, as nothing checks the cast. On the checking pass value is null
// and the converted result is dropped.
template <class T> void Put(void* value, T read) {
    if (value) *static_cast<T*>(value) = std::move(read);
}

// A number is taken as it is, within the range of int, without looking for a member that has it;
// only a name has to be known.
int ReadEnumeration(const EnumInfo& info, const Json& json, const JsonPlace& place) {
    if (!json.is_string())
        return static_cast<int>(
            ReadWhole(json, std::numeric_limits<int>::min(), std::numeric_limits<int>::max(), place));
    if (auto* member = info.Find(json.get_ref<const std::string&>())) return member->value;
    place.Expected("a name of " + info.name, json);
}

// "#1F2A44" gives 31/255, 42/255 and 68/255 with alpha 1; two more digits set the alpha. What is
// no string becomes an empty text and fails the length test, so channel only ever sees checked
// digits.
Color ReadColor(const Json& json, const JsonPlace& place) {
    const std::string text = json.is_string() ? json.get<std::string>() : "";
    bool hex = (text.size() == 7 || text.size() == 9) && text[0] == '#' &&
               text.find_first_not_of("0123456789abcdefABCDEF", 1) == text.npos;
    if (!hex) place.Expected("a colour such as \"#1F2A44\"", json);
    auto channel = [&](std::size_t at) {
        return static_cast<float>(std::stoi(text.substr(at, 2), nullptr, 16)) / 255;
    };
    return {channel(1), channel(3), channel(5), text.size() == 9 ? channel(7) : 1};
}

// A whole number is the binary form of a date, a string its written form. A string that does not
// parse falls through to the same error as a value of the wrong kind.
DateTime ReadDate(const Json& json, const JsonPlace& place) {
    if (json.is_number_integer()) return DateTime::FromBinary(json.get<std::int64_t>());
    try {
        if (json.is_string()) return DateTime::Parse(json.get_ref<const std::string&>());
    } catch (const std::invalid_argument&) {
    }
    place.Expected("a date", json);
}

// A letter is one UTF-16 unit, given as its number or as a string. A character that needs a
// surrogate pair has size 2 and is refused.
char16_t ReadLetter(const Json& json, const JsonPlace& place) {
    if (json.is_number()) return static_cast<char16_t>(ReadWhole(json, 0, 0xFFFF, place));
    auto text = json.is_string() ? Letters::ToUtf16(json.get_ref<const std::string&>()) : std::u16string();
    if (text.size() != 1) place.Expected("one letter", json);
    return text[0];
}

// `{ "TutorialGameLevel": { ... } }` where a Tutorial is expected names the class to make.
const TypeInfo* NamedClass(const TypeInfo& declared, const Json& json) {
    // An empty key is harmless here, since its element 0 is the terminating zero, which is not
    // upper case.
    if (json.size() != 1 || !std::isupper(static_cast<unsigned char>(json.begin().key()[0]))) return nullptr;
    // A field of the declared class wins over a class of the same name.
    if (declared.FindField(json.begin().key())) return nullptr;
    auto* named = TypeRegistry::Instance().Find(json.begin().key());
    // An unknown or unrelated class gives null as well; the object is then read as plain fields,
    // where a strict reader refuses the key.
    return named && named->Is(declared) ? named : nullptr;
}

} // namespace

Json ParseJson(std::string_view text, const std::string& file) {
    try {
        // The last two arguments make errors throw and let comments pass. Each parse gets fresh
        // Limits, so no counts carry over.
        return Json::parse(text, Limits(), true, true);
    } catch (const std::exception& error) {
        throw DataError(file + ": " + error.what());
    }
}

// Built from the outermost place inwards. The first name is the file, the next follows ": ",
// deeper ones follow ".", and an item adds only its index. Each place points to its outer one and
// views its name, so both must outlive it.
std::string JsonPlace::Text() const {
    if (!outer) return std::string(name);
    if (index >= 0) return fmt::format("{}[{}]", outer->Text(), index);
    return fmt::format("{}{}{}", outer->Text(), outer->outer ? "." : ": ", name);
}

void JsonPlace::Expected(std::string_view what, const Json& found) const {
    // Bytes that are not valid UTF-8 are replaced, because a plain dump would throw its own error
    // in place of this message.
    std::string text = found.dump(-1, ' ', false, Json::error_handler_t::replace);
    if (text.size() > 60) text = text.substr(0, 60) + "...";
    throw DataError(fmt::format("{}: expected {}, found {}", Text(), what, text));
}

Vector2 ReadVector(const Json& json, const JsonPlace& place) {
    if (json.is_number()) return {json.get<float>(), json.get<float>()};
    if (!json.is_array() || json.size() != 2 || !json[0].is_number() || !json[1].is_number())
        place.Expected("[x, y]", json);
    return {json[0].get<float>(), json[1].get<float>()};
}

void JsonReader::Read(const TypeInfo& type, void* object, const Json& fields) {
    Read(type, object, fields, JsonPlace{nullptr, _file});
}

void JsonReader::Read(const TypeInfo& type, void* object, const Json& fields, const JsonPlace& place) {
    // No target, so this pass only checks; a wrong value found here leaves the object untouched.
    ReadFields(type, nullptr, fields, place);
    ReadFields(type, object, fields, place);
}

void JsonReader::ReadFields(const TypeInfo& type, void* object, const Json& fields, const JsonPlace& place) {
    if (!fields.is_object()) place.Expected("the fields of " + type.name, fields);
    for (const auto& [name, value] : fields.items()) {
        const FieldInfo* field = type.FindField(name);
        if (field)
            ReadValue(*field->type, object ? field->In(object) : nullptr, value, place.Field(name));
        else if (!isForeign)
            throw DataError(fmt::format("{}: {} has no field \"{}\"", place.Text(), type.name, name));
    }
}

void JsonReader::ReadValue(const ValueType& type, void* value, const Json& json, const JsonPlace& place) {
    switch (type.kind) {
    case ValueKind::Bool:
        if (!json.is_boolean()) place.Expected("true or false", json);
        return Put(value, json.get<bool>());
    case ValueKind::Int:
        return Put(value,
                   static_cast<std::int32_t>(ReadWhole(json, std::numeric_limits<std::int32_t>::min(),
                                                       std::numeric_limits<std::int32_t>::max(), place)));
    case ValueKind::Long:
        return Put(value, ReadWhole(json, std::numeric_limits<std::int64_t>::min(),
                                    std::numeric_limits<std::int64_t>::max(), place));
    case ValueKind::Float:
        if (!json.is_number()) place.Expected("a number", json);
        return Put(value, json.get<float>());
    case ValueKind::Double:
        if (!json.is_number()) place.Expected("a number", json);
        return Put(value, json.get<double>());
    case ValueKind::Char: return Put(value, ReadLetter(json, place));
    case ValueKind::Text:
        if (!json.is_string() && !json.is_null()) place.Expected("a text", json);
        return Put(value, json.is_null() ? std::string() : json.get<std::string>());
    case ValueKind::Date: return Put(value, ReadDate(json, place));
    // Whatever stands there is passed over.
    case ValueKind::Event: return;
    case ValueKind::Enum: return Put(value, ReadEnumeration(type.enumeration(), json, place));
    case ValueKind::Vector: return Put(value, ReadVector(json, place));
    case ValueKind::Colour: return Put(value, ReadColor(json, place));
    case ValueKind::Struct: return ReadFields(type.type(), value, json, place);
    case ValueKind::Shared: return ReadShared(type, value, json, place);
    case ValueKind::Reference:
        if (json.is_null()) return; // as it is written
        // A reader without a readReference refuses each reference that is not null, already on the
        // checking pass.
        if (!readReference || !json.is_string()) place.Expected("the name of an object", json);
        if (value) readReference(type, value, json.get_ref<const std::string&>(), place);
        return;
    case ValueKind::List:
    case ValueKind::Array: return ReadList(type, value, json, place);
    }
}

void JsonReader::ReadShared(const ValueType& type, void* value, const Json& json, const JsonPlace& place) {
    auto* shared = static_cast<AnyShared*>(value);
    // A strict reader lets go of the record on null, a foreign one keeps it.
    if (json.is_null()) return shared && !isForeign ? void(*shared = AnyShared()) : void();
    if (json.is_string()) {
        // The checking pass of a strict reader does not load the path; one that cannot be loaded
        // later leaves the field absent.
        if (!shared && !isForeign) return;
        AnyShared named = Resources::Load(type.type(), json.get_ref<const std::string&>());
        // A foreign document is loaded on the checking pass too, so that a bad path is refused
        // before the field is overwritten.
        if (isForeign && !named.GetRecord()) place.Expected("the path of a " + type.type().name, json);
        if (shared) *shared = std::move(named);
        return;
    }
    if (!json.is_object()) place.Expected("a record or a resource path", json);

    const TypeInfo* named = NamedClass(type.type(), json);
    const Json& fields = named ? json.begin().value() : json;
    Record* record = shared ? shared->GetRecord() : nullptr;
    const TypeInfo* present = record ? &TypeRegistry::Instance().Of(*record, type.type()) : nullptr;
    // The class named in the document comes first, then that of the record already there, then the
    // declared one. A document without a name thus keeps an heir that is present.
    const TypeInfo* wanted = named ? named : present ? present : &type.type();
    // Only a missing record or one of another class is replaced. Otherwise the fields change in
    // place, and the other holders of the record see it.
    if (shared && present != wanted) {
        if (!wanted->newRecord) throw DataError(place.Text() + ": " + wanted->name + " cannot be made");
        *shared = AnyShared(wanted->newRecord());
        record = shared->GetRecord();
    }
    ReadFields(*wanted, record, fields, place);
}

void JsonReader::ReadList(const ValueType& type, void* value, const Json& json, const JsonPlace& place) {
    if (!json.is_array() && !json.is_null()) place.Expected("a list", json);
    if (value) {
        // Emptied first, so that the new items are not laid over old ones and no record of the old
        // list is changed. A null document has size 0 and leaves the list empty.
        type.resize(value, 0);
        type.resize(value, json.size());
    }
    std::size_t count = 0;
    for (std::size_t i = 0; i < json.size(); ++i) {
        if (isForeign && json[i].is_null() && type.element->kind == ValueKind::Shared) continue;
        // count falls behind i once a null is left out: for [A, null, B] the records go to slots 0
        // and 1, and the last resize trims the list to 2. Messages keep the index of the document.
        ReadValue(*type.element, value ? type.at(value, count++) : nullptr, json[i], place.Item(i));
    }
    if (value) type.resize(value, count);
}

// A syntax error throws before the object is touched. The reader is strict and has no
// readReference, so only null is accepted for a reference.
void ReadJson(std::string_view text, const TypeInfo& type, void* object, const std::string& file) {
    JsonReader(file).Read(type, object, ParseJson(text, file));
}

} // namespace Engine

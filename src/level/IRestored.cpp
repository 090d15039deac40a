/*
 * Turns JSON text back into a live record by filling its mirror first.
 */
#include "level/IRestored.h"

#include "core/save/MendRecord.h"
#include "engine/data/JsonReader.h"
#include "engine/data/TypeRegistry.h"

#include <nlohmann/json.hpp>

namespace Quillmere {

void ReadRestored(IRestored& record, const std::string& json, const std::string& place) {
    record.Reset();
    JsonReader reader(place);
    reader.isForeign = true;
    // Taken only after Reset, which may replace the mirror object, as GeneralCoreInfo does.
    auto mirror = record.SerializableObject();
    reader.Read(TypeRegistry::Instance().Of(*mirror), mirror.Find(), ParseJson(json, place));
    MendRecord(TypeRegistry::Instance().Of(*mirror), *mirror);
    record.Restore();
}

} // namespace Quillmere

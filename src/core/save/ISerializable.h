#pragma once

namespace Quillmere {

// A runtime object that mirrors a saved record.
struct ISerializable {
    virtual ~ISerializable() = default;
    virtual void Serialize() = 0; // into its record, before each write of the save
    // Out of its record, after a copy from the cloud was laid into it.
    virtual void ReadRecord() {}
};

} // namespace Quillmere

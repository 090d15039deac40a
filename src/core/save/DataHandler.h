#pragma once

#include "core/Quillmere.h"
#include "engine/base/Callback.h"

namespace Quillmere {

class Data;

// Base of what keeps rules over a part of the save.
class DataHandler : public Entity {
public:
    virtual void Init(Shared<Data> data, Action saveAction) {
        _data = std::move(data);
        setDataDirty = std::move(saveAction);
        OnInitialize();
    }

protected:
    virtual void OnInitialize() {}

    Shared<Data> _data;
    Action setDataDirty; // writes the save
};

} // namespace Quillmere

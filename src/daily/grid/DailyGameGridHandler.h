#pragma once

#include "daily/grid/GridHandler.h"

namespace Quillmere {

// The grid of the daily screen, as large as the room there.
class DailyGameGridHandler : public GridHandler {
public:
    static void Describe(TypeBuilder& type);

protected:
    void SetupGrid(bool isCreateNew) override;

private:
    Ref<Object> _sizeContainer, _adaptiveHandlerHelper;
};

} // namespace Quillmere

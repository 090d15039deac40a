#pragma once

#include "cheats/BaseCheatsView.h"

namespace Quillmere {

// A view that shows for as long as its screen does.
class ScreenCheatsView : public BaseCheatsView {
public:
    static void Describe(TypeBuilder& type) { type.Base<BaseCheatsView>(); }

protected:
    virtual bool IsDue() const = 0; // asked while screens are there and nothing covers them
    void OnFrame() override;
};

} // namespace Quillmere

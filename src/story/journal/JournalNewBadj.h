#pragma once

#include "ui/NotificationBadj.h"

namespace Quillmere {

// Shows that a page holds something new.
class JournalNewBadj : public NotificationBadj {
public:
    static void Describe(TypeBuilder& type) { type.Base<NotificationBadj>(); }
    void SetElementCount(int value) {
        elementCount = value;
        SetVisible(value > 0);
    }
    void Clear() { SetElementCount(0); }

private:
    int elementCount = 0;
};

} // namespace Quillmere

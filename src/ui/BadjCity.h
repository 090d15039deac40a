#pragma once

#include "ui/NotificationBadj.h"

namespace Quillmere {

// The badge of the map.
class BadjCity : public NotificationBadj {
public:
    static void Describe(TypeBuilder& type) { type.Base<NotificationBadj>(); }
};

} // namespace Quillmere

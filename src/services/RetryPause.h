#pragma once

#include <algorithm>
#include <utility>

namespace Quillmere {

// How long to wait before something that failed is asked for again: a second, then each time longer, at most
// half a minute.
class RetryPause {
public:
    double Next() { return std::exchange(_seconds, std::min(_seconds * 2, 30.0)); }
    void Reset() { _seconds = 1; }

private:
    double _seconds = 1;
};

} // namespace Quillmere

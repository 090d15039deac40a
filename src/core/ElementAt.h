#pragma once

#include <cstddef>

namespace Quillmere {

// The element at that place, or an empty one outside the list.
template <class List> typename List::value_type ElementAt(const List& list, int index) {
    bool there = index >= 0 && static_cast<std::size_t>(index) < list.size();
    return there ? list[static_cast<std::size_t>(index)] : typename List::value_type();
}

} // namespace Quillmere

#pragma once

#include "ui/UIMonoBehaviour.h"

namespace Quillmere {

// The view of one entry of a long list. It is used for another entry once it has scrolled out.
template <class T> class ExpandableListItem : public UIMonoBehaviour {
public:
    virtual void Setup(const T& data, bool isExpanded) = 0;
};

} // namespace Quillmere

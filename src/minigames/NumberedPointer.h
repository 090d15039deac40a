#pragma once

#include "minigames/Pointer.h"

namespace Quillmere {

// One of several things to tap: tells its number.
class NumberedPointer : public Pointer {
public:
    static void Describe(TypeBuilder& type) { type.Base<Pointer>(); }
    void Init(int index, Callback<int> clickAction);

    // All things of a list, numbered by their place in it.
    template <class T> static void InitAll(const std::vector<Ref<T>>& things, Callback<int> clickAction) {
        for (std::size_t i = 0; i < things.size(); ++i)
            if (things[i]) things[i]->Init(static_cast<int>(i), clickAction);
    }

protected:
    virtual bool CanClick() const { return true; }

    int _index = 0;

private:
    Callback<int> _clickAction;
};

} // namespace Quillmere

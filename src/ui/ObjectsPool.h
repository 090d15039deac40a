#pragma once

#include "core/Quillmere.h"
#include "engine/objects/Object.h"

#include <vector>

namespace Quillmere {

// Copies of one object, used again and again; the first idle one in the order of their making.
class ObjectsPool {
public:
    ObjectsPool() = default;
    ObjectsPool(Ref<Object> original, Ref<Object> parent, int count = 0)
        : _original(std::move(original)), _parent(std::move(parent)) {
        for (int i = 0; i < count; ++i) Make()->SetActive(false);
    }

    Ref<Object> Take(Ref<Object> parent) {
        Ref<Object> object;
        for (const auto& one : _objects)
            if (one && !one->IsActive()) {
                object = one;
                break;
            }
        if (!object) object = Make();
        object->SetParent(std::move(parent), false);
        object->SetAsLastSibling();
        object->SetActive(true);
        return object;
    }
    template <class T> Ref<T> Take(Ref<Object> parent) { return Take(std::move(parent))->template Get<T>(); }

    void Return(const Ref<Object>& object) {
        object->SetActive(false);
        object->SetParent(_parent, false);
        object->SetScale(1);
    }
    void ReturnAll() {
        for (const auto& one : _objects)
            if (one && one->IsActive()) Return(one);
    }

private:
    Ref<Object> Make() { return _objects.emplace_back(Object::Copy(_original, _parent)); }

    Ref<Object> _original, _parent;
    std::vector<Ref<Object>> _objects;
};

} // namespace Quillmere

#pragma once

#include "engine/data/Enum.h"
#include "engine/ui/LayoutItem.h"

namespace Engine {

// Where children stand in the room they have.
ENUM(Corner, TopLeft, Top, TopRight, Left, Middle, Right, BottomLeft, Bottom, BottomRight)

// Base of what places its children or sizes its object. All layouts settle in one frame: inner ones
// first, so that outer ones know what they need, then with the room those gave, until nothing changes.
class Layout : public Component {
public:
    float left = 0, right = 0, top = 0, bottom = 0; // padding
    Corner align = Corner::TopLeft;

    static void Describe(TypeBuilder& type);

    virtual void Arrange() = 0;                // each frame, and at once for whom the places matter now
    Vector2 Needed() const { return _needed; } // by what it holds, with the padding
    bool Settle();                             // arranges; true when that changed a size

protected:
    void OnEnable() override;
    void OnDisable() override;

    struct Item {
        Ref<Object> object;
        LayoutItem::Wish wish;
    };
    const std::vector<Item>& Items(); // children that take part
    Rect Room() const;                // inside the padding
    Vector2 Padding() const { return {left + right, top + bottom}; }
    Vector2 AlignPart() const; // fractions of the free room, from the lower left corner
    void Need(Vector2 size);
    void Resize(Object& object, Vector2 size);
    void Place(Object& child, const Rect& area);

private:
    std::vector<Item> _items;
    Vector2 _needed;
    bool _changed = false;
};

} // namespace Engine

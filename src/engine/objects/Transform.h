#pragma once

#include "engine/base/Entity.h"
#include "engine/data/Geometry.h"

namespace Engine {

// Place of an object. A rectangle is laid out by its parent's rectangle: its anchors are fractions of
// that, its anchored position leads from the anchors' centre (weighted by the pivot) to its own pivot,
// and its size adds to what the anchors span. An object of the world has a position and no rectangle.
// Nothing is cached, so nothing can be stale. Units are canvas units below a canvas, else world units.
class Transform : public Entity {
public:
    static constexpr float UnitsPerWorldUnit = 216;

    bool IsRect() const { return _isRect; }
    Vector2 AnchorMin() const { return _anchorMin; }
    Vector2 AnchorMax() const { return _anchorMax; }
    Vector2 Pivot() const { return _pivot; }
    Vector2 AnchoredPosition() const { return _position; }
    Vector2 SizeDelta() const { return _size; } // beyond what the anchors span
    Vector2 Scale() const { return _scale; }
    float Rotation() const { return _rotation; } // degrees, counter-clockwise

    void SetIsRect(bool isRect) { _isRect = isRect; }
    void SetAnchors(Vector2 min, Vector2 max) { _anchorMin = min, _anchorMax = max; }
    void SetPivot(Vector2 pivot) { _pivot = pivot; }
    void SetAnchoredPosition(Vector2 position) { _position = position; }
    void SetSizeDelta(Vector2 size) { _size = size; }
    void SetScale(Vector2 scale) { _scale = scale; }
    void SetScale(float scale) { _scale = {scale, scale}; }
    void SetRotation(float degrees) { _rotation = degrees; }

    Vector2 Size() const; // whole, in own units
    void SetSize(Vector2 size);
    Rect LocalRect() const;        // around the pivot
    Vector2 LocalPosition() const; // from the parent's pivot to the own one
    void SetLocalPosition(Vector2 position);

    Matrix LocalMatrix() const; // own units into the parent's
    Matrix WorldMatrix() const; // own units into world units
    Vector2 WorldPosition() const { return ToWorld({}); }
    void SetWorldPosition(Vector2 position);
    Vector2 ToWorld(Vector2 local) const { return WorldMatrix().Apply(local); }
    Vector2 ToLocal(Vector2 world) const; // the origin when a scale is zero

protected:
    void CopyPlace(const Transform& other);

    Transform* _parentTransform = nullptr;

private:
    Vector2 AnchorPoint() const; // in the parent's units

    Vector2 _anchorMin{0.5f, 0.5f}, _anchorMax{0.5f, 0.5f}, _pivot{0.5f, 0.5f};
    Vector2 _position, _size{100, 100}, _scale{1, 1};
    float _rotation = 0;
    bool _isRect = true;
};

} // namespace Engine

/*
 * Works out sizes, positions and matrices from the stored place and the chain of parents, afresh
 * on each call. The setters solve the same sums backwards, so their result fits the parent as it
 * is at that moment.
 */
#include "engine/objects/Transform.h"

namespace Engine {

void Transform::CopyPlace(const Transform& other) {
    _anchorMin = other._anchorMin;
    _anchorMax = other._anchorMax;
    _pivot = other._pivot;
    _position = other._position;
    _size = other._size;
    _scale = other._scale;
    _rotation = other._rotation;
    _isRect = other._isRect;
}

Vector2 Transform::Size() const {
    if (!_isRect) return {};
    Vector2 spanned = _anchorMax - _anchorMin;
    if (!_parentTransform || spanned == Vector2{}) return _size;
    // In a parent of {400, 200}, anchors from {0, 0} to {1, 0} with a stored size of {-20, 50}
    // give {380, 50}.
    return _parentTransform->Size() * spanned + _size;
}

// Only the difference is added, which leaves the anchors' share alone: a width of 380 stored as
// -20 becomes 300 by storing -100.
void Transform::SetSize(Vector2 size) { _size += size - Size(); }

Rect Transform::LocalRect() const {
    Vector2 size = Size(), min = -(_pivot * size);
    return {min, min + size};
}

Vector2 Transform::AnchorPoint() const {
    if (!_isRect || !_parentTransform || !_parentTransform->_isRect) return {};
    Rect around = _parentTransform->LocalRect();
    // With anchors from 0 to 1, a pivot of 0.5 measures from the middle and a pivot of 0 from the
    // lower end.
    Vector2 anchor = _anchorMin + (_anchorMax - _anchorMin) * _pivot;
    return around.min + around.Size() * anchor;
}

Vector2 Transform::LocalPosition() const { return AnchorPoint() + _position; }

void Transform::SetLocalPosition(Vector2 position) { _position = position - AnchorPoint(); }

Matrix Transform::LocalMatrix() const { return Matrix::Place(LocalPosition(), _rotation, _scale); }

Matrix Transform::WorldMatrix() const {
    return _parentTransform ? _parentTransform->WorldMatrix() * LocalMatrix() : LocalMatrix();
}

void Transform::SetWorldPosition(Vector2 position) {
    SetLocalPosition(_parentTransform ? _parentTransform->ToLocal(position) : position);
}

Vector2 Transform::ToLocal(Vector2 world) const {
    Matrix matrix = WorldMatrix();
    return matrix.Invertible() ? matrix.Inverse().Apply(world) : Vector2{};
}

} // namespace Engine

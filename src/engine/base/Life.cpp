/*
 * Runs the list of links that hangs on a Life: new ones enter at the head, and ending takes them
 * off there until none is left.
 */
#include "engine/base/Life.h"

namespace Engine {

void LifeRef::EndLinks() const {
    // OnLifeEnd may destroy the owner of this LifeRef; the copy keeps the Life for the loop.
    LifeRef keep = *this;
    while (LifeLink* link = keep._life->links) {
        // Unlinked first, so that the loop moves on even if OnLifeEnd deletes the link.
        link->Unlink();
        link->OnLifeEnd();
    }
}

void LifeRef::End() {
    if (!Get()) return;
    _life->entity = nullptr;
    EndLinks();
}

void LifeLink::LinkTo(const LifeRef& life) {
    Unlink();
    _life = life;
    if (!life._life) return;
    _next = life._life->links;
    if (_next) _next->_previous = this;
    life._life->links = this;
}

void LifeLink::Unlink() {
    if (!_life.Known()) return;
    if (_next) _next->_previous = _previous;
    if (_previous)
        _previous->_next = _next;
    else
        _life._life->links = _next;
    _previous = _next = nullptr;
    _life = {};
}

} // namespace Engine

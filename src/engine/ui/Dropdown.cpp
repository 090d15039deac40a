/*
 * Builds its lines from the pattern at each opening and destroys them at each closing, so changed
 * options show the next time it opens. The caption follows the value in every frame, even when the
 * value was written directly, which raises no event.
 */
#include "engine/ui/Dropdown.h"

#include "engine/data/Fields.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Pointer.h"

namespace Engine {

void Dropdown::Describe(TypeBuilder& type) {
    FIELDS(type.Base<Component>(), Dropdown, options, value, caption, list, item);
}

void Dropdown::SetValue(int index) {
    // Choosing the same line again is silent. The index is not checked against the options.
    if (index == value) return;
    value = index;
    changed.Raise(index);
}

void Dropdown::OnPointerClick(const PointerEvent&) {
    if (!CanvasGroup::Allows(Host())) return;
    if (IsOpen())
        Close();
    else
        Open();
}

void Dropdown::Open() {
    for (int i = 0; i < static_cast<int>(options.size()); ++i) {
        auto line = Object::Copy(item, list);
        line->Host().SetName(options[static_cast<std::size_t>(i)]);
        line->GetDown<Text>()->text = line->Host().Name();
        // Each line keeps its own index by value, as the loop variable is gone when the tap comes.
        line->clicked.Add(this, [this, i] {
            SetValue(i);
            Close();
        });
        // The copy is hidden like its pattern, so it must be switched on.
        line->Host().SetActive(true);
        _lines.push_back(&line->Host());
    }
    list->SetActive(true);
}

void Dropdown::Close() {
    for (const auto& line : _lines) line->Destroy();
    _lines.clear();
    // Also runs on enabling, when there may be no list yet.
    if (list) list->SetActive(false);
}

void Dropdown::OnFrame() {
    // A value outside the options, such as -1, leaves the caption empty.
    bool known = value >= 0 && value < static_cast<int>(options.size());
    if (caption) caption->text = known ? options[static_cast<std::size_t>(value)] : "";
    if (IsOpen() && Pointer::PressedOutside(Host())) Close();
}

} // namespace Engine

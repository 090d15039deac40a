#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/PointerEvents.h"
#include "engine/ui/Text.h"
#include "ui/GUIScreen.h"

namespace Quillmere {

class GoalInfo;

// A goal of the chapter is reached: the diary has a new note. A tap anywhere goes on.
class NewDiaryNoteScreen : public GUIScreen, public IPointerClick {
public:
    static void Describe(TypeBuilder& type);
    void OnPointerClick(const PointerEvent& event) override;

protected:
    void OnScreenCreated() override;
    void OnShow() override;

private:
    static constexpr const char *APPEAR_KEY = "appear", *DISAPPEARE_KEY = "disappeare",
                                *NEW_DIARY_NOTE_KEY = "title.new.diary.note",
                                *CONTINUE_KEY = "title.tap_to_continue";

    Task<> Appear();
    Task<> Disappear();

    Ref<Image> _eventImage;
    Ref<Animator> _animator;
    Ref<Text> _textTitle, _textEventName, _textContinue;
    Ref<GoalInfo> _goalInfo;
    float _appearDuration = 0, _disappearDuration = 0;
    bool _interactable = false;
};

} // namespace Quillmere

#pragma once

#include "story/hub/StoryTaskButton.h"

namespace Quillmere {

class CrackCodePanel;

// The task that finds the next letter of a code; it stands above that letter's cell.
class CrackTaskButton : public StoryTaskButton {
public:
    static void Describe(TypeBuilder& type);
    void UpdateInfo(const Shared<StoryLevelInfo>& task, const TaskButtonInfo& info,
                    bool isNeedTutorial) override;
    void SetIcon(const Shared<Sprite>&) override {} // its panel tells enough
    void Destroy() override;
    void SetStandardStroke() {
        strokeTran->SetLocalPosition({_standardStrokeLocalPos, strokeTran->LocalPosition().y});
    }

    Ref<CrackCodePanel> Panel() const { return panel; }
    Ref<Object> StrokeTran() const { return strokeTran; }
    Ref<Object> TitleTransform() const { return &titleText->Host(); }

private:
    static constexpr float _standardStrokeLocalPos = -150;

    Ref<Text> titleText;
    Ref<CrackCodePanel> panel;
    Ref<Object> strokeTran;
};

} // namespace Quillmere

#pragma once

#include "engine/ui/Image.h"
#include "minigames/MiniGameStrokeScreen.h"
#include "minigames/trace/CuttingLineBody.h"

namespace Quillmere {

// The finger follows an upright line from one end to the other, without a jump and without a rest.
class MiniGameCuttingLineScreen : public MiniGameStrokeScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnCreate() override;
    // What makes one such screen differ from another.
    virtual float Along(Vector2 point) const { return point.y; }
    virtual float ProgressAt(float finger, float origin, float length) const;
    virtual void UpdateViewByProgress(float progress);
    virtual void Finish() { Win(); }

    Ref<Image> _cuttingLineImage; // what is left of the line

private:
    static constexpr float START_TAP_MAX_DISTANCE = 1; // world units
    static constexpr float MAX_STEP_CHANGE_PROGRESS = 0.1f, PROGRESS_TO_WIN = 0.9f;

    void OnBodyDown(PointerEvent event);
    void OnBodyUp(PointerEvent event);
    void CalculateProgress(PointerEvent event);
    void SetFills();

    std::vector<Ref<CuttingLineBody>> _bodyParts;
    Ref<Object> _startClearPos, _endClearPos;
    Ref<Image> _effectImage; // what is done of it
    bool _canStartFromEnd = false;
    float progressOffsetForEffect = 0.05f;

    ImageFill _lineFill{}, _effectFill{}; // as authored, for a start at the start
    float _progress = 0;
    int _enterBodyPartsCount = 0;
    bool _isBodyDown = false, _isStartFromEnd = false;
};

} // namespace Quillmere

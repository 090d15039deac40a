#pragma once

#include "core/Quillmere.h"
#include "engine/ui/Text.h"

namespace Quillmere {

// Makes its text as wide as it needs to be, or as its siblings leave room for.
class GetFreeSpaceInPanel : public Component {
public:
    bool isUseFreeSpace = true, sizeToParent = true, lockChangeHeight = false;
    int textSize = 30;
    float fixedHeight = 0;
    bool isTest = false; // the whole width, up to maxHeight; followerOfHeight takes the same height
    float maxHeight = 300;
    Ref<Object> followerOfHeight;
    Ref<Text> targetChangeSize; // gets the same font size

    static void Describe(TypeBuilder& type);

protected:
    void OnCreate() override { text = Get<Text>(); }
    void OnFrame() override;

private:
    float FreeSpace(const Object& panel) const;
    void FillWidth(float width, float height);

    Ref<Text> text;
};

} // namespace Quillmere

#pragma once

#include "minigames/MiniGameTutorialScreen.h"
#include "minigames/documents/FelixsDoc.h"

namespace Quillmere {

// The player opens documents, and the last one is the one that was sought.
class MiniGameFelixsDocsScreen : public MiniGameTutorialScreen {
public:
    static void Describe(TypeBuilder& type);

protected:
    void OnEnable() override;

private:
    static constexpr float FLY_DOC_TIME = 0.5f;

    Task<> OnDocClick(Ref<FelixsDoc> doc);
    Task<> FlyToCenter(Ref<FelixsDoc> doc);
    void Win();

    std::vector<Ref<FelixsDoc>> _docs;
    std::vector<Shared<Sprite>> _openSprites; // in the order of the taps
    Ref<Object> _flyDoc, _hintText;
    int _clickDocIndex = 0;
};

} // namespace Quillmere

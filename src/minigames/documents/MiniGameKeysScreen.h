#pragma once

#include "minigames/MiniGameScreen.h"
#include "minigames/documents/MiniGameKey.h"

namespace Quillmere {

// The player sorts keys out, and the last one fits.
class MiniGameKeysScreen : public MiniGameScreen {
public:
    static void Describe(TypeBuilder& type);
    void PlayHideUISound();
    void PlayShowUISound();
    void PlayRotateKeySound();

protected:
    void OnCreate() override;

private:
    static constexpr float FLY_TIME = 0.5f;

    void OnKeyClick(int index);
    Task<> FindNeededKey(Ref<MiniGameKey> key);

    std::vector<Ref<MiniGameKey>> _keys;
    Ref<Image> _ringImg, _enterKeyImg; // the ring that holds them; the lock
    Ref<Object> _tutorObject;
    int _keysToClickCount = 0;
};

} // namespace Quillmere

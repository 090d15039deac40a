#pragma once

#include "core/Quillmere.h"
#include "engine/data/ValueType.h"

namespace Quillmere {

class GUIScreen;
class MiniGameController;
class MiniGameScreen;

// One mini-game, as tasks and comics name it.
class MiniGameConfig : public Record {
public:
    Ref<MiniGameScreen> screenPrefab;

    static void Describe(TypeBuilder& type);
    virtual bool IsStartMiniGameReady() const { return true; }
    virtual void InitScreen();                                      // made ahead, not shown
    virtual bool StartMiniGame(Ref<MiniGameController> controller); // whether there is one to play
    virtual void CloseMiniGame();

protected:
    Ref<GUIScreen> Screen() const;
};

} // namespace Quillmere

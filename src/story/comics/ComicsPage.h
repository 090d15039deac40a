#pragma once

#include "engine/animation/Animator.h"
#include "minigames/MiniGameConfig.h"

namespace Quillmere {

class ComicsScreen;

// A page of a comic: a picture that moves and a caption, or a mini-game.
class ComicsPage : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Init(Ref<ComicsScreen> screen) { _targetScreen = std::move(screen); }
    void Show();
    void Hide() { Host().SetActive(false); }
    void EndPage(); // for clips
    bool IsMiniGameReady() const { return _miniGameConfig && _miniGameConfig->IsStartMiniGameReady(); }

private:
    void StartMiniGame();
    void OnMiniGameEnded();

    Ref<Animator> _animator;
    Shared<MiniGameConfig> _miniGameConfig;
    std::string localization_key; // of the caption
    std::string _endMiniGameAnimate, _fullAnimate;
    Ref<ComicsScreen> _targetScreen;
};

} // namespace Quillmere

#pragma once

#include "engine/async/Task.h"
#include "services/outside/Store.h"

namespace Engine {
class Animator;
class Button;
class Text;
} // namespace Engine

namespace Quillmere {

// The store's question before a purchase: what it is, what it costs, and whether the player wants it. It lies
// above the whole game, as a platform's does.
class StoreSheet : public Component {
public:
    static void Describe(TypeBuilder& type);
    void Show(const std::string& productId, const std::string& price, Callback<StoreAnswer> answer);

protected:
    void OnCreate() override;

private:
    void Buy();
    void Tell(const char* noteKey, bool isFailed);
    void End(StoreAnswer answer);
    Routine Leave();

    Ref<Animator> _anim;
    Ref<Object> _sheet;
    Ref<Text> _productText, _priceText, _noteText;
    Ref<Button> _buyButton, _cancelButton, _failedButton;
    std::string _productId;
    Callback<StoreAnswer> _answer;
    Routine _leaving;
};

} // namespace Quillmere

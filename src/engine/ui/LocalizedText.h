#pragma once

#include "engine/objects/Object.h"

namespace Engine {

// Keeps the text beside it translated, also when the language changes.
class LocalizedText : public Component {
public:
    std::string key;

    static void Describe(TypeBuilder& type);
    void SetKey(std::string newKey);
    void OnFieldsSet() override { Show(); }

protected:
    void OnCreate() override;
    void OnEnable() override { Show(); }

private:
    void Show();
};

} // namespace Engine

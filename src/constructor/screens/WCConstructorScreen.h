#pragma once

#include "constructor/screens/BoardEditorPanel.h"
#include "constructor/screens/NavigationPanel.h"

namespace Quillmere::WordsConnect {

// The level constructor: one panel at a time, chosen by its tab.
class WCConstructorScreen : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }
    void Initialize(const Ref<WCConstructorInfo>& constructorInfo,
                    const Ref<WCConstructorService>& constructorService);

private:
    void Setup();
};

} // namespace Quillmere::WordsConnect

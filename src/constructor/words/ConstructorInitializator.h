#pragma once

#include "constructor/screens/WCConstructorScreen.h"

namespace Quillmere {

// Brings up the scene of the level constructor, which the game's own start may have led to.
class ConstructorInitializator : public Component {
public:
    static void Describe(TypeBuilder& type) { type.Base<Component>(); }

protected:
    void OnCreate() override;
    void OnStart() override;
    void OnDestroy() override { _constructorService->Unsubscribe(); }

private:
    Owned<WCConstructorInfo> _constructorInfo = MakeOwned<WCConstructorInfo>();
    Owned<WCConstructorService> _constructorService = MakeOwned<WCConstructorService>();
    Ref<WordsConnect::WCConstructorScreen> _constructorScreen;
    Ref<WordsBoardConstructor> _wordsBoardConstructor;
};

} // namespace Quillmere

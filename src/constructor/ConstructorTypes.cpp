#include "core/GameTypes.h"

#include "constructor/words/ConstructorInitializator.h"

namespace Quillmere {

void RegisterConstructorTypes(TypeRegistry& types) {
    types.Add<ConstructorInitializator>()
        .Add<WordsBoardConstructor>()
        .Add<WordsConnect::BaseWordConnectConstructPanel>()
        .Add<WordsConnect::BoardEditorPanel>()
        .Add<WordsConnect::MarkButton>()
        .Add<WordsConnect::NavigationPanel>()
        .Add<WordsConnect::WCConstructorScreen>()
        .Add<WordsConnect::WordSettings>()
        .Add<WordsConnect::WordsSettings>();
}

} // namespace Quillmere

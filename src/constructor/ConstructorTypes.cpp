/*
 * Enters the component types of the authors' scenes and of their trials into the registry it is
 * given. It is a single chain of Add calls and keeps no state of its own. Some types, such as
 * LetterConstructor and TestB, have no include of their own name and come in through the headers
 * of others.
 */
#include "core/GameTypes.h"

#include "constructor/ConstructorSetUp.h"
#include "constructor/letters/LetterSettingPanel.h"
#include "constructor/letters/SettingSearch.h"
#include "constructor/letters/TestTornNoteKeyWord.h"
#include "constructor/rooms/PlaceField.h"
#include "constructor/rooms/RenovationSettingPanel.h"
#include "constructor/story/StoryConstructor.h"
#include "constructor/story/StorySettingPanel.h"
#include "constructor/trials/TestA.h"
#include "constructor/trials/TestFB.h"
#include "constructor/trials/TestGrid.h"
#include "constructor/trials/TestRoomItemVariants.h"
#include "constructor/trials/TestScreenShot.h"
#include "constructor/trials/TestSkeletonAnimation.h"
#include "constructor/words/ConstructorInitializator.h"

namespace Quillmere {

// The list is in order of name, with the WordsConnect types at its end. Each type must be complete
// at this point, so a new entry also needs its header above.
void RegisterConstructorTypes(TypeRegistry& types) {
    types.Add<ConstructorInitializator>()
        .Add<ConstructorSetUp>()
        .Add<LetterConstructor>()
        .Add<LetterSettingPanel>()
        .Add<PlaceField>()
        .Add<RenovationConstructor>()
        .Add<RenovationSettingPanel>()
        .Add<SettingSearch>()
        .Add<StoryConstructor>()
        .Add<StorySettingPanel>()
        .Add<StorySettingSearch>()
        .Add<TestA>()
        .Add<TestB>()
        .Add<TestFB>()
        .Add<TestGrid>()
        .Add<TestRoomItemVariants>()
        .Add<TestScreenShot>()
        .Add<TestSkeletonAnimation>()
        .Add<TestTornNoteKeyWord>()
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

/*
 * Brings up the level constructor in two stages: OnCreate finds the screen and the board and
 * connects them to the service, then OnStart hands info and service to the screen and loads level
 * 1.
 */
#include "constructor/words/ConstructorInitializator.h"

#include "constructor/ConstructorSetUp.h"
#include "engine/objects/World.h"

namespace Quillmere {

void ConstructorInitializator::OnCreate() {
    _constructorScreen = World::Find<WordsConnect::WCConstructorScreen>();
    _wordsBoardConstructor = World::Find<WordsBoardConstructor>();
    ConstructorSetUp::SetUpGame(Host());
    _constructorService->Initialize(_constructorInfo.get(), _wordsBoardConstructor);
    _wordsBoardConstructor->Initialize();
}

void ConstructorInitializator::OnStart() {
    _constructorScreen->Initialize(_constructorInfo.get(), _constructorService.get());
    // Loading comes last, since it builds on the board whose pools OnCreate made and raises
    // ActiveLevelChanged.
    _constructorService->SetupLevel(1);
}

} // namespace Quillmere

#include "constructor/words/ConstructorInitializator.h"

#include "core/data/Data.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"
#include "engine/objects/World.h"

namespace Quillmere {

void ConstructorInitializator::OnCreate() {
    _constructorScreen = World::Find<WordsConnect::WCConstructorScreen>();
    _wordsBoardConstructor = World::Find<WordsBoardConstructor>();
    if (!DataController::IsAwake()) SetUpGame();
    _constructorService->Initialize(_constructorInfo.get(), _wordsBoardConstructor);
    _wordsBoardConstructor->Initialize();
}

// What the levels and their configurations need, in the order of the game's own start.
void ConstructorInitializator::SetUpGame() {
    GlobalServiceBase::Create();
    Host().Add<DataController>()->Init(false, false, 1);
    RepositoryBase::Initialize();
    RepositoryBase::OnDataInitialized();
    GlobalServiceBase::Instance().Initialize();
}

void ConstructorInitializator::OnStart() {
    _constructorScreen->Initialize(_constructorInfo.get(), _constructorService.get());
    _constructorService->SetupLevel(1);
}

} // namespace Quillmere

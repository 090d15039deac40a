/*
 * Creates the services, the save data and the repositories on the given host, then initializes the
 * services once the data is there.
 */
#include "constructor/ConstructorSetUp.h"

#include "core/GameManager.h"
#include "core/repositories/RepositoryBase.h"
#include "core/save/DataController.h"
#include "core/services/GlobalServiceBase.h"

namespace Quillmere {

// In the order of the game's own start.
void ConstructorSetUp::SetUpGame(Object& host) {
    // An awake DataController means the set-up is done, so repeated calls change nothing.
    if (DataController::IsAwake()) return;
    GlobalServiceBase::Create();
    host.Add<DataController>()->Init(false, false, 1);
    RepositoryBase::Initialize();
    RepositoryBase::OnDataInitialized();
    GlobalServiceBase::Instance().Initialize();
}

void ConstructorSetUp::OnStart() { GameManager::Instance()->UpdateLanguage(); }

} // namespace Quillmere

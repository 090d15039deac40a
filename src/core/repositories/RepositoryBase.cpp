#include "core/repositories/RepositoryBase.h"

#include "core/save/DataController.h"

namespace Quillmere {

void RepositoryBase::Initialize() {
    for (IRepository* repository : All().InOrder()) repository->Initialize();
}

void RepositoryBase::OnDataInitialized() {
    for (IRepository* repository : All().InOrder())
        repository->OnDataInitialized(*DataController::Instance());
}

} // namespace Quillmere

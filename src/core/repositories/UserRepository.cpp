/*
 * Creates the day counter from the saved user data, which also counts today.
 */
#include "core/repositories/UserRepository.h"

#include "core/save/DataController.h"

namespace Quillmere {

void UserRepository::OnDataInitialized(DataController& dataController) {
    GeneralInfo.emplace(dataController.getUserData());
}

} // namespace Quillmere

/*
 * Makes the general renovation record in the first start-up pass, without reading save or
 * configuration.
 */
#include "core/repositories/RenovationRepository.h"

#include "renovation/GeneralRenovationInfo.h"

namespace Quillmere {

RenovationRepository::RenovationRepository() = default;
RenovationRepository::~RenovationRepository() = default;

void RenovationRepository::Initialize() {
    GeneralRenovationInfo = MakeOwned<Quillmere::GeneralRenovationInfo>();
}

} // namespace Quillmere

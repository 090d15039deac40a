/*
 * Holds the single set of repositories and leads it through start-up. Initialize must finish for
 * all of them before OnDataInitialized begins, since the second pass reads across repositories.
 * The accessors give references into the same set.
 */
#include "core/repositories/RepositoryBase.h"

#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RenovationRepository.h"
#include "core/repositories/StoryRepository.h"
#include "core/repositories/UIRepository.h"
#include "core/repositories/UserRepository.h"
#include "core/save/DataController.h"

namespace Quillmere {
namespace {

struct Repositories {
    Quillmere::UIRepository ui;
    Quillmere::AdsRepository ads;
    Quillmere::UserRepository user;
    Quillmere::CoreRepository core;
    Quillmere::StoryRepository story;
    Quillmere::ConfigRepository config;
    Quillmere::OffersRepository offers;
    Quillmere::RenovationRepository renovation;

    // Both passes use this order. The UI and core repositories come before the configuration yet
    // read it in their second pass, which works only because the first pass has already gone
    // through the whole list.
    std::vector<IRepository*> InOrder() {
        return {&ui, &ads, &user, &core, &story, &config, &offers, &renovation};
    }
};

Repositories& All() { return Part<Repositories>(); }

} // namespace

void RepositoryBase::Initialize() {
    for (IRepository* repository : All().InOrder()) repository->Initialize();
}

void RepositoryBase::OnDataInitialized() {
    // The DataController must hold the loaded save by now, as the repositories build their objects
    // from it.
    for (IRepository* repository : All().InOrder())
        repository->OnDataInitialized(*DataController::Instance());
}

UIRepository& RepositoryBase::UIRepository() { return All().ui; }
AdsRepository& RepositoryBase::AdsRepository() { return All().ads; }
UserRepository& RepositoryBase::UserRepository() { return All().user; }
CoreRepository& RepositoryBase::CoreRepository() { return All().core; }
StoryRepository& RepositoryBase::StoryRepository() { return All().story; }
ConfigRepository& RepositoryBase::ConfigRepository() { return All().config; }
OffersRepository& RepositoryBase::OffersRepository() { return All().offers; }
RenovationRepository& RepositoryBase::RenovationRepository() { return All().renovation; }

} // namespace Quillmere

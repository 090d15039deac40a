#pragma once

#include "core/repositories/AdsRepository.h"
#include "core/repositories/ConfigRepository.h"
#include "core/repositories/CoreRepository.h"
#include "core/repositories/OffersRepository.h"
#include "core/repositories/RenovationRepository.h"
#include "core/repositories/StoryRepository.h"
#include "core/repositories/UIRepository.h"
#include "core/repositories/UserRepository.h"

namespace Quillmere {

// The eight repositories, made on first use and led through start-up in two passes.
class RepositoryBase {
public:
    static void Initialize();
    static void OnDataInitialized();

    static Quillmere::UIRepository& UIRepository() { return All().ui; }
    static Quillmere::AdsRepository& AdsRepository() { return All().ads; }
    static Quillmere::UserRepository& UserRepository() { return All().user; }
    static Quillmere::CoreRepository& CoreRepository() { return All().core; }
    static Quillmere::StoryRepository& StoryRepository() { return All().story; }
    static Quillmere::ConfigRepository& ConfigRepository() { return All().config; }
    static Quillmere::OffersRepository& OffersRepository() { return All().offers; }
    static Quillmere::RenovationRepository& RenovationRepository() { return All().renovation; }

private:
    struct Repositories {
        Quillmere::UIRepository ui;
        Quillmere::AdsRepository ads;
        Quillmere::UserRepository user;
        Quillmere::CoreRepository core;
        Quillmere::StoryRepository story;
        Quillmere::ConfigRepository config;
        Quillmere::OffersRepository offers;
        Quillmere::RenovationRepository renovation;

        std::vector<IRepository*> InOrder() {
            return {&ui, &ads, &user, &core, &story, &config, &offers, &renovation};
        }
    };
    static Repositories& All() { return Part<Repositories>(); }
};

} // namespace Quillmere

#pragma once

namespace Quillmere {

class AdsRepository;
class ConfigRepository;
class CoreRepository;
class OffersRepository;
class RenovationRepository;
class StoryRepository;
class UIRepository;
class UserRepository;

// The eight repositories, made on first use and led through start-up in two passes.
class RepositoryBase {
public:
    static void Initialize();
    static void OnDataInitialized();

    static Quillmere::UIRepository& UIRepository();
    static Quillmere::AdsRepository& AdsRepository();
    static Quillmere::UserRepository& UserRepository();
    static Quillmere::CoreRepository& CoreRepository();
    static Quillmere::StoryRepository& StoryRepository();
    static Quillmere::ConfigRepository& ConfigRepository();
    static Quillmere::OffersRepository& OffersRepository();
    static Quillmere::RenovationRepository& RenovationRepository();
};

} // namespace Quillmere

#include "GameRun.h"
#include "PlayerFolder.h"

#include "engine/objects/Templates.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/Text.h"
#include "ui/AdsButtonView.h"
#include "ui/GUIController.h"
#include "ui/HintBubbleMessage.h"
#include "ui/InfoPanelCreator.h"
#include "ui/OffsetText.h"
#include "ui/ProgressbarWithMiniBoxes.h"

using namespace Quillmere;

namespace {

struct RewardWidgetsTest : ::testing::Test {
    PlayerFolder folder;
    std::unique_ptr<GameRun> game;
    Ref<Object> page;

    void SetUp() override {
        folder.StandAtLevel(5);
        game = std::make_unique<GameRun>(folder);
        game->EnterHub();
        page = &GUIController::Instance()->CurrentScreen()->Host();
    }
    template <class T> Ref<T> Make(const char* widget) {
        auto object = Templates::Create(std::string("widgets/") + widget, page);
        object->SetActive(true);
        return object->Get<T>();
    }
    static std::string Shown(const char* name) { return FindShown(name)->Get<Text>()->text; }
};

struct Owner : Entity, InfoPanelCreator {
    Ref<InfoPanel> GiftInfoPanelTemplate() const override {
        return Templates::Load("widgets/InfoPanel")->Get<InfoPanel>();
    }
};

} // namespace

TEST_F(RewardWidgetsTest, ABoxShowsWhatItHoldsUntilTheNextTap) {
    Owner owner;
    auto box = Make<ProgressbarMiniBox>("ProgressbarMiniBox");
    auto reward = MakeShared<RewardItemInfo>(RewardTypeEnum::EnergyInfinity, 5400)->ToRewardBox();
    box->Init(&owner);
    box->Init(MakeShared<MiniBoxInfo>(7, 0.3f, reward, false), false, false);
    game->Play("wait 0.1\ntap Gift\nwait 0.5");
    EXPECT_EQ(Shown("Reward1/Count"), "1h");
    game->Play("tap Gift\nwait 0.5"); // closes it, and opens no other
    EXPECT_FALSE(FindShown("InfoPanel"));
    game->Play("tap Gift\nwait 0.5");
    EXPECT_TRUE(FindShown("InfoPanel"));
    game->Play("wait 3");
    EXPECT_FALSE(FindShown("InfoPanel"));

    box->Init(MakeShared<MiniBoxInfo>(7, 0.3f, reward, true), true, false);
    game->Play("wait 0.6");
    EXPECT_TRUE(box->IsComplete() && FindShown("Done") && !FindShown("Gift"));
}

TEST_F(RewardWidgetsTest, ABarPlacesItsBoxes) {
    auto bar = Make<ProgressbarWithMiniBoxes>("ProgressbarWithMiniBoxes");
    auto reward = MakeShared<RewardItemInfo>(RewardTypeEnum::Money, 5)->ToRewardBox();
    bar->UpdateUIforMiniBoxes(
        {MakeShared<MiniBoxInfo>(3, 0.25f, reward, true), MakeShared<MiniBoxInfo>(6, 0.5f, reward, false)});
    const auto& boxes = bar->MiniBoxes();
    EXPECT_EQ(boxes[0]->Host().LocalPosition().x, -201);
    EXPECT_EQ(boxes[1]->Host().LocalPosition().x, 0);
    EXPECT_TRUE(boxes[0]->IsComplete() && !boxes[1]->IsComplete());
    EXPECT_FALSE(boxes[2]->Host().IsActive());
    bar->UpdateUIforMiniBoxes({});
    EXPECT_FALSE(boxes[0]->Host().IsActive());
}

TEST_F(RewardWidgetsTest, AHintStaysOnItsHalfOfTheScreenAndGoesAtATouch) {
    auto bubble = Make<HintBubbleMessage>("HintBubbleMessage");
    auto side = [&] { return bubble->Host().Find("Bubble")->AnchoredPosition().x; };
    for (auto [x, expected] : {std::pair(1.0f, -110.0f), {-1.0f, 110.0f}, {-0.5f, 110.0f}, {0.5f, -110.0f}}) {
        bubble->Initialize({x, 0});
        EXPECT_EQ(side(), expected) << x;
    }
    bubble->Show("Later");
    game->Run(0.5);
    EXPECT_EQ(bubble->Host().Scale(), Vector2(1, 1));
    Pointer::Press({10, 10});
    game->Run(0.5);
    EXPECT_EQ(bubble->Host().Scale(), Vector2(0, 0));
    Pointer::Release({10, 10});
}

TEST_F(RewardWidgetsTest, AVideoButtonCountsItsRestDown) {
    auto button = Make<AdsButtonView>("AdsButton");
    const std::pair<double, const char*> cases[] = {{59, "00:59"}, {3600, "01:00:00"}, {90'000, "1d 1h"}};
    for (auto [seconds, text] : cases) {
        button->StartTimer(seconds);
        EXPECT_EQ(Shown("AdsTime"), text);
    }
    button->SetLabelText("x2").StartTimer(2);
    game->Run(1.1);
    EXPECT_EQ(Shown("AdsTime"), "00:01");
    game->Run(1);
    EXPECT_FALSE(FindShown("AdsTime"));
    EXPECT_EQ(Shown("AdsCount"), "x2");
}

TEST_F(RewardWidgetsTest, LettersFlyInOneAfterAnother) {
    auto object = Object::New("Word", page);
    auto text = object->Add<Text>();
    text->text = "TENLETTERS";
    object->Add<OffsetText>();
    game->Run(0.65);
    EXPECT_EQ(text->letters[5].offset, Vector2());
    EXPECT_GT(text->letters[6].offset.x, 0);
    EXPECT_GT(text->letters[9].offset.x, text->letters[6].offset.x);
    game->Run(0.6);
    EXPECT_TRUE(text->letters.empty()); // all are home
}

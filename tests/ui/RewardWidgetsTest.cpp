/*
 * Tries single widgets on the hub's page: gift boxes, a progress bar, hints, timers, flying
 * letters and buttons that skip or unlock. SetUp enters the hub of a saved player, Make places a
 * widget there from its template, and Shown reads a label. The waits in Play and Run move the game
 * on between two looks, so the times within a test add up.
 */
#include "GameRun.h"
#include "PlayerFolder.h"

#include "core/data/Data.h"
#include "core/data/RewardItemInfo.h"
#include "economy/MiniBoxInfo.h"
#include "engine/data/Files.h"
#include "engine/objects/Templates.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/Text.h"
#include "ui/AdsButtonView.h"
#include "ui/FailBubble.h"
#include "ui/GUIController.h"
#include "ui/InfoPanelCreator.h"
#include "ui/OffsetText.h"
#include "ui/ProgressbarWithMiniBoxes.h"
#include "ui/spare/LimitedTimer.h"
#include "ui/spare/SkipButton.h"
#include "ui/spare/UnlockButton.h"
#include "ui/tutorial/HintBubbleMessage.h"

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
    // The named object has to be in sight and carry a Text.
    static std::string Shown(const char* name) { return FindShown(name)->Get<Text>()->text; }
};

// Supplies the template of the panel that a box opens when tapped.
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
    // 5400 seconds are an hour and a half, and only the full hour is shown.
    EXPECT_EQ(Shown("Reward1/Count"), "1h");
    game->Play("tap Gift\nwait 0.5"); // closes it, and opens no other
    EXPECT_FALSE(FindShown("InfoPanel"));
    game->Play("tap Gift\nwait 0.5");
    EXPECT_TRUE(FindShown("InfoPanel"));
    // Without another tap the panel closes by itself.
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
    // Places are measured from the middle of the bar: (0.25 - 0.5) * 804 is -201, and 0.5 falls on
    // 0.
    EXPECT_EQ(boxes[0]->Host().LocalPosition().x, -201);
    EXPECT_EQ(boxes[1]->Host().LocalPosition().x, 0);
    EXPECT_TRUE(boxes[0]->IsComplete() && !boxes[1]->IsComplete());
    // Boxes beyond the end of the list are switched off, which for an empty list includes the
    // first.
    EXPECT_FALSE(boxes[2]->Host().IsSwitchedOn());
    bar->UpdateUIforMiniBoxes({});
    EXPECT_FALSE(boxes[0]->Host().IsSwitchedOn());
}

TEST_F(RewardWidgetsTest, AHintStaysOnItsHalfOfTheScreenAndGoesAtATouch) {
    auto bubble = Make<HintBubbleMessage>("HintBubbleMessage");
    auto side = [&] { return bubble->Host().Find("Bubble")->AnchoredPosition().x; };
    // The side depends on the sign of x, not on its size: 0.5 and 1 both put the bubble at -110,
    // the negative ones at 110.
    for (auto [x, expected] : {std::pair(1.0f, -110.0f), {-1.0f, 110.0f}, {-0.5f, 110.0f}, {0.5f, -110.0f}}) {
        bubble->Initialize({x, 0});
        EXPECT_EQ(side(), expected) << x;
    }
    bubble->Show("Later");
    game->Run(0.5);
    EXPECT_EQ(bubble->Host().Scale(), Vector2(1, 1));
    // The press alone closes the hint; the release comes after the check and leaves no finger
    // down.
    Pointer::Press({10, 10});
    game->Run(0.5);
    EXPECT_EQ(bubble->Host().Scale(), Vector2(0, 0));
    Pointer::Release({10, 10});
}

TEST_F(RewardWidgetsTest, AVideoButtonCountsItsRestDown) {
    auto button = Make<AdsButtonView>("AdsButton");
    // 90000 seconds are 86400 and 3600, a day and an hour, and such a long rest is shown without a
    // clock.
    const std::pair<double, const char*> cases[] = {{59, "00:59"}, {3600, "01:00:00"}, {90'000, "1d 1h"}};
    for (auto [seconds, text] : cases) {
        button->StartTimer(seconds);
        EXPECT_EQ(Shown("AdsTime"), text);
    }
    button->SetLabelText("x2").StartTimer(2);
    game->Run(1.1);
    // 0.9 seconds are left and count as a full one.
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
    // The sixth letter has arrived, the seventh is still on its way, and the tenth is farther off
    // because it starts later.
    EXPECT_EQ(text->letters[5].offset, Vector2());
    EXPECT_GT(text->letters[6].offset.x, 0);
    EXPECT_GT(text->letters[9].offset.x, text->letters[6].offset.x);
    game->Run(0.6);
    EXPECT_TRUE(text->letters.empty()); // all are home
}

TEST_F(RewardWidgetsTest, WaitsAreSkippedUnlockedAndEnd) {
    Files::Mount(TEST_FILES "/content");
    auto waits = Templates::Create("widgets/Waits", page);
    // The second argument is there only for its type, from which T is deduced; its value is not
    // used.
    auto part = [&]<class T>(const char* name, Ref<T>) { return waits->Find(name)->template Get<T>(); };
    int clicks = 0;
    auto skip = part("Skip", Ref<SkipButton>());
    skip->SetSkipTime(30);
    EXPECT_EQ(Shown("SkipText"), "Skip 30 min");
    skip->Clicked.Add(Action::Free([&] { ++clicks; }));
    for (int i = 0; i < 2; ++i) skip->Get<Button>()->Click(); // the second one finds it closed
    EXPECT_EQ(clicks, 1);

    auto unlock = part("Unlock", Ref<UnlockButton>());
    std::vector<bool> wasFree;
    unlock->Clicked.Add(Callback<bool>::Free([&](bool isFree) { wasFree.push_back(isFree); }));
    unlock->SetUnlockPrice({}, 20);
    EXPECT_EQ(Shown("Unlock/Price"), "x 20");
    unlock->Get<Button>()->Click();
    unlock->SetFreeUnlock();
    unlock->SetInteractable(true);
    unlock->Get<Button>()->Click();
    EXPECT_FALSE(FindShown("Unlock/Price"));
    // The flag tells whether the unlock was free: false while a price was set, true after
    // SetFreeUnlock.
    EXPECT_EQ(wasFree, (std::vector{false, true}));

    game->Run(0.1);
    auto limit = part("Limit", Ref<LimitedTimer>());
    // This time comes with the widget, as SetTime is first called below.
    EXPECT_EQ(Shown("Limit/Left"), "Limited time: 1h 1m 1s ");
    limit->SetTime(1);
    limit->StartTimer();
    game->Run(1.2);
    // When the time is up, Offer is switched off and Over takes its place.
    EXPECT_TRUE(waits->Find("Over")->IsSwitchedOn() && !waits->Find("Offer")->IsSwitchedOn());

    auto fail = part("Fail", Ref<FailBubble>());
    fail->Initialize();
    // Empty text is refused with an exception.
    EXPECT_THROW(fail->SetText(""), std::exception);
    fail->SetText("internet.connect").Show();
    game->Run(0.3);
    EXPECT_EQ(fail->Host().Scale(), Vector2(1, 1));
    // At full size after 0.3 seconds, the bubble is gone by 2.8 without a touch.
    game->Run(2.5);
    EXPECT_EQ(fail->Host().Scale(), Vector2(0, 0));
}

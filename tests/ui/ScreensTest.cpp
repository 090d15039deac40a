/*
 * Drives a GUIController with small recording screens and popups and checks the order in which
 * they show and hide. The screens write what happens to them into one shared list, which a test
 * reads and empties between its steps. A call asks for a change, Settle lets frames pass so that
 * it can happen, and then the lines heard are compared. A screen can withhold the end of its
 * hiding animation, so a test can look at the state halfway.
 */
#include "ui/PopupController.h"
#include "ui/screens/ConfirmScreen.h"

#include "engine/EngineTypes.h"
#include "engine/TestRun.h"
#include "engine/data/Files.h"
#include "engine/objects/Templates.h"

#include <gtest/gtest.h>

using namespace Quillmere;

namespace {

// Stands outside the fixture because the screens, which are created from a template, write to it
// without knowing the test. The fixture's constructor clears it, so no line of an earlier test is
// left.
std::vector<std::string> heard;

// Hides at once, unless its animation is still to end.
template <class Base> struct TestScreen : Base {
    // While this is set, hiding stays unfinished until the test calls EndAnimationHide itself.
    bool waitsForAnimation = false;

protected:
    // The name comes from the host object in the template, not from the C++ type, so the expected
    // lines depend on the names in that content.
    void Hear(const char* what) { heard.push_back(this->Host().Name() + " " + what); }
    void OnShow() override {
        Base::OnShow();
        Hear("shows");
    }
    void OnHide() override {
        Base::OnHide();
        Hear("hides");
    }
    void AnimateHide() override {
        if (!waitsForAnimation) this->EndAnimationHide();
    }
};
// Takes the place of a screen that stays while another comes: it hears of its controls being
// hidden where the others hear of their own hiding.
struct Hub : TestScreen<GUIScreen>, IScreenWithHiddenUI {
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
    void HideUI(bool) override { Hear("hides its controls"); }
    void ShowUI(bool, Action) override { Hear("shows its controls"); }
    void EndShowUI() override {}
    void PlayShowUISound() override {}
    void PlayHideUISound() override {}
};
struct Shop : TestScreen<GUIScreen> {
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};
struct Settings : TestScreen<GUIScreen> {
    static void Describe(TypeBuilder& type) { type.Base<GUIScreen>(); }
};
struct Question : TestScreen<GUIPopup> {
    static void Describe(TypeBuilder& type) { type.Base<GUIPopup>(); }
};
struct Praise : TestScreen<GUIPopup> {
    static void Describe(TypeBuilder& type) { type.Base<GUIPopup>(); }
};

struct ScreensTest : ::testing::Test, TestRun {
    Ref<GUIController> gui;

    // Types are registered and the content folder is mounted before the template that needs both
    // is created. The last Settle lets Hub appear, so each test starts with "Hub shows" in the
    // list.
    ScreensTest() {
        heard.clear();
        RegisterEngineTypes();
        TypeRegistry::Instance()
            .Add<GUIController>()
            .Add<Hub>()
            .Add<Shop>()
            .Add<Settings>()
            .Add<Question>()
            .Add<Praise>()
            .Add<ConfirmScreen>();
        Files::Mount(TEST_FILES "/content");
        gui = Templates::Create("widgets/Screens")->Get<GUIController>();
        gui->Initialize();
        gui->ShowScreen<Hub>(false);
        Settle();
    }
    void Settle() { TestRun::Run(0.1); }
    // Hands over the lines and leaves the list empty, so each check sees what came since the one
    // before.
    std::vector<std::string> Heard() { return std::exchange(heard, {}); }
    using Lines = std::vector<std::string>;
};

} // namespace

TEST_F(ScreensTest, ComeAFrameAfterTheirActivationAndLeadBack) {
    EXPECT_EQ(Heard(), Lines{"Hub shows"});
    gui->ShowScreen<Shop>(false);
    // The object is switched on at once, but "Shop shows" is missing from the next check: OnShow
    // comes with the frames of Settle.
    EXPECT_TRUE(gui->FoundScreen<Shop>()->Host().IsSwitchedOn());
    EXPECT_EQ(Heard(), Lines{"Hub hides its controls"});
    EXPECT_FALSE(gui->FoundScreen<Hub>()->CanUseButton()); // though its buttons still show for a moment
    Settle();
    gui->ShowScreen<Settings>(false);
    Settle();
    EXPECT_EQ(Heard(), (Lines{"Shop shows", "Shop hides", "Settings shows"}));
    // Two steps back go from Settings to Shop and from Shop to Hub, which gets its controls back
    // instead of a new OnShow.
    gui->ExitToPreviousScreen();
    Settle();
    gui->ExitToPreviousScreen();
    Settle();
    EXPECT_EQ(Heard(), (Lines{"Settings hides", "Shop shows", "Shop hides", "Hub shows its controls"}));
    EXPECT_EQ(gui->CurrentScreen(), gui->FoundScreen<Hub>());
}

TEST_F(ScreensTest, WaitForTheAnimationOfTheOneBefore) {
    gui->ShowScreen<Shop>(false);
    Settle();
    auto shop = gui->FoundScreen<Shop>();
    shop->waitsForAnimation = true;
    gui->ShowScreen<Settings>(false);
    Settle();
    EXPECT_FALSE(gui->FoundScreen<Settings>()->IsShowed());
    shop->SetCanUseButton(true); // as the late end of its opening does
    EXPECT_FALSE(shop->CanUseButton());
    // No Settle follows: the end of this animation shows the waiting screen within the same call.
    shop->EndAnimationHide();
    EXPECT_TRUE(gui->FoundScreen<Settings>()->IsShowed());
    EXPECT_FALSE(shop->IsShowed());
    // The action given to Hide must not run for a screen that is hidden already, so the count
    // stays 0.
    int lost = 0;
    shop->Hide(Action::Free([&] { ++lost; })); // hidden already
    EXPECT_EQ(lost, 0);
}

TEST_F(ScreensTest, ARootScreenEndsTheHistory) {
    gui->ShowScreen<Shop>(false);
    Settle();
    gui->ShowCurrentRootScreen();
    Settle();
    EXPECT_FALSE(gui->FoundScreen<Shop>()->IsShowed());
    EXPECT_FALSE(gui->IsScreenInHistory<Shop>());
}

TEST_F(ScreensTest, PopupsStandOnEachOther) {
    auto popups = PopupController::Instance();
    popups->PushPopup(gui->FoundScreen<Question>());
    Settle();
    auto praise = gui->FoundScreen<Praise>();
    praise->waitsForAnimation = true;
    popups->PushPopup(praise);
    Settle();
    EXPECT_TRUE(gui->FoundScreen<Question>()->IsShowed());
    EXPECT_EQ(popups->CurrentPopup(), praise);
    // Asks for hiding, but the withheld animation keeps the popup shown until EndAnimationHide
    // below.
    praise->Hide();
    Settle();
    EXPECT_TRUE(praise->IsShowed());
    praise->EndAnimationHide(); // its animation is over: it closes, and does not begin it again
    Settle();
    EXPECT_FALSE(praise->IsShowed());
}

TEST_F(ScreensTest, ThoseBelowPopupsComeBackWhenTheLastHasGone) {
    gui->ShowScreen<Shop>(false);
    Settle();
    auto popups = PopupController::Instance();
    popups->PushPopup<Question>();
    Settle();
    // Praise is added twice, yet the count is 1, and below it shows and hides a single time before
    // Shop returns.
    popups->AddPopupToStack<Praise>();
    popups->AddPopupToStack<Praise>();
    EXPECT_EQ(popups->PopupStackCount(), 1);
    auto question = gui->FoundScreen<Question>();
    question->waitsForAnimation = true;
    // Drops the lines of the preparation.
    Heard();
    gui->ExitToPreviousScreen(question);
    Settle();
    // "Question hides" is missing here because its animation has not ended; the next popup does
    // not wait for it.
    EXPECT_EQ(Heard(), Lines{"Praise shows"});
    gui->ExitToPreviousScreen(popups->CurrentPopup());
    Settle();
    EXPECT_EQ(Heard(), (Lines{"Praise hides", "Shop shows"}));
    question->EndAnimationHide(); // late, and what follows it is there
    Settle();
    EXPECT_EQ(Heard(), Lines{"Question hides"});
    EXPECT_TRUE(gui->FoundScreen<Shop>()->IsShowed());
}

TEST_F(ScreensTest, AQuestionLeadsBackBeforeItsAnswerCounts) {
    auto question = gui->FoundScreen<ConfirmScreen>();
    std::string answers;
    // The letter is added just when the question is no longer the current screen, so "yn" proves
    // that each answer ran after the way back. The sign is copied, since the action outlives this
    // call.
    auto answer = [&](char sign) {
        return Action::Free([&, sign] {
            if (gui->CurrentScreen() != question) answers += sign;
        });
    };
    for (auto* button : {"Yes", "No"}) {
        question->Init("Leave?", "", "", "", answer('y'), answer('n'));
        gui->ShowScreen<ConfirmScreen>(false);
        Settle();
        EXPECT_EQ(question->Host().Find("Title")->Get<Text>()->text, "Leave?");
        question->Host().Find(button)->Get<Button>()->clicked.Raise();
        Settle();
        EXPECT_FALSE(question->IsShowed());
    }
    EXPECT_EQ(answers, "yn");
}

/*
 * Checks the authored labels in all languages: texts must fit their frames at a readable height,
 * keys must have a translation, and French signs must stay with their words. Templates are placed
 * on one sheet and stripped to their texts and layouts; then the language is changed and the
 * labels are judged after a frame. Labels that the game fills at run time are given their possible
 * texts one by one, from a table of key patterns. Misfits are gathered and reported at the end, so
 * one run shows them together.
 */
#include "core/GameProgram.h"
#include "core/GameSetup.h"
#include "engine/EngineTypes.h"
#include "engine/TestRun.h"
#include "engine/data/Files.h"
#include "engine/objects/Templates.h"
#include "engine/platform/Localization.h"
#include "engine/ui/Layout.h"
#include "engine/ui/LayoutItem.h"
#include "engine/ui/LocalizedText.h"
#include "engine/ui/Text.h"

#include <fmt/format.h>
#include <gtest/gtest.h>
#include <nlohmann/json.hpp>

#include <filesystem>
#include <map>
#include <regex>

using namespace Engine;

namespace {

// Labels that the game fills with one of many texts.
struct Filled {
    // The template with its folder, the name of the object that carries the text, and a regular
    // expression that must match a whole key.
    const char *source, *label, *keys;
};
// A pattern that matches no key fails the test, so an entry cannot outlive its texts. Dots of a
// key are escaped, as a bare one matches any character.
constexpr Filled FilledLabels[] = {
    {"widgets/TaskConfirm", "TaskName", "task\\.\\d.*"},
    {"widgets/NewTaskCard", "Words", "task\\.\\d.*"},
    {"widgets/GameTaskButton", "Title", "task\\.\\d.*"},
    {"Screens/TaskCompleteScreen", "Name", "task\\.\\d.*"},
    {"Screens/ScreenLevelCompleted", "TaskName", "task\\.\\d.*|room_task_.*"},
    {"widgets/CrackCodePanel", "CodeTitle", "task\\.1\\.2\\.[246]"},
    {"widgets/JournalTasks", "Chapter", "chapter\\.name.*"},
    {"Screens/UnlockChapterScreen", "Name", "chapter\\.name.*"},
    {"widgets/JournalStory", "GoalWords", "goal\\..*\\d"},
    {"Screens/NewDiaryNoteScreen", "Name", "goal\\..*\\.name"},
    {"Screens/DialogScreen", "OtherLabel", "talker\\..*"},
    {"Screens/ScreenNewLocation", "Name", "location\\.name.*"},
    {"Screens/ScreenNewArtifact", "Name", "artifact\\.[a-z_]*"},
    {"Screens/ScreenNewArtifact", "Info", "artifact\\..*\\.text"},
    {"Screens/JournalScreen", "FindWords", "artifact\\..*\\.text"},
    {"widgets/JournalCollectionItem", "Name", "artifact\\.[a-z_]*"},
    {"widgets/MiniGame", "TaskWords", "minigame\\..*"},
    {"widgets/HiddenName", "Title", "thing\\..*"},
    {"widgets/TutorialStep", "Description", "tutorial\\..*"},
    {"widgets/NoraPhrase", "Said", "(cleaning|complete)_room_.*|room_complete_.*"},
    {"widgets/PersonPhrase", "Said", "(cleaning|complete)_room_.*|room_complete_.*"},
    {"Screens/NewRoomInfoScreen", "HomeName", "home\\..*"},
    {"Screens/BuyBoosterScreen", "Words", "booster\\..*\\.text"},
    {"Screens/ConfirmScreen", "Words", "exit\\..*|account\\..*\\.(ask|done|failed|unread)"},
    {"widgets/ChestSlot", "Name", "chest\\.(small|middle|big)"},
    {"widgets/ChestSlot", "ContentsNote", "chest\\..*\\.description"},
    {"Screens/ChestsScreen", "InfoText", "chest\\..*\\.description"},
    {"Screens/CoreEventInfoScreen", "Words", "event\\..*\\.description|core\\.event\\.finished"},
    {"widgets/EnergyOffer", "OfferName", "energy\\.(candle|lantern|lighthouse|sunrise)"},
    {"widgets/RoomItemButton", "CostLabel", "offer\\.free"},
    {"widgets/HubOffer", "OfferTime", "offer\\.lastchance"},
    {"Screens/StarterPackOfferPopup", "Title", "quillmere\\.offer_starter.*"},
    {"Screens/OutOfCurrencyScreen", "Title", "hint\\.(diamonds|energy)\\.title|booster\\..*\\.name"},
    {"Screens/StarterPackOfferPopup", "Timer", "offer\\.(lastchance|starter\\.timer)"},
    {"Screens/ScoreScreen", "ReplayCost", "score\\.replay"},
    {"widgets/LoadingContent", "Words", "start\\..*"},
    {"widgets/ShopPack", "PackTitle", "quillmere\\.pack_.*"},
    {"widgets/DiscountProduct", "Sale", "offer\\.discount\\.sale"},
    {"Screens/EnergyOfferPopup", "Sale", "offer\\.energy\\.off"},
};

// What is authored stands on the look's canvas as templates place it, without the game's own behaviour.
struct LabelsTest : testing::Test {
    static constexpr float Smallest = 32; // units, see content/art/README.md
    TestRun run;
    Ref<Object> sheet;
    std::map<std::string, std::string> faults; // by object and language

    LabelsTest() {
        for (const auto& part : Quillmere::GameSetup().contentFolders) Files::Mount(part);
        RegisterEngineTypes();
        Quillmere::PrepareGame();
        // Made inactive, so that the templates' own behaviour does not start before KeepOnlyLook
        // has removed it.
        sheet = Object::New("Sheet", {}, false);
        sheet->SetSize({1080, 2160});
    }
    static void KeepOnlyLook(Object& object) {
        for (const auto& component : object.Components()) {
            auto* one = component.get();
            if (!dynamic_cast<Text*>(one) && !dynamic_cast<LocalizedText*>(one) &&
                !dynamic_cast<Layout*>(one) && !dynamic_cast<LayoutItem*>(one))
                Object::DestroyComponent(one);
        }
        for (int i = 0; i < object.ChildCount(); ++i) KeepOnlyLook(*object.Child(i));
    }
    // Goes through each object by itself, because parts authored as hidden carry labels that must
    // fit too.
    static void SwitchOn(Object& object) {
        object.SetActive(true);
        for (int i = 0; i < object.ChildCount(); ++i) SwitchOn(*object.Child(i));
    }
    // All content folders are mounted, but only the last is searched for templates. A file from
    // which no object can be made is passed over.
    void LayOutAll(const std::string& folder) {
        std::string root = Quillmere::GameSetup().contentFolders.back();
        for (const auto& file : std::filesystem::directory_iterator(root + "/" + folder))
            if (auto one = Templates::Create(folder + "/" + file.path().stem().string(), sheet))
                KeepOnlyLook(*one);
    }
    // English serves as the list of keys, so a key that only another language has goes unnoticed.
    static std::vector<std::string> Keys(const std::string& pattern) {
        std::vector<std::string> found;
        auto texts = nlohmann::json::parse(Files::Read("texts/English.json"));
        for (const auto& [key, text] : texts.items())
            if (std::regex_match(key, std::regex(pattern))) found.push_back(key);
        return found;
    }
    // Multiplies the vertical scales from the object up to the sheet, which is left out: 0.5 on a
    // label within a parent of 0.8 gives 0.4. The const_cast is there for the Ref that walks
    // upwards; nothing is changed through it.
    float ScaleOf(const Object& object) const {
        float scale = 1;
        for (auto one = Ref<Object>(const_cast<Object*>(&object)); one && one != sheet; one = one->Parent())
            if (one->Scale().y > 0.1f) scale *= one->Scale().y; // less is hidden, or has a canvas of its own
        return scale;
    }
    // Searches for what follows the slash, so "widgets/TaskConfirm" is found as "TaskConfirm". The
    // first text on an object of the given name is taken. If there is none it throws, so that a
    // renamed label ends the test instead of escaping it.
    Ref<Text> Label(const Filled& filled) const {
        std::string name = filled.source;
        for (const auto& text : sheet->Find(name.substr(name.find('/') + 1))->GetAllDown<Text>())
            if (text->Host().Name() == filled.label) return text;
        throw std::logic_error(name + " has no label " + filled.label);
    }
    // The height is the size the text was laid out with, times its scale: 40 at a scale of 0.8 is
    // 32 and passes, at 0.75 it is 30 and is noted. Half a unit less than the smallest is
    // tolerated.
    void Judge(const Text& text) {
        if (text.text.empty() || text.color.a == 0) return; // some only measure
        Vector2 over = text.Overflow();
        float size = text.Layout().Size() * ScaleOf(text.Host());
        if (over == Vector2{} && size >= Smallest - 0.5f) return;
        // Keeps the first fault of an object in a language; later texts of the same label add
        // nothing.
        faults.try_emplace(text.Host().Path() + ", " + Localization::Language(),
                           fmt::format("\"{}\" is {:.0f} high and leaves its frame by {:.0f}, {:.0f}",
                                       text.text, size, over.x, over.y));
    }
};

} // namespace

TEST_F(LabelsTest, FitTheirFramesInEveryLanguage) {
    for (const char* folder : {"Screens", "widgets", "scenes"}) LayOutAll(folder);
    run.Frame();
    SwitchOn(*sheet);
    std::vector<std::pair<Ref<Text>, std::vector<std::string>>> filled;
    for (const auto& one : FilledLabels) filled.emplace_back(Label(one), Keys(one.keys));
    for (const auto& language : Localization::Languages()) {
        Localization::SetLanguage(language);
        run.Frame();
        for (const auto& text : sheet->GetAllDown<Text>()) Judge(*text);
        for (const auto& [label, keys] : filled) {
            EXPECT_FALSE(keys.empty()) << label->Host().Path();
            for (const auto& key : keys) {
                label->text = Localization::Translate(key);
                if (label->Host().Parent()->Get<Layout>()) run.Frame(); // its frame grows with it
                Judge(*label);
            }
            // Judge skips empty text, so the last key of this language is not judged again as if
            // it belonged to the next.
            label->text.clear();
        }
    }
    for (const auto& [object, fault] : faults) ADD_FAILURE() << object << "\n" << fault;
}

TEST_F(LabelsTest, AreWrittenInEveryLanguage) {
    std::map<std::string, long> places; // for names and numbers, the same in each
    for (const auto& language : Localization::Languages()) {
        Localization::SetLanguage(language);
        for (const auto& key : Keys(".*")) {
            EXPECT_TRUE(Localization::Has(key)) << language << " lacks " << key;
            long count = std::ranges::count(Localization::Translate(key), '{');
            // The first language sets the count for a key and the others must match it: a text
            // with {0} and {1} has two. What stands inside the braces is not compared.
            EXPECT_EQ(places.try_emplace(key, count).first->second, count) << language << ", " << key;
        }
    }
}

// A space that may break would put a sign alone onto the next line.
TEST_F(LabelsTest, FrenchSignsStayWithTheirWords) {
    for (const char* file : {"texts/French.json", "daily/French.txt"}) {
        std::string text = Files::Read(file);
        std::smatch loose;
        // Looks for a plain space before a closing sign or after «; a no-break space passes. The
        // dot does not match a line break, so the message holds just the first line at fault.
        EXPECT_FALSE(std::regex_search(text, loose, std::regex(".* ([!?:;]|»).*|.*« .*"))) << loose.str();
    }
}

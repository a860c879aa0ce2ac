// The stories of the city. Its main layer and the player's walks begin them; each ends with a chapter's
// title, or with the way to the next dungeon.
#include <fmt/format.h>

#include "client/Character.h"
#include "client/Client.h"
#include "client/ScenePath.h"
#include "client/SharedTable.h"
#include "client/Surroundings.h"
#include "framework/City.h"
#include "framework/Movies.h"
#include "framework/Windows.h"
#include "framework/scene/Story.h"

namespace {

// The scene number is copied into the step, because the step is taken long after GoTo has
// returned.
Step GoTo(int scene) {
  return {[scene](SceneEntity& self) { GoToSceneById(self.client, scene); }};
}
// The step keeps just a view of the tag, so the text must outlive it. The callers here pass string
// literals, which do; a temporary string would leave the view dangling.
Step BlackScreen(std::string_view tag = "") {
  return {[tag](SceneEntity& self) { PlayBlackChapterTitleAndSetTag(self.client, -1, tag); }};
}
// The main layer goes on by the tag when the title is over.
Steps EndWith(std::string_view tag) {
  // The title is set going before the view is given back. The main UI flag is cleared ahead of the
  // module check, so that it is reset even when there is no playing module and the rest is left
  // out.
  return {BlackScreen(tag), [](SceneEntity& self) {
            self.client.shared.bVisiableOfMainUI.reset();  // the next story takes the input again
            GamePlayingModule* module = self.client.game.GetGamePlayingModule();
            if (!module) return;
            module->ReplaceCameraAndUIToPlayer();
            module->ShowInputMap(Vornesk::ETypeVirtualInputMap_DaloCamera, true);
          }};
}

// A story whose next part has no camera takes its end at once: nobody else would bring it.
Step EndWithout(std::string_view camera, const Steps& end) {
  // The condition does the work itself: when the camera is missing it takes the steps of the end
  // in their order and then answers false, which holds back what follows in the list. The end is
  // copied into the step, but the camera name is a view and must be a lasting string.
  return OnlyIf([camera, end](SceneEntity& self) {
    if (GetRole(self.client, camera)) return true;
    for (const Step& step : end) step.take(self);
    return false;
  });
}
// The check has to stand before Next. With Camera3 missing, GoOn("Camera3", endDescent) ends the
// narration and plays the closing title, and Next is not asked for a camera that nobody can find.
Steps GoOn(std::string_view camera, const Steps& end) { return {EndWithout(camera, end), Next({camera})}; }

// What follows a dialogue that somebody else has opened for this entity. A skip may name a later part of the
// dialogue; the tag tells which one it was.
struct AfterDialogues {
  using Script = class AfterDialogueScript;
  // A row is met in one of two ways: its dialogue closes, or a skip comes while the shared tag
  // equals the row's tag. Either way the same steps are taken.
  struct Row {
    int dialogue;
    std::string_view tag;
    Steps then;
  };
  // The address of a row serves as its key, in Describe and again when its steps are taken. The
  // rows must therefore not be added to or moved once they have been described.
  std::vector<Row> rows;

  // Hands out each row under the same address that OnDialogueEvent later passes to Take, so that a
  // passage taken can be matched with its description.
  void Describe(Surroundings& surroundings) const {
    for (const Row& row : rows)
      surroundings.passages.push_back({&row, fmt::format("after dialogue {}", row.dialogue)});
  }
};

// Waits for dialogue events, finds the first row that fits and takes its steps. It opens no
// dialogue itself.
class AfterDialogueScript : public StepScript {
 public:
  AfterDialogueScript(SceneEntity& self, const AfterDialogues& after) : StepScript(self), m_after(after) {}
  // A close of dialogue 10029 takes the row that goes to scene 141, whatever the tag says. A skip
  // under the tag DiaTag_RunToFifty takes the row that goes to 246, whatever dialogue the event
  // names. An event that fits no row leaves the tag as it was.
  void OnDialogueEvent(int type, int dialogue, bool skipped) override {
    // Without the city module no row is taken and the tag is not touched.
    if (!client.game.GetGameCityModule()) return;
    std::string& tag = client.shared.DialogueTag;
    for (const AfterDialogues::Row& row : m_after.rows) {
      // The number alone is not enough: other types of event for the same dialogue must not start
      // the steps, unless they come as a skip with the right tag.
      const bool closed = type == Vornesk::ENUM_DIALOGUE_EVENT_UICLOASE && dialogue == row.dialogue;
      if (!closed && !(skipped && tag == row.tag)) continue;
      // Cleared before the steps are taken, so that a further skip event does not find the old tag
      // and take the row twice, and so that a tag written by the steps is not wiped out
      // afterwards.
      tag.clear();
      // Returning here ends the search, so one event takes at most one row, the first that fits.
      return Take(row.then, &row);
    }
  }

 private:
  // Held by reference and not copied, so the table must live as long as the script. This also
  // keeps the row addresses the same as those that Describe gave out.
  const AfterDialogues& m_after;
};

// Along the path through the city once its fraction is set, and then on with its own action.
class Walker : public Script {
 public:
  using Script::Script;
  // Puts the walker at the start of the path before he is shown. If the entity is missing or is no
  // ScenePath, the cast gives null, the walker stays where he is and OnThink does nothing.
  void OnAfterSceneLoaded() override {
    m_path = dynamic_cast<ScenePath*>(client.scene.GetEntity("StoryMovePath"));
    if (m_path) self.SetPosition(m_path->GetFirstNode());
  }
  // The fraction grows by a twelfth of the clock step, so a whole walk takes 12 units of clock
  // time. At a step of 0.03 it gains 0.0025 with each call, and the end is reached after about 400
  // calls.
  void OnThink() override {
    // This shared field serves as the fraction of the path walked. Empty means that he is not
    // walking; PlaceHeroes sets it to 0 to send him off, and StopWalking empties it again.
    std::optional<float>& walked = self.shared.m_fPercentToExplode;
    if (!m_path || !walked || *walked >= 1) return;
    *walked += client.clock.step / 12;
    // The value stays at 1 or above after this, so the next call returns early and the next action
    // is asked for once for a walk. The position is not set on this last step.
    if (*walked >= 1) return RoleToNextAction(client, &self);
    self.SetPosition(m_path->GetPoint(*walked));
  }

 private:
  // Filled once the scene is loaded; while it is empty the walker does not move.
  Ref<ScenePath> m_path;
};

// The player's own hero walks in; the other two stand there already.
void PlaceHeroes(SceneEntity& self) {
  // The index is the player's profession: 0, 1 and 2. Both arrays must keep the same order and
  // length, because the loop below uses one index for both.
  constexpr std::string_view walking[] = {"TieDan1", "XuanYuanHuang1", "SuRuoQin1"};
  constexpr std::string_view standing[] = {"TieDan2", "XuanYuanHuang2", "SuRuoQin2"};
  PlayerCharacter* player = self.client.vornesk.GetLocalPlayer();
  // A profession of 3 or more has no entry in the arrays. Nobody is placed then, not even the two
  // who stand.
  if (!player || player->GetProfession() >= std::size(walking)) return;
  const size_t own = player->GetProfession();
  // When TieDan is the one who walks in, TieDan2 stays out of sight, so XuanYuanHuang2 is moved to
  // that place. The figures shown are then TieDan1, XuanYuanHuang2 and SuRuoQin2. For profession 1
  // they are TieDan2, XuanYuanHuang1 and SuRuoQin2, with nobody moved.
  if (own == 0) {
    SceneEntity* place = GetRole(self.client, "TieDan2");
    SceneEntity* other = GetRole(self.client, "XuanYuanHuang2");
    if (place && other) other->SetPosition(place->GetPosition());
  }
  for (size_t hero = 0; hero < std::size(walking); ++hero) {
    SceneEntity* actor = GetRole(self.client, hero == own ? walking[hero] : standing[hero]);
    if (!actor) continue;
    actor->SetVisible(true);
    // Setting 0 is what starts the walk in Walker::OnThink; an empty value would leave him
    // standing at the first node.
    if (hero == own) actor->shared.m_fPercentToExplode = 0;
  }
}

// One who still walks would take the player's display once more at the end of his way.
void StopWalking(SceneEntity& self) {
  // All three walkers are emptied without asking which one was sent off; for the others it changes
  // nothing. With the fraction gone, OnThink returns before it can ask for the next action.
  for (std::string_view hero : {"TieDan1", "XuanYuanHuang1", "SuRuoQin1"}) {
    if (SceneEntity* actor = GetRole(self.client, hero)) actor->shared.m_fPercentToExplode.reset();
  }
}

constexpr std::string_view voices = "Story_JuJiDi_01";
constexpr std::string_view narrator = "PangBai_PTZS";

// Serves as the regular end at the fifth camera and as the way out when a later camera is missing.
// It hides all six figures, so it need not know which three were shown. It must stand above the
// scene table, which copies it while the constants are set up in file order.
const Steps endFirstEntry = {
    Hide({"TieDan1", "XuanYuanHuang1", "SuRuoQin1", "TieDan2", "XuanYuanHuang2", "SuRuoQin2"}), StopWalking,
    EndWith("EndCameraAction_HuanCheng")};
// The story may break off at any of its camera changes, perhaps with a narration still open, so
// that is ended before the title plays.
const Steps endDescent = {EndNarration(), EndWith("EndCameraAction_Sixty")};

// The skip repeats the last two steps of the third event, so the UI is back before the scene
// changes on both ways.
const Story toScene321 = {.events = {{"Event_JuJiDi_03_1", Narrate(71286, 3, narrator, "PTZS_PangBai_14")},
                                     {"Event_JuJiDi_03_2", {EndNarration(), Talk(342), Next({"Camera"})}},
                                     {"Event_JuJiDi_03_3", {Talk(343), ShowUIs(), GoTo(321)}}},
                          .skipped = {ShowUIs(), GoTo(321)}};

// Each camera has its own story, and the last event of one hands over to the next by GoOn. In the
// first entry the line spoken at cameras 2 to 5 is picked for the player's hero, and the fifth
// camera takes the regular end. PlaceHeroes stands after GoOn in the first story: if Camera2 is
// missing, the end has hidden the figures already, and they must not be shown again.
const SceneScripts scene = {
    "1_PT_DanRenZhuCheng",
    {
        // The first entry
        {"Story1_Camera1",
         Story{.events = {{"JuQing_JuJiDi_1_PangBai_A", Narrate(71523, 4.5f, narrator, "PTZS_PangBai_02")},
                          {"JuQing_JuJiDi_1_A", {GoOn("Camera2", endFirstEntry), PlaceHeroes}}}}},
        {"Story1_Move", Alone<Walker>{}},
        {"Story1_Camera2",
         Story{.events = {{"JuQing_JuJiDi_1_HanHua_01",
                           Say({ForTieDan({3.5f, 0, 40005, 71524, voices, "Voice_Story_JuJiDi_06"}),
                                ForXuanYuanHuang({4.1f, 0, 40006, 71529, voices, "Voice_Story_JuJiDi_11"}),
                                ForSuRuoQin({3, 0, 40007, 71534, voices, "Voice_Story_JuJiDi_16"})})},
                          {"JuQing_JuJiDi_1_B", GoOn("Camera3", endFirstEntry)}}}},
        {"Story1_Camera3",
         Story{.events = {{"JuQing_JuJiDi_1_HanHua_02",
                           Say({ForTieDan({4.8f, 0, 40005, 71525, voices, "Voice_Story_JuJiDi_07"}),
                                ForXuanYuanHuang({4.3f, 0, 40006, 71530, voices, "Voice_Story_JuJiDi_12"}),
                                ForSuRuoQin({4.5f, 0, 40007, 71535, voices, "Voice_Story_JuJiDi_17"})})},
                          {"JuQing_JuJiDi_1_C", GoOn("Camera4", endFirstEntry)}}}},
        {"Story1_Camera4",
         Story{.events = {{"JuQing_JuJiDi_1_HanHua_03",
                           Say({ForTieDan({4.8f, 0, 40005, 71526, voices, "Voice_Story_JuJiDi_08"}),
                                ForXuanYuanHuang({3.9f, 0, 40006, 71531, voices, "Voice_Story_JuJiDi_13"}),
                                ForSuRuoQin({4.9f, 0, 40007, 71536, voices, "Voice_Story_JuJiDi_18"})})},
                          {"JuQing_JuJiDi_1_D", GoOn("Camera5", endFirstEntry)}}}},
        {"Story1_Camera5",
         Story{.events = {{"JuQing_JuJiDi_1_HanHua_04",
                           Say({ForTieDan({2.7f, 0, 40005, 71527, voices, "Voice_Story_JuJiDi_09"}),
                                ForXuanYuanHuang({2.7f, 0, 40006, 71532, voices, "Voice_Story_JuJiDi_14"}),
                                ForSuRuoQin({2.8f, 0, 40007, 71537, voices, "Voice_Story_JuJiDi_19"})})},
                          {"JuQing_JuJiDi_1_E", endFirstEntry}}}},

        // The walk to PuTiZi
        {"Story_Trigger",
         AfterDialogues{{{11,
                          "DiaTag_RunToPuTiZi",
                          {EndWithout("Camera02", ShowUIs()), PlaySound("PoFengShip", "Sound_Down_01"),
                           [](SceneEntity& self) { ShowMovie(self.client, SafeMain, false); }, BlackScreen(),
                           Show({"TieDan", "XuanYuanHuang", "SuRuoQin"}), Next({"Camera02"})}}}}},
        {"Story_Camera", Story{.events = {{"Event_JuJiDi_Pangbai_01", Narrate(71199, 3)},
                                          {"Event_JuJiDi_Pangbai_02", Narrate(71200, 3)},
                                          {"Event_JuQing_JuJiDi_1", EndWith("EndCameraAction_HuanCheng")}}}},

        // PuTiZi comes down
        {"Story07_Camera1",
         Story{.events = {{"TX_Lightning_Star", ShowEffects({"TX_CJ_LeiDian_01"})},
                          {"JuQing_PangBai_00", Narrate(72014, 2)},
                          {"JuQing_PangBai_01", Narrate(72015, 2)},
                          {"TX_BlackHole_Star",
                           {ShowEffects({"TX_CJ_HeiDong_01"}), RestartEffects({"TX_CJ_HeiDong_01"})}},
                          {"TX_Lightning_Close", RemoveEffects({"TX_CJ_LeiDian_01"})},
                          {"DZ_PTZFall_Star", {Show({"PuTiZi"}), Next({"PuTiZi"})}},
                          {"JuQing_Dialogue_00", {TalkAndGoOn(5281), GoOn("Camera2", endDescent)}}}}},
        {"Story07_Camera2",
         Story{.events = {{"DZ_PTZStand_Star", Next({"PuTiZi"})},
                          {"TX_ShuiJing_Star", ShowEffects({"TX_JQ_HunPo_03"})},
                          {"JuQing_Dialogue_01", {TalkAndGoOn(5282), GoOn("Camera3", endDescent)}}}}},
        {"Story07_Camera3", Story{.events = {{"JuQing_PangBai_02", Narrate(72020, 3)},
                                             {"JuQing_RunNextCamera_00", GoOn("Camera4", endDescent)}}}},
        {"Story07_Camera4",
         Story{.events = {{"JuQing_PangBai_03", Narrate(72021, 3)}, {"JuQing_EndTheStory", endDescent}}}},

        // The ways to the next dungeons
        {"Story_Camera01",
         Story{.events = {{"Event_JuJiDi_02_1", Narrate(71543, 2, narrator, "PTZS_PangBai_03")},
                          {"Event_JuJiDi_02_2", Narrate(71544, 2)},
                          {"Event_JuJiDi_02_3", Say({{2.6f, 0, 1018, 70900, voices, "Voice_Story_16"},
                                                     {2, 0, 1016, 70901, voices, "Voice_Story_17"},
                                                     {6.5f, 0, 1014, 70902, voices, "Voice_Story_18"}})},
                          {"Event_JuJiDi_02_6", Say({{2, 0, 10532, 70982, voices, "Voice_Story_19"}})},
                          {"Event_JuJiDi_02_7", {EndNarration(), GoTo(105)}}}}},
        {"Story_Camera02",
         Story{.events = {{"Event_JuJiDi_JuQing_168_1", Narrate(71553, 5, narrator, "PTZS_PangBai_06")},
                          {"Event_JuJiDi_JuQing_168_2", {EndNarration(), GoOn("Camera2", GoTo(168))}}}}},
        {"Story_Camera02_1", Story{.events = {{"Event_JuJiDi_JuQing_168_3", {TalkAndGoOn(125), GoTo(168)}}}}},
        {"Story_Camera03",
         Story{.events = {{"Event_JuJiDi_JuQing_144_1", Narrate(71584, 3, narrator, "PTZS_PangBai_12")},
                          {"Event_JuJiDi_JuQing_144_2", GoOn("Camera2", {EndNarration(), GoTo(144)})}}}},
        {"Story_Camera03_1",
         Story{.events = {{"Event_JuJiDi_JuQing_144_1a", Narrate(71585, 4)},
                          {"Event_JuJiDi_JuQing_144_3", {TalkAndGoOn(126), EndNarration(), GoTo(144)}}}}},
        {"Story_Camera04", toScene321},
        {"Story_Camera05",
         Story{.events = {{"Event_JuQing_126_01_1", {Talk(562), GoOn("SuRuoQin", GoTo(126))}}},
               .skipped = GoTo(126)}},
        {"Story_SuRuoQin05", Story{.events = {{"Event_JuQing_126_01_2", {TalkAndGoOn(563), GoTo(126)}}}}},
        {"Story_SuRuoQin06",
         Story{.events = {{"Event_JuJiDi_190_1", Narrate(71698, 4, narrator, "PTZS_PangBai_36")},
                          {"Event_JuJiDi_190_2", Narrate(71699, 4)},
                          {"Event_JuJiDi_190_3", {EndNarration(), TalkAndGoOn(5090), GoTo(190)}}}}},
        {"StoryTrigger", AfterDialogues{{{10027, "DiaTag_RunToSecond", {GoTo(104), BlackScreen()}},
                                         {10029, "DiaTag_RunToThird", {GoTo(141), BlackScreen()}},
                                         {5110, "DiaTag_RunToFortyOne", {GoTo(241), BlackScreen()}},
                                         {5132, "DiaTag_RunToFortyFour", {GoTo(188), BlackScreen()}},
                                         {5192, "DiaTag_RunToFifty", {GoTo(246), BlackScreen()}},
                                         {5210, "DiaTag_RunToFiftyOne", {GoTo(341), BlackScreen()}}}}},
    }};

}  // namespace

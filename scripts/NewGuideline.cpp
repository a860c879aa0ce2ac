// The guideline of new players: its steps, and what it shows of the player's display meanwhile.
#include "client/Client.h"
#include "client/GlobalScript.h"
#include "framework/Movies.h"
#include "framework/Registry.h"

namespace {

// Buttons go by letters from A on; any other letter means the first one.
int NumberOf(char button, char last) { return button >= 'A' && button <= last ? button - 'A' : 0; }

class NewGuideline : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;

  void OnInitAllSteps() override {
    client.log.Print("OnInitAllSteps");
    NewGuidelineSystem* guideline = client.game.GetNewGuidelineSystem();
    if (!guideline) return;
    for (int step = 0; step <= 10; ++step) guideline->AddOneStep(step);
    guideline->Load();
  }

  void ShowBtnABC(char button, bool visible) override {
    InvokeOnMovie(client, MainUi, "SetButtonDisplay", {NumberOf(button, 'C'), visible});
  }
  void EnableBtnABC(char button, bool enabled) override {
    InvokeOnMovie(client, MainUi, "SetButtonEnable", {NumberOf(button, 'D'), enabled});
  }
  void ShowBackGround(bool visible) override {
    InvokeOnMovie(client, "UI/UI_tutorial_01.swf", "ShowBackPanel", {visible});
  }
  void UpdateLatout(const UiArgument& layout) override {
    InvokeOnMovie(client, MainUi, "PlayBtnShow", {layout});
  }
};

const MixedScripts newGuideline = {{"Scripts/NewGuideline", Alone<NewGuideline>{}}};

}  // namespace

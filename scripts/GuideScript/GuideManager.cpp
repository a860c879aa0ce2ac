// Leads the player through the user interface: each step of a guide locks the screen but for one element and
// waits until the player has used it.
#include <algorithm>
#include <deque>
#include <map>

#include "client/Client.h"
#include "client/GlobalScript.h"
#include "framework/Registry.h"

namespace {

class GuideManager : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;

  void BeginLockGuide(int guide) override {
    if (m_state != Idle) UnLockScreen();  // its own first element may never appear
    Reset();
    for (int i = 0; i < 9; ++i) {
      const Step step = {client.game.GetUI_ID_ByLockGuideIDAndStepIndex(guide, i),
                         client.game.GetGuideStepID_ByLockGuideIDAndStepIndex(guide, i),
                         client.game.GetDelayTime_ByLockGuideIDAndStepIndex(guide, i)};
      if (step.nLockedUIID <= 0 || step.nGuideStepID <= 0) break;
      m_steps.push_back(step);
    }
    if (m_steps.empty()) return;
    client.game.BeInterestedInThisUIID(m_steps.front().nLockedUIID);
    Lock();
  }

  // The element of a locked step may move, and the lock follows it.
  void SetUiSizeData(int element, float x, float y, float width, float height) override {
    m_UISizeData[element] = {x, y, width, height};
    if ((m_state == WaitsForElement || m_state == Locked) && m_steps.front().nLockedUIID == element) Lock();
  }
  void ClearUISizeData(int element) override { m_UISizeData.erase(element); }

  bool OnUIEvent(int event) override {
    if (m_state != Locked || m_steps.front().nLockedUIID != event) return false;
    const int done = m_steps.front().nGuideStepID;
    m_steps.pop_front();
    m_state = BetweenSteps;
    client.game.UnLockScreen();
    client.game.DoneGuideStep(done);
    if (m_steps.empty()) {
      Reset();
      client.game.LockScreenGuideFinished();
      return true;
    }
    LockTotalScreen();
    m_fStaysLocked = 3;
    m_fWaitTime = std::max(0.f, m_steps.front().fDelayTime);
    client.game.BeInterestedInThisUIID(m_steps.front().nLockedUIID);
    return false;
  }

  void OnTick(float dt) override {
    if (m_state != BetweenSteps && m_state != WaitsForElement) return;
    // The element may never appear.
    if (m_state == WaitsForElement && m_fStaysLocked > 0 && (m_fStaysLocked -= dt) <= 0) UnLockScreen();
    m_fWaitTime -= dt;
    if (m_fWaitTime >= 0) return;
    if (m_state == BetweenSteps) return Lock();
    m_fWaitTime = AskAgain;
    client.game.BeInterestedInThisUIID(m_steps.front().nLockedUIID);
  }

  void LockTotalScreen() override {  // all but a spot beside the screen
    client.game.LockScreenWithGuideInfo(0, -100, -100, 5, 5);
  }
  void UnLockScreen() override { client.game.UnLockScreen(); }
  void Stop() override {
    Reset();
    UnLockScreen();
  }

 private:
  static constexpr float AskAgain = 0.1f;  // seconds between two requests for an element's place

  struct Step {
    int nLockedUIID;  // its event finishes the step
    int nGuideStepID;
    float fDelayTime;  // after the step before
  };
  struct Rectangle {
    float x, y, width, height;
  };

  void Reset() {
    m_steps.clear();
    m_UISizeData.clear();
    m_state = Idle;
    m_fStaysLocked = 0;
  }

  void Lock() {
    const Step& step = m_steps.front();
    const auto found = m_UISizeData.find(step.nLockedUIID);
    if (found == m_UISizeData.end()) {
      m_state = WaitsForElement;
      m_fWaitTime = AskAgain;
      return;
    }
    m_state = Locked;
    const auto [x, y, width, height] = found->second;
    client.game.LockScreenWithGuideInfo(step.nGuideStepID, x, y, width, height);
  }

  enum { Idle, BetweenSteps, WaitsForElement, Locked } m_state = Idle;
  std::deque<Step> m_steps;  // the current or the next one, and those after it
  std::map<int, Rectangle> m_UISizeData;
  float m_fWaitTime = 0;
  float m_fStaysLocked = 0;  // seconds of waiting for the next element
};

const MixedScripts guideManager = {{"Scripts/GuideScript/GuideManager", Alone<GuideManager>{}}};

}  // namespace

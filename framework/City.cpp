/*
 * Sends the player walking to an entity and runs the black chapter screen. Both leave a tag, in
 * the shared table or in the playing module, that tells a later step what to go on with.
 */
#include "framework/City.h"

#include "client/Client.h"
#include "client/SceneEntity.h"
#include "client/SharedTable.h"
#include "framework/Windows.h"

void GoToNPCWithObjKey(Client& client, std::string_view key, std::string_view tag) {
  const SceneEntity* npc = client.scene.GetEntity(key);
  if (!npc) return client.log.Print("Get NPC fail In Function GoToNPCWithObjKey");
  GameCityModule* city = client.game.GetGameCityModule();
  if (!city) return client.log.Print("Get cityModule fail In Function GoToNPCWithObjKey");

  // Both lookups come before this, so a call that fails leaves the windows and the tag as they
  // were.
  OnShowModuleWindow(client, true);
  client.shared.AutoPathCallBackTag = tag;
  client.shared.AutoPathSentAt = client.clock.now;
  // Drawn anew for each axis: with -20 and 10, an entity at x 100, y 200 gives the goal 80, 210.
  const auto aside = [&] { return static_cast<float>(client.random.Whole(-35, 35)); };
  Vector3 place = npc->GetPosition();
  place.x += aside();
  place.y += aside();
  city->MoveToSetPointInCity(place);
}

void PlayBlackChapterTitleAndSetTag(Client& client, int text, std::string_view tag) {
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  if (!module) return client.log.Print("OnLoadBlackChapter Fail no find playModule");
  UiMovieValue* title = module->GetAndShowBlackChapterUI();
  // The tag is set even when there is no title movie to invoke.
  module->SetBlackChapterCallBackTag(tag);
  if (title) title->Invoke("playBlackChapterWithText", {text});
}

std::string GetBlackChapterTitleTag(Client& client) {
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  return module ? module->GetBlackChapterCallBackTag() : "";
}

void UnLockBlackChapterTitle(Client& client) {
  GamePlayingModule* module = client.game.GetGamePlayingModule();
  if (!module) return client.log.Print("OnLoadBlackChapter Fail no find playModule");
  module->UnLoadBlackChapterUI();
  module->SetBlackChapterCallBackTag("");
}

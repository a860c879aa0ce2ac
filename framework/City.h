// What the scripts of the city share: the walk to the next step of the story, and the black screen with a
// chapter's title.
#pragma once
#include <string>
#include <string_view>

struct Client;

// Walks the player to an entity, without its input. The tag says which step of the story waits there.
void GoToNPCWithObjKey(Client& client, std::string_view key, std::string_view tag);

// Text -1 shows no title. The tag says what follows the screen; "" for nothing.
void PlayBlackChapterTitleAndSetTag(Client& client, int text, std::string_view tag = "");
std::string GetBlackChapterTitleTag(Client& client);
void UnLockBlackChapterTitle(Client& client);

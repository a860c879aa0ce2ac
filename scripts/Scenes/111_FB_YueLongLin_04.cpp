// Dungeon 111, YueLongLin 04.
#include "framework/scene/Openings.h"
#include "framework/scene/Story.h"

// Ends the dungeon through a single story event, Talk(5182) followed by EndDungeon, and opens it
// with a title card and a dialogue. The cast pairs a short name with the name of an entity; the
// other lists of the story use the short names only.
static const Story farewell = {.cast = {{"JiaoMoWang", "Story_JiaoMoWang"},
                                        {"NiuMoWang", "Story_NiuMoWang"},
                                        {"SunWuKong", "Story_SunWuKong"},
                                        {"TieDan", "Story_TieDan"},
                                        {"SuRuoQin", "Story_SuRuoQin"},
                                        {"XuanYuanHuang", "Story_XuanYuanHuang"},
                                        {"XiaoMi", "Story_XiaoMi"},
                                        {"XiaoYe", "Story_XiaoYe"},
                                        {"Camera2", "Story_Camera02"}},
                               .shows = {"JiaoMoWang", "NiuMoWang", "SunWuKong", "TieDan", "SuRuoQin",
                                         "XuanYuanHuang", "XiaoMi", "XiaoYe"},
                               .starts = {"Camera2"},
                               .events = {{"Event_JuQing_111_02_1", {Talk(5182), EndDungeon()}}}};

// Story_Camera02 is the entity cast as Camera2, which the farewell starts, so a new name for it
// has to go into both the cast and this table.
static const SceneScripts scene = {"111_FB_YueLongLin_04",
                                   {
                                       {"TitleWord_111", TitleCard{70470, 70495, 70445}},
                                       {"111_MainLayer", OpeningDialogue{5181}, AtExit(farewell)},
                                       {"Story_Camera01", Alone<Script>{}},  // of a story that is not told
                                       {"Story_Camera02", farewell},
                                   }};

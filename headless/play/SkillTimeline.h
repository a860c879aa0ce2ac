// What each skill of a monster asks of the client, and when: to read beside its records.
#pragma once
#include <string>

class ScriptLibrary;

void PrintSkills(const ScriptLibrary& library, const std::string& monster);

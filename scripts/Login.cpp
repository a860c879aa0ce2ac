// Where the client logs in.
#include "client/Client.h"
#include "client/GlobalScript.h"
#include "framework/Registry.h"

namespace {

// Tells the client where to update itself and which servers to reach, both taken from
// client.settings.
class Login : public GlobalScript {
 public:
  using GlobalScript::GlobalScript;
  std::array<int, 2> GetUserAndPossword() override { return {0, 0}; }
  std::string GetGameUpdateURL() override { return client.settings.updateUrl; }
  int GetRolePos() override { return 0; }
  std::array<int, 6> GetIpAndPort() override { return Endpoint(client.settings.lanServer); }
  std::array<int, 6> GetIpAndPortInternet() override { return Endpoint(client.settings.internetServer); }

 private:
  // Appends two fixed numbers to the four parts of an address: a, b, c, d becomes a, b, c, d,
  // 2008, 1.
  static std::array<int, 6> Endpoint(const Settings::Address& address) {
    return {address[0], address[1], address[2], address[3], 2008, 1};
  }
};

const MixedScripts scripts = {{"Scripts/Login", Alone<Login>{}}};

}  // namespace

# Sourced by the commands at the root of the repository: goes there and installs what is missing on this machine.
cd "$(dirname "${BASH_SOURCE[0]}")/.."
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1

as_root() { if [ "$(id -u)" = 0 ]; then "$@"; else sudo "$@"; fi; }

sdk() { dotnet --version >/dev/null 2>&1; }   # fails too when only an SDK older than global.json asks for is there
if ! sdk; then
  echo "The .NET 10 SDK is missing, which builds the game."
  if command -v apt-get >/dev/null && as_root apt-get update -qq </dev/null && apt-cache show dotnet-sdk-10.0 >/dev/null 2>&1; then
    echo "Installing the package dotnet-sdk-10.0."
    as_root apt-get install -y -qq --no-install-recommends dotnet-sdk-10.0 </dev/null >/dev/null
  fi
  sdk || { echo "Please install it: https://dotnet.microsoft.com/download" >&2; exit 1; }
fi

# need PACKAGE WHY: remembers a package of Debian or Ubuntu that isn't installed.
packages=()
need() {
  dpkg -s "$1" 2>/dev/null | grep -q '^Status: install ok installed' && return
  echo "$1 is missing: $2"
  packages+=("$1")
}

display() { [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ]; }

if command -v apt-get >/dev/null; then
  need libfontconfig1 "finds the fonts of the system"
  fc-list :lang=ko 2>/dev/null | grep -q . || need fonts-nanum "a font with Korean letters"
  [ -z "${testing:-}" ] || need fonts-nanum "the font with which the tests measure whether words fit"
  need libgl1 "OpenGL, which draws the game"
  need libgl1-mesa-dri "drivers for OpenGL"
  for library in libx11-6 libxext6 libxcursor1 libxi6 libxrandr2; do need $library "opens the window"; done
  display || need xvfb "a virtual display, since this machine has none"
  if [ ${#packages[@]} -gt 0 ]; then
    echo "Installing ${packages[*]}."
    export DEBIAN_FRONTEND=noninteractive
    as_root apt-get update -qq </dev/null && as_root apt-get install -y -qq --no-install-recommends "${packages[@]}" </dev/null >/dev/null ||
      { echo "That failed. Please install them by hand: apt-get install ${packages[*]}" >&2; exit 1; }
  fi
fi

# build PROJECT: says only what is wrong, and what the baker has to tell.
build() {
  local report
  echo "Building $1."
  if report=$(dotnet build "$1" -c Release -v m -nologo </dev/null 2>&1); then
    sed -nE 's/^ *(content: .*)/\1/p' <<<"$report"
  else
    grep -E '(error|warning) ' <<<"$report" | sort -u
    return 1
  fi
}

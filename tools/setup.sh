# Sourced by the commands at the root of the repository: goes there and installs what is missing on this machine.
# No grep -q in its pipes: it ends at the first match, and what still writes to it would count as failed.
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
  dpkg -s "$1" 2>/dev/null | grep '^Status: install ok installed' >/dev/null && return
  echo "$1 is missing: $2"
  packages+=("$1")
}

display() { [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ]; }

if command -v apt-get >/dev/null; then
  need libfontconfig1 "finds the fonts of the system"
  if [ -n "${testing:-}" ]; then need fonts-nanum "the font with which the tests measure whether words fit"
  else fc-list :lang=ko 2>/dev/null | grep . >/dev/null || need fonts-nanum "a font with Korean letters"; fi
  need libgl1 "OpenGL, which draws the game"
  need libgl1-mesa-dri "drivers for OpenGL"
  for library in libx11-6 libxext6 libxcursor1 libxi6 libxrandr2; do need $library "opens the window"; done
  if ! display; then
    need xvfb "a virtual display, since this machine has none"
    need xauth "lets the game onto that display"
  fi
  if [ ${#packages[@]} -gt 0 ]; then
    echo "Installing ${packages[*]}."
    export DEBIAN_FRONTEND=noninteractive
    as_root apt-get update -qq </dev/null && as_root apt-get install -y -qq --no-install-recommends "${packages[@]}" </dev/null >/dev/null ||
      { echo "That failed. Please install them by hand: apt-get install ${packages[*]}" >&2; exit 1; }
  fi
elif [ "$(uname)" = Linux ] &&
  ! { fc-list :lang=ko | grep . && ldconfig -p | grep libGL.so.1 && { display || type xvfb-run xauth; }; } >/dev/null 2>&1; then
  echo "Without apt-get nothing is installed here. The game needs fontconfig and a font with Korean letters, OpenGL with its" \
    "drivers, the X11 libraries and, on a machine without a display, xvfb-run and xauth."
fi

# build PROJECT: says only what is wrong, and what the baker has to tell.
build() {
  local report
  echo "Building $1."
  if report=$(dotnet build "$1" -c Release -v m -nologo </dev/null 2>&1); then
    sed -nE 's/^ *(content: .*)/\1/p; s/.*(warning (AHEAD|NU190[1-4]).*) \[.*/\1/p' <<<"$report" | awk '!seen[$0]++'
  else
    # The baker exits with 1 when it has said what is wrong in the content.
    sed -nE '/ exited with code 1\./d; s/^ *(content: .*|.*(error|warning) .*)/\1/p' <<<"$report" | awk '!seen[$0]++'
    return 1
  fi
}

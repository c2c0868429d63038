# Shared by the commands in the root folder: finds the tree, installs what this machine lacks, builds when a source is newer.
root=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
cd "$root" || exit 1

say() { printf '%s\n' "$*" >&2; }

need_dotnet() {
  command -v dotnet >/dev/null && return
  say "The .NET SDK 10 is missing. Install it (package dotnet-sdk-10.0) and run this again."
  exit 1
}

# install_packages PROBE PACKAGE...: installs Debian packages when the command or library PROBE is not there.
install_packages() {
  local probe=$1; shift
  command -v "$probe" >/dev/null && return
  ldconfig -p 2>/dev/null | grep -q "$probe" && return
  local sudo=; [ "$(id -u)" = 0 ] || sudo=sudo
  if ! command -v apt-get >/dev/null; then say "Please install: $*"; return 1; fi
  say "Installing $* ..."
  $sudo apt-get update -qq && DEBIAN_FRONTEND=noninteractive $sudo apt-get install -y -qq --no-install-recommends "$@" >/dev/null
}

need_drawing() { install_packages libGL.so.1 libgl1 libegl1 libgl1-mesa-dri libglx-mesa0; }
need_virtual_screen() { need_drawing && install_packages Xvfb xvfb xauth && install_packages xdotool xdotool; }

# sources [TEST]: every file that a build reads. Builds make folders between them, so the dates of folders say nothing.
sources() { find src tests Directory.* Hidamari.slnx global.json .editorconfig -type d \( -name bin -o -name obj \) -prune -o -type f "$@" -print 2>/dev/null; }

# build PROJECT [OPTION]: restores and builds only when a source was changed, added or removed since the last good build of it.
build() {
  local project=$1 stamp="artifacts/built-$(basename "$1")${2:-}.stamp"
  mkdir -p artifacts 2>/dev/null
  if [ ! -w artifacts ]; then say "The game cannot write to $root/artifacts. Does the folder belong to another user?"; exit 1; fi
  local started; started=$(mktemp)
  sources | LC_ALL=C sort >"$started"
  if cmp -s "$started" "$stamp" && [ -z "$(sources -newer "$stamp" | head -n 1)" ]; then rm -f "$started"; return; fi
  say "Building ..."
  dotnet build "$@" -v quiet --nologo >artifacts/build.log 2>&1
  local result=$?
  grep -E ': (warning|error) |^error' artifacts/build.log | sort -u >&2
  if [ $result = 0 ]; then mv "$started" "$stamp"; else rm -f "$started"; say "The build failed; artifacts/build.log tells more."; exit 1; fi
}

# start COMMAND...: runs the game itself, compiled ahead.
start() {
  need_dotnet
  need_drawing || exit 1
  build src/Desktop/Desktop.csproj -t:Publish
  exec dotnet artifacts/game/Hidamari.Desktop.dll "$@"
}

# start_plain COMMAND...: the same without compiling ahead, for whoever has just changed something and looks at one part.
start_plain() {
  need_dotnet
  need_drawing || exit 1
  build src/Desktop/Desktop.csproj
  exec dotnet src/Desktop/bin/Debug/net10.0/Hidamari.Desktop.dll "$@"
}

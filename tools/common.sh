# Shared by the commands in the root folder: finds the tree, installs what this machine lacks, builds when a source is newer.
root=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)
export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1
# On Debian an ordinary account lacks these two, and with them ldconfig.
PATH=$PATH:/usr/sbin:/sbin
cd "$root" || exit 1

say() { printf '%s\n' "$*" >&2; }

# need_dotnet PROBE...: what is built already runs without the SDK, so each step probes what it needs itself.
need_dotnet() {
  "$@" >/dev/null 2>&1 && return
  say "The .NET SDK 10 is missing. Install it (https://dotnet.microsoft.com/download) and run this again."
  exit 1
}

# install_packages PROBE PACKAGE...: installs Debian packages when the command or library PROBE is not there.
install_packages() {
  local probe=$1; shift
  command -v "$probe" >/dev/null && return
  ldconfig -p 2>/dev/null | grep -q "$probe" && return
  local sudo=; [ "$(id -u)" = 0 ] || sudo=sudo
  if command -v apt-get >/dev/null && { [ -z "$sudo" ] || command -v sudo >/dev/null; }; then
    say "Installing $* ..."
    $sudo apt-get update -qq && DEBIAN_FRONTEND=noninteractive $sudo apt-get install -y -qq --no-install-recommends "$@" >/dev/null && return
  fi
  say "Please install: $*"
  return 1
}

# Other systems bring their own.
need_drawing() { [ "$(uname -s)" != Linux ] || install_packages libGL.so.1 libgl1 libegl1 libgl1-mesa-dri libglx-mesa0; }
need_virtual_screen() { need_drawing && install_packages Xvfb xvfb xauth && install_packages xdotool xdotool; }

# sources [TEST]: every file that a build reads. Builds make folders between them, so the dates of folders say nothing.
sources() { find src tests play Directory.* Hidamari.slnx global.json .editorconfig -type d \( -name bin -o -name obj \) -prune -o -type f "$@" -print 2>/dev/null; }

# build PROJECT [OPTION...]: restores and builds only when a source was changed, added or removed since the last good build of it.
build() {
  local stamp="artifacts/built-$(basename "$1")${2:-}.stamp"
  local started; started=$(mktemp)
  sources | LC_ALL=C sort >"$started"
  if cmp -s "$started" "$stamp" && [ -z "$(sources -newer "$stamp" | head -n 1)" ]; then rm -f "$started"; return; fi
  need_dotnet dotnet --version
  mkdir -p artifacts 2>/dev/null
  if [ ! -w artifacts ]; then say "The game cannot write to $root/artifacts. Does it belong to another user, or is the disk read-only?"; exit 1; fi
  if [ -e "$stamp" ]; then say "Building ..."; else say "Building ... (the first time this downloads packages and takes some minutes)"; fi
  # The shell itself would tell of a compiler that broke off.
  { dotnet build "$@" -v quiet --nologo >artifacts/build.log 2>&1; } 2>/dev/null
  local result=$?
  if [ $result = 0 ]; then
    grep -E ': (warning|error) ' artifacts/build.log | sort -u >&2
    chmod +r "$started" && mv "$started" "$stamp"
  else
    rm -f "$started"
    tell_why_build_failed
    exit 1
  fi
}

# tell_why_build_failed: without internet or room the compiler complains of all that follows from it.
tell_why_build_failed() {
  local full
  # Packages lie in the player's own folder, which may be on another disk.
  full=$(df -Pk . "${NUGET_PACKAGES:-$HOME}" "${TMPDIR:-/tmp}" 2>/dev/null | awk 'NR > 1 && $4 < 100 * 1024 { print $6; exit }')
  if [ -n "$full" ]; then
    say "The disk at $full is full. The game needs 3 GB; make room and run this again."
  elif grep -q NU1301 artifacts/build.log; then
    say "The first start needs internet, and the packages cannot be reached. Connect and run this again."
  else
    grep -E ': (warning|error) |^error' artifacts/build.log | sort -u >&2
    say "The build failed; artifacts/build.log tells more."
  fi
}

# start COMMAND...: runs the game itself, compiled ahead. Of the build nothing stays in memory beside it.
start() {
  need_dotnet command -v dotnet
  need_drawing || exit 1
  build src/Desktop/Desktop.csproj -t:Publish --disable-build-servers
  exec dotnet artifacts/game/Hidamari.Desktop.dll "$@"
}

# start_plain COMMAND...: the same without compiling ahead, for whoever has just changed something and looks at one part.
start_plain() {
  need_dotnet command -v dotnet
  need_drawing || exit 1
  build src/Desktop/Desktop.csproj
  exec dotnet src/Desktop/bin/Debug/net10.0/Hidamari.Desktop.dll "$@"
}

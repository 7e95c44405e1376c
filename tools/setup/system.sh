# Looks whether this system has what the game needs, before anything is built. What is missing is said in one sentence, with what to do;
# Debian's packages are installed at once where nobody need type a password. To be sourced.

here="$(cd -P "$(dirname "${BASH_SOURCE[0]}")/../.." > /dev/null && pwd)"

# The SDK's own commands stop at a system without the ICU library, which nothing here uses.
export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1
# Build nodes that stay awake would pass that on to other builds, which break off where the system doesn't speak English.
export MSBUILDDISABLENODEREUSE=1

# An editor from the snap store gives its terminal a data folder of its own, which would hide all captains. One who was begun there stays there.
case "$XDG_DATA_HOME" in */snap/*) [ -d "$XDG_DATA_HOME/Dravenholt" ] || unset XDG_DATA_HOME ;; esac

# Microsoft's own script installs the SDK there, and leaves the path as it was, where an older one may lie.
dotnet --list-sdks 2> /dev/null | grep -q '^10\.0\.[0-9]* ' || PATH="$HOME/.dotnet:$PATH"

# The SDK heeds a global.json of the folder that it is called in.
sdk() { (cd "$here" && dotnet "$@"); }
lacks() { echo "$1" >&2; exit 1; }

# needs play: a window, sounds and letters
# needs test: also a screen that nobody sees, a hand that clicks, and the very letters that the checks measure
needs() {
    [ "$(uname -s)" != Linux ] || printf '%s\n' "glibc 2.34" "$(getconf GNU_LIBC_VERSION 2> /dev/null)" | sort -VC ||
        lacks "The game's window needs a Linux with glibc 2.34 or newer, such as Debian 12 or Ubuntu 22.04."
    sdk --version &> /dev/null ||
        lacks "The .NET SDK 10 is missing: https://dotnet.microsoft.com/download/dotnet/10.0"
    dotnet --list-runtimes | grep -q '^Microsoft.AspNetCore.App 10\.' ||
        lacks "The .NET SDK came without ASP.NET Core 10. On Arch Linux, the package aspnet-runtime brings it."
    [ "$(uname -s)" = Linux ] || return 0   # Windows and macOS bring the rest

    local packages=(libgl1 libgl1-mesa-dri libegl1 libxext6 libxi6 libxcursor1 libxrandr2 "libpulse0 | libasound2")
    local fonts; fonts="$(cat "$here/src/Engine.Desktop/letters/chinese-fonts.txt")"
    local best="${fonts%%$'\n'*}"
    if [ "$1" = test ]; then packages+=(xvfb xdotool) fonts="$best"; fi
    has_font "$best" || packages+=("fonts-lxgw-wenkai | fonts-arphic-ukai")   # Ubuntu 22.04 has only the second
    ! dpkg-query -W libc6 &> /dev/null || install_packages "${packages[@]}"
    has_font "$fonts" ||
        lacks "The font LXGW WenKai is missing. Please put LXGWWenKai-Regular.ttf and LXGWWenKai-Medium.ttf from https://github.com/lxgw/LxgwWenKai/releases into ~/.local/share/fonts, then start again."
}

# Whether a file with one of these names, a line each, lies where the game looks for fonts.
has_font() { find -L ~/.local/share/fonts /usr/local/share/fonts /usr/share/fonts -name '*.tt?' -printf '%f\n' 2> /dev/null | grep -qixF "$1"; }

# Installs those of Debian's packages that are missing. "ONE | OTHER": either will do.
install_packages() {
    local missing="" package
    for package; do
        dpkg-query -W -f='${db:Status-Status}\n' ${package/|/} 2> /dev/null | grep -qx installed || missing="$missing, $package"
    done
    [ -n "$missing" ] || return 0
    missing="${missing#, }"

    local as="" root="su - -c"
    [ "$(id -u)" = 0 ] || as="sudo -n"
    if ! $as true 2> /dev/null; then
        case " $(id -nG) " in *" sudo "*) root="sudo sh -c" ;; esac
        lacks "This system lacks a few packages. Please run this line, then start again:
  $root 'apt-get update; apt-get satisfy \"$missing\"'"
    fi
    echo "Installing what this system lacks: $missing" >&2
    local said
    # An old list may do, so what counts is whether the packages come.
    said="$($as apt-get update -qq 2>&1; $as env DEBIAN_FRONTEND=noninteractive apt-get satisfy -y -qq --no-install-recommends "$missing" 2>&1)" || {
        case "$said" in *"Failed to fetch"*) lacks "They can't be fetched. Is this machine connected to the internet?" ;; esac
        lacks "$said"
    }
}

# Builds a project. What it is at, for how long, and what is wrong, the SDK says itself.
build() {
    local project
    # A project that only the tests need would get these later, and its folder would look changed to is_fresh.
    for project in "$here"/*/*/*.csproj; do mkdir -p "${project%/*}"/{bin,obj}; done
    # What is saved from here on may have come too late for this build.
    mkdir -p "$here/out"; touch "$here/out/${0##*/}.begun"
    [ -f "$here/out/assets/.packed/stamp" ] || echo "Building the game and drawing its pictures: a few minutes, this once." >&2
    # A terminal shows the step and its seconds, and nothing of that stays. After a restore in the same call it would show none.
    local words=(--nologo --no-restore); [ ! -t 2 ] || words+=(--tl:on -v quiet)
    sdk build "${words[@]}" -t:Restore "$@" >&2 && sdk build "${words[@]}" "$@" >&2 || exit 1
}

# Whether a program was built to the end, after the last change to anything that it is made of. Asking the compiler would take seconds at every start.
# is_fresh PROGRAM [FOLDER…]
is_fresh() {
    local program="$1"; shift
    # A file that was taken away has no date, but its folder has one.
    [ -f "$program" ] && [ -f "$program.built" ] && [ -z "$(find "$here/src" "$here/assets" "$here/tools" "$here"/Directory.* "$@" \
        \( -name bin -o -name obj \) -prune -o -newer "$program.built" -print -quit)" ]
}

# An interrupted build leaves a program, too, but not all of it.
is_built() { touch -r "$here/out/${0##*/}.begun" "$1.built"; }

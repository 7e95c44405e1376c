# Looks whether this system has what the game needs beside the .NET SDK, and installs what it lacks. To be sourced.
# needs PLAY…   words: play (window, letters), test (a screen that nobody sees, a hand that clicks)

# The SDK's own commands stop at a system without the ICU library, which nothing here uses.
export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1

needs() {
    if ! command -v dotnet > /dev/null; then
        echo "The .NET SDK 10 is missing: https://dotnet.microsoft.com/download" >&2
        return 1
    fi
    [ "$(uname -s)" = Linux ] || return 0   # Windows and macOS bring it all

    local wanted="fonts-lxgw-wenkai libgl1 libgl1-mesa-dri libegl1 libxext6 libxi6 libxcursor1 libxrandr2"
    case " $* " in *" test "*) wanted="$wanted xvfb xdotool" ;; esac

    if ! command -v dpkg-query > /dev/null; then
        [ -n "$(find /usr/share/fonts "$HOME/.local/share/fonts" -name 'LXGWWenKai*' -print -quit 2> /dev/null)" ] ||
            echo "For the letters of the game, install the font LXGW WenKai." >&2
        return 0
    fi

    local missing="" package
    for package in $wanted; do
        [ "$(dpkg-query -W -f='${db:Status-Status}' "$package" 2> /dev/null)" = installed ] || missing="$missing $package"
    done
    [ -n "$missing" ] || return 0

    local as=""
    if [ "$(id -u)" != 0 ]; then
        if ! sudo -n true 2> /dev/null; then
            local root="su - -c"
            ! command -v sudo > /dev/null || root="sudo sh -c"
            printf "This system lacks a few packages. Please run this line, then start again:\n  %s 'apt-get update && apt-get install%s'\n" "$root" "$missing" >&2
            return 1
        fi
        as=sudo
    fi
    echo "Installing what this system lacks:$missing" >&2
    local said
    # An old list may do, so what counts is whether the packages come.
    said="$($as apt-get update -qq 2>&1; $as env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends $missing 2>&1)" || {
        case "$said" in
            *"Failed to fetch"*) echo "They can't be fetched. Is this machine connected to the internet?" >&2 ;;
            *) echo "$said" >&2 ;;
        esac
        return 1
    }
}

# Builds a project without a word, unless something is wrong. The first time, it takes a while and says so.
build() {
    local said
    [ -d "$here/out/assets" ] || echo "Building the game and drawing its pictures: a few minutes, this once." >&2
    said="$(dotnet build --nologo -v quiet "$@" 2>&1)" || {
        if grep -q 'error NU1301' <<< "$said"; then
            echo "The packages that the game is built from can't be fetched from nuget.org. Is this machine connected to the internet?" >&2
            return 1
        fi
        echo "$said" | grep -E ': (error|warning) ' | sort -u >&2 || echo "$said" >&2
        return 1
    }
}

# Whether a program was built to the end, after the last change to anything that it is made of. Asking the compiler would take seconds at every start.
# is_fresh PROGRAM [FOLDER…]
is_fresh() {
    local program="$1"; shift
    [ -f "$program" ] && [ -f "$program.built" ] && [ -z "$(find "$here/src" "$here/assets" "$here/tools" "$here/Directory.Packages.props" "$@" \
        \( -name bin -o -name obj \) -prune -o -type f -newer "$program.built" -print -quit)" ]
}

# An interrupted build leaves a program, too, but not all of it.
is_built() { touch "$1.built"; }

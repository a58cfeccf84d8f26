# Shared by play and check: what the game needs of the system.
# Sets: screen (a prefix that gives the game a virtual screen, or nothing).

cd "$(dirname "${BASH_SOURCE[0]}")/.." || exit 1

export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1

fail() {
    echo "$1" >&2
    exit 1
}

command -v dotnet >/dev/null || fail "The .NET SDK 10 is missing: install it so that 'dotnet' is found."

# Graphics, fonts with Hangul, kana, Chinese and Cyrillic.
packages="libgl1 libgl1-mesa-dri libfontconfig1 libx11-6 libxext6 libxcursor1 libxi6 libxrandr2 fonts-noto-cjk fonts-noto-core"

need_virtual_screen() {
    packages="$packages xvfb xauth"
    screen="xvfb-run -a -s '-screen 0 ${1:-1920x1080}x24'"
}

install_packages() {
    command -v dpkg-query >/dev/null || {
        [ -f obj/told ] || echo "Not a Debian system: the game needs the packages $packages (or their like)." >&2
        mkdir -p obj && touch obj/told
        return
    }
    local missing="" installed
    installed=$(dpkg-query -W -f ' ${Package} ${db:Status-Status}\n' $packages 2>/dev/null)
    for package in $packages; do
        [[ "$installed" == *" $package installed"* ]] || missing="$missing $package"
    done
    [ -z "$missing" ] && return
    local root=""
    if [ "$(id -u)" != 0 ]; then
        command -v sudo >/dev/null || fail "Please install as root:$missing"
        root=sudo
    fi
    echo "Installing$missing"
    { $root apt-get update -qq && DEBIAN_FRONTEND=noninteractive $root apt-get install -y -qq $missing; } >/tmp/install-$$.log 2>&1 ||
        fail "These packages could not be installed:$missing ($(tail -n 1 /tmp/install-$$.log))"
    rm -f /tmp/install-$$.log
}

# Sourced before a build: makes sure that what the commands need is there, and says what is missing if it can't be installed.

export DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_NOLOGO=1

if ! command -v dotnet >/dev/null 2>&1 || ! dotnet --list-sdks | grep '^10\.' >/dev/null; then
    echo "Brenlo needs the .NET 10 SDK: https://dotnet.microsoft.com/download" >&2
    exit 1
fi

# On Debian and its relatives: GL and X libraries, a virtual display, Chinese glyphs, the decoder of videos.
need_packages() {
    local missing=() package output
    for package in "$@"; do
        dpkg-query -W -f='${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing+=("$package")
    done
    [ ${#missing[@]} -eq 0 ] && return
    if [ "$(id -u)" -ne 0 ]; then
        echo "Missing packages, install them with: sudo apt-get install ${missing[*]}" >&2
        return
    fi
    echo "Installing ${missing[*]}" >&2
    output=$(
        export DEBIAN_FRONTEND=noninteractive
        { apt-get update && apt-get -o DPkg::Lock::Timeout=300 install -y --no-install-recommends "${missing[@]}"; } 2>&1
    ) || { echo "$output"$'\n'"Could not install them." >&2; exit 1; }
}
if command -v dpkg-query >/dev/null 2>&1; then
    need_packages libgl1 libegl1 libgles2 libgl1-mesa-dri libx11-6 libxext6 libxcursor1 libxi6 libxrandr2 libxss1 libxfixes3 \
        libxkbcommon0 libfontconfig1 xvfb xauth fonts-noto-cjk ffmpeg ${for_tests:-}
fi

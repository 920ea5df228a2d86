#!/usr/bin/env bash
# Plays all journeys and lays their pages and windows side by side, in English on a screen 1334 high unless it is told otherwise:
# scripts/contact-sheets.sh FOLDER [en_US | zh_CN | zh_HK] [HEIGHT]. Needs ImageMagick.
set -u
folder=${1:?Say into which folder the sheets go.}
language=${2:-en_US}
height=${3:-1334}
command -v montage >/dev/null || { echo "This needs ImageMagick." >&2; exit 1; }
here=$(cd "$(dirname "$0")/.." && pwd -P)
source "$here/scripts/build.sh"
alone build_tools || exit 1

# The texts that a journey expects are English, and so are the names by which it finds the games.
texts=$here/assets/Localization/texts/server
translation="s/\\bexpect ([^ ]+) (\"[^\"]*\"|[^;\"']|'[a-z])*/wait \\1; wait 1/g
$(grep -h ^@Server_Game_ "$texts.en_US.csv" "$texts.$language.csv" | sort -s -t, -k1,1 |
    awk -F, '$1 == key { print "s/\\btap \"?" name "\"?(;|\047|$)/tap \"" $2 "\"\\1/g" } { key = $1; name = $2 }')"
script() {
    echo "album $folder/pictures; language $language; size 750 $height"
    if [ "$language" = en_US ]; then cat "$1"; else sed -E "$translation" "$1"; fi
}
play() { script "$1" | dotnet "$tools" pilot >/dev/null || echo "Failed $1"; }
export -f script play
export folder language height translation tools
find "$here/tests/journeys" -name '*.txt' -print0 | xargs -0 -n1 -P "${JOBS:-$(getconf _NPROCESSORS_ONLN)}" bash -c 'play "$0"'
pictures=("$folder"/pictures/*.png)
for ((first = 0; first < ${#pictures[@]}; first += 18)); do
    montage -font "$(fc-match -f %{file} sans)" -label %t "${pictures[@]:first:18}" \
        -pointsize 11 -tile 6x -geometry "300x$((height * 300 / 750))+4+4" "$folder/sheet-$((first / 18 + 1)).png"
done

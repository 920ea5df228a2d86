#!/usr/bin/env bash
# Plays all journeys and lays their pages and windows side by side: scripts/contact-sheets.sh FOLDER. Needs ImageMagick.
set -u
folder=${1:?Say into which folder the sheets go.}
here=$(cd "$(dirname "$0")/.." && pwd -P)
source "$here/scripts/build.sh"
alone build_tools || exit 1

play() { (echo "album $folder/pictures"; cat "$1") | dotnet "$tools" pilot >/dev/null || echo "Failed $1"; }
export -f play
export folder tools
find "$here/tests/journeys" -name '*.txt' -print0 | xargs -0 -n1 -P "${JOBS:-$(getconf _NPROCESSORS_ONLN)}" bash -c 'play "$0"'
pictures=("$folder"/pictures/*.png)
for ((first = 0; first < ${#pictures[@]}; first += 18)); do
    montage -font "$(fc-match -f %{file} sans)" -label %t "${pictures[@]:first:18}" \
        -pointsize 11 -tile 6x -geometry 300x534+4+4 "$folder/sheet-$((first / 18 + 1)).png"
done

#!/usr/bin/env bash
# Plays all journeys and lays their pages and windows side by side: scripts/contact-sheets.sh FOLDER. Needs ImageMagick.
set -u
folder=${1:?Say into which folder the sheets go.}
here=$(dirname "$(readlink -f "$0")")/..
source "$here/scripts/build.sh"
alone build_program || exit 1

export folder program
find "$here/tests/journeys" -name '*.txt' -print0 |
    xargs -0 -n1 -P "${JOBS:-$(getconf _NPROCESSORS_ONLN)}" bash -c '(echo "album $folder/pictures"; cat "$0") | dotnet "$program" pilot >/dev/null || echo "Failed $0"'
montage -label %t "$folder"/pictures/*.png -pointsize 11 -tile 6x2 -geometry 300x534+4+4 "$folder/sheet-%02d.png"

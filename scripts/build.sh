# Sourced by ./play and ./pilot: builds the program when a source file is newer than it. Sets $program.

program=$here/src/desktop/bin/Debug/net10.0/brenlo.dll
stamp=$here/src/desktop/obj/built

changed() {
    [ ! -e "$stamp" ] || [ ! -e "$program" ] || [ -n "$(find "$here"/src "$here"/Directory.* \( -name bin -o -name obj \) -prune -o -newer "$stamp" -print -quit)" ]
}

if changed; then
    mkdir -p "$(dirname "$stamp")"
    (
        flock 9 # several may start at once
        if changed; then
            source "$here/scripts/setup.sh"
            started=$(mktemp)
            output=$(dotnet build "$here/src/desktop" -v quiet --nologo -clp:NoSummary) || { grep -E ' error |MSB' <<<"$output" | sort -u >&2; exit 1; }
            mv "$started" "$stamp"
        fi
    ) 9>"$stamp.lock" || exit 1
fi

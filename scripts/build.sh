# Sourced by ./play and ./pilot: builds the program when a source file is newer than it. Sets $program.

program=$here/src/desktop/bin/Debug/net10.0/brenlo.dll
stamp=$here/src/desktop/obj/built

# Whether any source file, or with arguments any such file, is newer than the last build.
changed() {
    [ ! -e "$stamp" ] || [ ! -e "$program" ] ||
        [ -n "$(find "$here"/src "$here"/tests/game/samples "$here"/Directory.* \( -name bin -o -name obj \) -prune -o "$@" -newer "$stamp" -print -quit)" ]
}

if changed; then
    mkdir -p "$(dirname "$stamp")"
    (
        flock 9 # several may start at once
        changed || exit 0
        source "$here/scripts/setup.sh"
        started=$(mktemp)
        flags=(--no-restore)
        changed \( -name '*.csproj' -o -name '*.props' \) && flags=()
        output=$(dotnet build "$here/src/desktop" "${flags[@]}" -v quiet --nologo -clp:NoSummary) ||
            { grep -E ' error |MSB' <<<"$output" | sort -u >&2; exit 1; }
        mv "$started" "$stamp"
    ) 9>"$stamp.lock" || exit 1
fi

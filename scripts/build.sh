# Sourced by the three commands, which have set $here to the project's folder.

program=$here/src/desktop/bin/Debug/net10.0/brenlo.dll
stamp=$here/src/desktop/obj/built

# Builds a project or solution, with these options, and prints only what is wrong.
build() {
    local output
    source "$here/scripts/setup.sh"
    # "dotnet build" would leave two folders among the temporary files each time. The projects stand in a row, so more processes only cost their start.
    output=$(dotnet msbuild "$@" -m:1 -v:quiet -nologo -tl:off 9>&-) || { sort -u <<<"$output" >&2; return 1; }
}

# Runs a command while no other of this folder builds.
alone() {
    mkdir -p "$(dirname "$stamp")"
    (
        if command -v flock >/dev/null; then flock 9; fi
        "$@"
    ) 9>"$stamp.lock"
}

# Whether any source file, or with arguments any such file, is newer than the last build of the program.
changed() {
    [ ! -e "$stamp" ] || [ ! -e "$program" ] ||
        [ -n "$(find "$here"/src "$here"/tests/game/samples "$here"/Directory.* \( -name bin -o -name obj \) -prune -o "$@" -newer "$stamp" -print -quit)" ]
}

# Builds the program if it is out of date.
build_program() {
    changed || return 0
    local restore=
    changed \( -name '*.csproj' -o -name '*.props' \) && restore=-restore
    [ -e "$program" ] || echo "Fetching the libraries and building Brenlo. That takes about a minute, and only the first time." >&2
    touch "$stamp.begun"
    build "$here/src/desktop" $restore && mv "$stamp.begun" "$stamp"
}

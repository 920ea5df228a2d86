# Sourced by the commands, which have set $here to the project's folder.

# The program as tests and the pilot use it, which builds quickly, and as players do, which starts and runs quickly.
program=$here/src/desktop/bin/Debug/net10.0/brenlo.dll
game=$here/src/desktop/bin/play/brenlo.dll
stamps=$here/src/desktop/obj

# With a heap for each of the runtime's first threads, the C library of Linux would keep 30 MB more.
one_heap=MALLOC_ARENA_MAX=1

# Builds a project or solution, with these options, and prints only what is wrong.
build() {
    local output
    source "$here/scripts/setup.sh"
    # "dotnet build" would leave two folders among the temporary files each time. The projects stand in a row, so more processes only cost their start.
    output=$(dotnet msbuild "$@" -m:1 -v:quiet -nologo -tl:off 9>&-) || { sort -u <<<"$output" >&2; return 1; }
}

# Runs a command while no other of this folder builds.
alone() {
    mkdir -p "$stamps"
    (
        if command -v flock >/dev/null; then flock 9; fi
        "$@"
    ) 9>"$stamps/built.lock"
}

# Whether any source file, or with more arguments any such file, is newer than a stamp.
changed() {
    local stamp=$1
    shift
    [ ! -e "$stamp" ] ||
        [ -n "$(find "$here"/src "$here"/tests/game/samples "$here"/Directory.* \( -name bin -o -name obj \) -prune -o "$@" -newer "$stamp" -print -quit)" ]
}

# Builds the program if it is out of date.
build_program() {
    local stamp=$stamps/built restore=
    [ -e "$program" ] && ! changed "$stamp" && return
    changed "$stamp" \( -name '*.csproj' -o -name '*.props' \) && restore=-restore
    touch "$stamp.begun"
    build "$here/src/desktop" $restore && mv "$stamp.begun" "$stamp"
}

# Builds the game if it is out of date. It is compiled ahead of time with its libraries, so that no page waits for that when it first opens.
build_game() {
    local stamp=$stamps/published
    [ -e "$game" ] && ! changed "$stamp" && return
    if [ -e "$game" ]; then
        echo "Building what has changed." >&2
    else
        echo "Fetching the libraries and building Brenlo. That takes a minute or two, and only the first time." >&2
    fi
    touch "$stamp.begun"
    build "$here/src/desktop" -restore -t:Publish -p:Configuration=Release -p:PublishReadyToRun=true -p:RunAnalyzers=false -p:PublishDir="$(dirname "$game")/" &&
        mv "$stamp.begun" "$stamp"
}

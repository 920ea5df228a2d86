# Sourced by the commands, which have set $here to the project's folder.

# The tools, in a build that is made quickly. The game, and the tools that measure it, in one that starts and runs quickly.
tools=$here/src/tools/bin/Debug/net10.0/brenlo-tools.dll
game=$here/src/desktop/bin/play/brenlo.dll
bench=$here/src/tools/bin/play/brenlo-tools.dll
stamps=$here/src/desktop/obj

# With a heap for each of the runtime's first threads, the C library of Linux would keep 30 MB more.
one_heap=MALLOC_ARENA_MAX=1

# Builds a project or solution, with these options, and prints only what is wrong.
build() {
    local output
    source "$here/scripts/setup.sh"
    # "dotnet build" would leave two folders among the temporary files each time.
    # The projects stand in a row, so more processes only cost their start.
    output=$(dotnet msbuild "$@" -m:1 -v:quiet -nologo -tl:off 9>&-) || { sort -u <<<"$output" >&2; return 1; }
    # A library with a known weakness is told of, and keeps nobody from playing.
    grep 'warning NU190' <<<"$output" | sort -u >&2
    return 0
}

# Runs a command while no other of this folder builds.
alone() {
    mkdir -p "$stamps"
    (
        if command -v flock >/dev/null; then flock 9; fi
        "$@"
    ) 9>"$stamps/built.lock"
}

# Whether a source file, or with more arguments one that "find" selects by them, is newer than a stamp.
changed() {
    local stamp=$1
    shift
    [ ! -e "$stamp" ] ||
        [ -n "$(find "$here"/src "$here"/Directory.* \( -name bin -o -name obj \) -prune -o "$@" -newer "$stamp" -print | head -n 1)" ]
}

# Begins to build a program, and tells whoever waits.
begin() {
    local program=$1 name=$2 stamp=$3 project
    if [ -e "$program" ]; then
        echo "Building what has changed." >&2
    else
        echo "Fetching the libraries and building $name. That takes a minute or two, and only the first time." >&2
    fi
    # A folder that the build adds to a project would look like a change of it.
    for project in "$here"/src/*/*.csproj; do mkdir -p "${project%/*}/bin" "${project%/*}/obj"; done
    touch "$stamp.begun"
}

# Builds the tools if they are out of date.
build_tools() {
    local stamp=$stamps/built restore=
    [ -e "$tools" ] && ! changed "$stamp" && return
    changed "$stamp" \( -name '*.csproj' -o -name '*.props' \) && restore=-restore
    begin "$tools" "the tools" "$stamp"
    build "$here/src/tools" $restore && mv "$stamp.begun" "$stamp"
}

# Builds the game if it is out of date.
build_game() {
    local stamp=$stamps/published
    [ -e "$game" ] && ! changed "$stamp" -not -path "$here/src/tools*" && return
    begin "$game" Brenlo "$stamp"
    publish "$here/src/desktop" && mv "$stamp.begun" "$stamp"
}

# Builds the tools as players get the game, if they are out of date.
build_bench() {
    local stamp=$stamps/bench
    [ -e "$bench" ] && ! changed "$stamp" && return
    begin "$bench" "the tools as players get the game" "$stamp"
    publish "$here/src/tools" && mv "$stamp.begun" "$stamp"
}

# Builds a program into "bin/play" of its folder, compiled ahead of time with its libraries,
# so that no page waits for that when it first opens.
publish() {
    build "$1" -restore -t:Publish -p:Configuration=Release -p:PublishReadyToRun=true -p:RunAnalyzers=false -p:PublishDir=bin/play/
}

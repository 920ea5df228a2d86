/*
 * Carries out a pilot script by looking up each step's first word in a table that holds the
 * allowed number of words, the action and whether it needs a screen. Run reads the whole script,
 * refuses it if a step is unknown, sets up the journal and the trace where a later step needs
 * them, and then does the steps in order. Each step goes through Do, which begins the stage if
 * necessary, notes the words, runs the action and looks at the log. Failures leave Run as a Fault
 * that names the step. The notes of memory and objects last from one step to the next.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace Tools;

/// <summary>Everything a script may say.</summary>
internal sealed class Commands
{
    /// <summary>
    /// As the upper limit of a command this lets through every number of words from its least on.
    /// </summary>
    private const int Any = int.MaxValue;

    /// <summary>
    /// Printed by "help" and added to the message about an unknown command. The table is not built
    /// from this text, so a new command has to be written in both. "repeat" has no entry in the
    /// table: Run would refuse it if Script.Read handed it on as a step.
    /// </summary>
    private const string Usage = """
        ./pilot 'COMMAND; COMMAND'      or a script on standard input; "#" starts a remark
          settled [member] [tutorials]   begins at home, signed in, with tutorials done (or those of the games to come) and no adverts
          settled outside         the same for a script that signs in by itself
          clock DATE              when it all begins, as 2026-03-02T10:00 (UTC)
          zone NAME               where the player is, from now on: America/New_York; UTC at first
          wait NODE | !NODE | SECONDS     until it is there, until it is gone, or so long
          tap NODE                presses it where a person would; fails if something lies in front
          hold NODE SECONDS       the same, held
          drag NODE DX DY         right and up, in units (the screen is 750 wide)
          type NODE TEXT          in place of what the field holds
          keys 1 5 Return         keys of the keyboard, one after another
          back                    the back key
          video [close]           watches the rewarded video that begins to its end, or closes it early
          away MINUTES            the game is in the background for so long, and comes back
          skip MINUTES            the clock jumps while the game is in front, as when a lid is closed; below 0 it is set back
          expect NODE TEXT        the node says these words, one right after the other
          shot FILE.png [NODE]    a picture of the screen, or of a node at twice its size
          film FILE.png NODE N    from now on every N frames a small picture of the node, all of them on one large picture;
          film end                writes it: shows how something moves
          album FOLDER            from now on a picture of every page, window and widget that shows for the first time
          journal                 from now on prints with its time what the player is told and what the server books: pages, windows,
                                  short messages, the top bar, the inbox, and each change of a balance with its reason
          told                    fails if the player wasn't told of coins or cash that he has got since the script began, or was told
                                  twice. Go home before: there he hears what he has missed elsewhere
          sound PATH FILE         writes a sound of the assets as plain samples: 44,100 a second, 16 bits, left and right
          timing on | end         paints every frame in between, and tells for each page its longest frame and its share of a core
          frames N…               from now on frames last so many thirtieths of a second, in turn: "frames 1 1 4" drops some
          tree [NODE]             names, rectangles (left top width height, as in the picture) and texts
          open PAGE               opens a page or window of the game by its name
          server CONTROL…         changes the server's world; "server" alone lists the controls
          phone CONTROL…          changes the phone or answers its questions; "phone" alone lists the controls
          player me 'SCRIPT'      the same player after a new start of the game, in a process of its own; his script begins with
                                  "wait UIHomePage" in place of "settled"
          player NAME 'SCRIPT'    another player of this name, on his own phone. Both share clock and server controls with this script
          pack FOLDER             the server offers a resource package of this folder from now on
          allow TEXT              errors in the log that hold this text don't end the script
          compare [anyway]        makes the page anew, does on it what was done on this one, and fails if the two say different things
          turn NAME               signs out, and another player in on the same phone: Ottiline, Barnabee or Clementia
          wander STEPS SEED       does at random what a person could, with absences, bad lines and other players; fails on an error,
                                  a dead end, a mask that stays, a wrong balance, a page that says otherwise when made anew, and
                                  at the end, at home, as "told" does
          repeat N; …; end        does what stands between so often
          memory [MB]             prints and notes the memory in use; with a number, fails if it has grown by more since the last note
          objects [N]             prints and notes how many objects the scene has; with a number, fails if they have grown by more
          language en_US | zh_CN | zh_HK
          size WIDTH HEIGHT       pixels of the window; 750 1334 at first
          bench [WORDS]           measures what must stay fast, or the goals with these words; fails when something is slower than its goal
        A script that begins with "open" runs without start page and server, to look at single pages. There is also:
          open PATH [NODE]        shows only the template at the path, on the screen or in a node; samples/… are
                                  single parts such as a carousel or a wheel (src/tools/samples)
          fill NODE TEXT          sample data: gives a node this text, or the picture at this path
          hide NODE               as its page would do
        Nodes: Name, Page/Panel/Name (each directly in the one before), Name[2] for the second, @375,600 for a point. Steps wait up to
        ten seconds of game time for theirs.
        Every script is proofread: a text key or {0} on the screen, a text that is cut or leaves its box, a missing picture and an
        ornament that covers a button are errors.
        """;

    private readonly Stage stage;
    /// <summary>
    /// One trace for Hands, which notes each touch in it, and for Comparison. This class only
    /// switches it on.
    /// </summary>
    private readonly Trace trace;
    /// <summary>
    /// Keyed by the first word of a step, with capitals counting. Filled once in the constructor.
    /// </summary>
    private readonly Dictionary<string, Command> table;
    /// <summary>
    /// The bytes at the last note. The highest value stands for no note yet: the growth comes out
    /// far below zero, so a first "memory 5" cannot fail.
    /// </summary>
    private long memory = long.MaxValue;
    /// <summary>
    /// The objects at the last note, with the same start value trick as for memory.
    /// </summary>
    private int objects = int.MaxValue;

    /// <summary>
    /// Only builds the helpers and the table. The actions are lambdas, so nothing touches the
    /// screen before a step runs.
    /// </summary>
    public Commands(Stage stage)
    {
        this.stage = stage;
        trace = new Trace(stage);
        var hands = new Hands(stage, trace);
        var comparison = new Comparison(stage, hands, trace);
        var turns = new Turns(stage, hands);
        // The two numbers count the words behind the command: "drag" with 3 and 3 takes a node and
        // two distances. Entries without the closing true run without beginning the stage, so
        // "size" or "language" can stand before the first step that needs a screen. Those for the
        // journal rely on Run having made it.
        table = new()
        {
            ["help"] = new(0, 0, static _ => Console.WriteLine(Usage)),
            ["allow"] = new(1, Any, words => stage.Allow(Join(words))),
            ["language"] = new(1, 1, words => stage.Speak(words[0])),
            ["size"] = new(2, 2, words => stage.Resize((int)Number(words[0]), (int)Number(words[1]))),
            ["clock"] = new(1, 1, static _ => { }), // It is read before the stage is made.
            ["zone"] = new(1, 1, words => stage.MoveTo(words[0])),
            ["settled"] = new(0, 2, words => Settling.Settle(stage, hands, words), true),
            ["skip"] = new(1, 1, words => stage.Skip(TimeSpan.FromMinutes(Number(words[0]))), true),
            ["wait"] = new(1, 1, words => Wait(words[0]), true),
            ["tap"] = new(1, 1, words => hands.Hold(words[0], 0), true),
            ["hold"] = new(2, 2, words => hands.Hold(words[0], Number(words[1])), true),
            ["drag"] = new(3, 3, words => hands.Drag(words[0], new Vector2(Number(words[1]), Number(words[2]))), true),
            ["type"] = new(1, Any, words => hands.Type(words[0], Join(words[1..])), true),
            ["keys"] = new(1, Any, words => Array.ForEach(words, hands.Press), true),
            ["video"] = new(0, 1, words => Watching.Watch(stage, hands, words), true),
            ["back"] = new(0, 0, _ => hands.GoBack(), true),
            ["away"] = new(1, 1, words => stage.Leave(TimeSpan.FromMinutes(Number(words[0]))), true),
            ["expect"] = new(2, Any, words => Expect(words[0], Join(words[1..])), true),
            ["shot"] = new(1, 2, words => stage.Shoot(words[0], words.Length == 1 ? null : Nodes.OnScreen(stage.Get(words[1]))), true),
            ["film"] = new(1, 3, Film, true),
            ["album"] = new(1, 1, words => stage.Album = new Album(words[0])),
            ["journal"] = new(0, 0, _ => stage.Journal!.IsPrinted = true),
            ["told"] = new(0, 0, _ => stage.Journal!.Gains.Check()),
            ["sound"] = new(2, 2, words => WriteSound(words[0], words[1]), true),
            ["timing"] = new(1, 1, words => Time(words[0] == "on"), true),
            ["frames"] = new(1, Any, words => stage.Lengths = Array.ConvertAll(words, static word => Math.Max((int)Number(word), 1))),
            ["tree"] = new(0, 1, words => Console.Write(Tree.Write(words.Length == 0 ? Nodes.Screens : [stage.Get(words[0])])), true),
            ["open"] = new(1, 2, Open, true),
            ["fill"] = new(1, Any, words => Samples.Fill(stage.Get(words[0]), Join(words[1..])), true),
            ["hide"] = new(1, 1, words => stage.Get(words[0]).Active = false, true),
            ["server"] = new(0, Any, words => Console.Write(stage.Control(words)), true),
            ["phone"] = new(0, Any, words => Console.Write(stage.ControlPhone(words)), true),
            ["pack"] = new(1, 1, words => Pack.Make(Path.Combine(AssetFolder.Root, "..", words[0]), Host.DataFolder), true),
            ["player"] = new(2, 2, words => stage.Visit(words[0], words[1]), true),
            ["memory"] = new(0, 1, words => Weigh(words.Length == 0 ? null : Number(words[0])), true),
            ["objects"] = new(0, 1, words => Count(words.Length == 0 ? null : Number(words[0])), true),
            ["wander"] = new(2, 2, words => new Wanderer(stage, turns, Do, (int)Number(words[1])).Wander((int)Number(words[0])), true),
            ["turn"] = new(1, 1, words => turns.Take(words[0]), true),
            ["compare"] = new(0, 1, words => comparison.Check(words is ["anyway"]), true),
            ["bench"] = new(0, Any, words => Bench.Run(stage, Join(words)), true),
        };
    }

    /// <summary>Does all of a script, whose words are looked at first.</summary>
    public void Run(string script)
    {
        var steps = Script.Read(script);
        // All steps are checked before the first one runs, so a slip at the end of a long script
        // shows at once. A known command with a wrong number of words ends here too, such as "tap"
        // without a node.
        foreach (var step in steps)
            if (!IsKnown(step.Words))
                throw new Fault($"There is no command \"{step}\"{Place(step)}. These are:\n{Usage}");

        // Made before the first step, even if the word comes late in the script, because "told"
        // judges everything since the beginning. The "journal" step itself only turns the printing
        // on.
        if (steps.Exists(static step => step.Words[0] is "journal" or "told" or "wander"))
            stage.Journal = new Journal(stage);
        // Has to be set before the first step as well, since "compare" does again what earlier
        // steps did.
        trace.IsWanted = steps.Exists(static step => step.Words[0] is "compare" or "wander");
        foreach (var step in steps)
            Run(step);

        // A script on one line needs no numbers.
        string Place(ScriptStep step) => steps[^1].Line == 1 ? "" : $" (line {step.Line})";

        // Adds the step and its place to whatever went wrong. A cancellation passes through
        // unchanged, so that it isn't reported as a failed step.
        void Run(ScriptStep step)
        {
            try
            {
                Do(step.Words);
            }
            catch (Fault fault)
            {
                // A Fault already explains itself, so only its message is kept, without the stack
                // that other exceptions get below.
                throw new Fault($"{step}{Place(step)}: {fault.Message}");
            }
            catch (Exception error) when (error is not OperationCanceledException)
            {
                // What was logged just before mostly is the cause.
                throw new Fault($"{step}{Place(step)}: {string.Join('\n', stage.Errors.Append(error.ToString()))}");
            }
        }
    }

    /// <summary>
    /// The command itself is among the words, hence the minus one: "hold" with 2 and 2 needs three
    /// words in all. A step must have at least one word.
    /// </summary>
    private bool IsKnown(string[] words) =>
        table.TryGetValue(words[0], out var command) && words.Length - 1 >= command.Least && words.Length - 1 <= command.Most;

    /// <summary>
    /// Also handed to Wanderer, whose steps therefore skip the check by IsKnown: an unknown word
    /// would fail in the lookup, and its faults are reported under the "wander" step.
    /// </summary>
    private void Do(string[] words)
    {
        var command = table[words[0]];
        // Called before every command that needs a screen, not just the first, so Begin must bear
        // being repeated.
        if (command.NeedsScreen)
            stage.Begin(withGame: words[0] is not ("open" or "bench"));
        // Noted before the action, so that the words come ahead of what they cause.
        stage.Journal?.Note(words);
        command.Run(words[1..]);
        // Looked at after each step, so that an error in the log is charged to the step that
        // caused it.
        stage.CheckLog();
    }

    private void Open(string[] words)
    {
        // A slash decides: "samples/wheel" is taken as the path of a template, "UIHomePage" as the
        // name of a page. Without a node the template goes right under the root.
        if (IsPath(words[0]))
            Samples.Open(stage, words[0], words.Length == 1 ? stage.Root : stage.Get(words[1]));
        else
            Pages.Open(stage, words[0]);
    }

    private void WriteSound(string path, string file)
    {
        var asset = Assets.Load(path);
        stage.CheckLog(); // the mistakes of a score say more than that there is none
        // The cast gives null both for a missing asset and for one of another kind, so both end in
        // this message.
        var clip = asset as AudioClip ?? throw new Fault("There is no such sound.");
        File.WriteAllBytes(file, clip.ToBytes());
    }

    private void Film(string[] words)
    {
        if (words.Length == 3)
        {
            // At least 1, because Film divides its frame count by this number; "0" or "0.5" would
            // become zero. End a running film first: this takes its place, and its pictures would
            // not be written.
            stage.Film = new Film(words[0], words[1], Math.Max((int)Number(words[2]), 1));
            return;
        }
        if (words is not ["end"])
            throw new Fault("Say: film FILE.png NODE N, and later: film end");
        (stage.Film ?? throw new Fault("No film was begun.")).Write();
        // Write has disposed of the pictures, so the film must not take another turn. A second
        // "film end" then fails with a clear message.
        stage.Film = null;
    }

    /// <summary>
    /// Whatever was being timed is reported first, then disposed of, even when a new timing begins.
    /// With no timekeeper nothing is printed.
    /// </summary>
    private void Time(bool begins)
    {
        Console.Write(stage.Timekeeper?.Report());
        stage.Timekeeper?.Dispose();
        stage.Timekeeper = begins ? new Timekeeper(stage) : null;
    }

    private void Wait(string what)
    {
        // Numbers come first, so "2.5" is a time and never a node. For "!Mask" the node Mask is
        // looked up until it is missing; "gone" only serves as a result that isn't null, which
        // ends the waiting.
        if (double.TryParse(what, CultureInfo.InvariantCulture, out var seconds))
            stage.Frames(seconds);
        else if (!what.StartsWith('!'))
            stage.Get(what);
        else if (stage.Await(() => Nodes.Find(what[1..]) is null ? "gone" : null) is null)
            throw new Fault($"{what[1..]} is still there.");
    }

    private void Expect(string name, string text)
    {
        // Waits for the node itself first, so that a missing node isn't reported as one with wrong
        // words.
        stage.Get(name);
        // The nodes are found anew at each look, and one of that name with the words is enough.
        // The message quotes only the node that Get finds.
        if (stage.Await(() => Nodes.All(name).FirstOrDefault(node => Wording.Holds(Nodes.TextOf(node), text)), 5) is null)
            throw new Fault($"It shows \"{Nodes.TextOf(stage.Get(name))}\".");
    }

    /// <summary>
    /// Without a number the comparisons with null are false, so it neither waits nor fails and just
    /// takes the note. A megabyte is 1,000,000 bytes here: after a note of 100 MB, "memory 5" fails
    /// above 105 MB.
    /// </summary>
    private void Weigh(float? most)
    {
        var now = GC.GetTotalMemory(forceFullCollection: true);
        // What shows at the moment and what other threads hold comes and goes; what was left behind stays.
        for (var looks = 0; looks < 5 && now - memory > most * 1_000_000; looks++)
        {
            // Up to five further looks, each after some time of the game, and the smallest value
            // counts. Growth has to last through all of them to fail.
            stage.Frames(7);
            now = Math.Min(now, GC.GetTotalMemory(forceFullCollection: true));
        }
        if (most is { } megabytes && now - memory > megabytes * 1_000_000)
            throw new Fault($"The game needs {(now - memory) / 1e6:0.0} MB more than before.");
        // Each success moves the note, so growth is measured from step to step, not from the first
        // note.
        memory = now;
        Console.WriteLine($"{now / 1e6:0.00} MB, and {Environment.WorkingSet / 1e6:0} with pictures, runtime and libraries");
    }

    private void Count(float? most)
    {
        var now = Nodes.Count;
        // Counted at once, without waiting as Weigh does. After a note of 1200, "objects 10"
        // passes with 1210 and fails with 1211; without a number the comparison is false.
        if (now - objects > most)
            throw new Fault($"The scene has {now - objects} objects more than before.");
        objects = now;
        Console.WriteLine($"{now} objects");
    }

    private static bool IsPath(string name) => name.Contains('/');

    /// <summary>
    /// Puts words split by the script together again. No words give an empty text, with which "type
    /// NODE" clears a field.
    /// </summary>
    private static string Join(string[] words) => string.Join(' ', words);

    /// <summary>
    /// Reads a point as the decimal sign whatever the machine's language. Callers that need whole
    /// numbers cut the rest off, so 2.9 becomes 2.
    /// </summary>
    private static float Number(string word) =>
        float.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : throw new Fault($"\"{word}\" is no number.");

    /// <summary>What a word of the script does, with how many words behind it.</summary>
    private sealed record Command(int Least, int Most, Action<string[]> Run, bool NeedsScreen = false);
}

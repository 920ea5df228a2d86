/*
 * Carries out script commands, one at a time, against the game that the stage runs without a
 * window. Run picks a handler by the first word and the number of words after it; the handlers
 * find nodes by name, feed the engine's input and ask the stage for frames, because game time
 * moves only then. A step that can't be done throws a Fault, which ends the script in Pilot. What
 * a command leaves behind, such as an open page, a film or an allowed text, stays on the stage for
 * the commands after it.
 */
using System.Globalization;
using System.Numerics;
using Corvane.Localization;
using Engine;
using Qel.Brenlo;

namespace Desktop;

/// <summary>Everything a script may say.</summary>
internal sealed class Commands(Stage stage)
{
    /// <summary>
    /// Shown by "help" and put into the Fault for an unknown command, so a command added to Run
    /// needs its line here too.
    /// </summary>
    private const string Usage = """
        ./pilot 'COMMAND; COMMAND'      or a script on standard input; "#" starts a remark
          open PAGE               opens a page or window of the game by its name
          open PATH [NODE]        shows only the template at the path, on the screen or in a node; samples/… are
                                  single parts such as a carousel or a wheel (tests/game/samples)
          wait NODE | !NODE | SECONDS     until it is there, until it is gone, or so long
          tap NODE                presses it where a person would; fails if something lies in front
          hold NODE SECONDS       the same, held
          drag NODE DX DY         right and up, in units (the screen is 750 wide)
          type NODE TEXT          in place of what the field holds
          back                    the back key
          expect NODE TEXT        the text can be read on the node
          fill NODE TEXT          sample data: gives a node this text, or the picture at this path
          shot FILE.png [NODE]    a picture of the screen, or of a node at twice its size
          film FILE.png NODE N    from now on every N frames a small picture of the node, all of them on one large picture;
          film end                writes it: shows how something moves
          tree [NODE]             names, rectangles (left top width height, as in the picture) and texts
          language en_US | zh_CN | zh_HK
          size WIDTH HEIGHT       pixels of the window; 750 1334 at first
          allow TEXT              errors in the log that hold this text don't end the script
          bench                   measures what must stay fast; fails when something is slower than its goal
        Nodes: Name, Page/Panel/Name, Name[2] for the second. Steps wait up to ten seconds of game time for their node.
        """;

    /// <summary>Does one command.</summary>
    public void Run(string[] words)
    {
        var rest = words[1..];
        // The cases are tried from top to bottom. "open Shop" has no slash and goes to Pages,
        // while "open samples/wheel" and an open with two words fall through to the template case.
        // A known command with the wrong number of words, such as "tap" alone, ends in the
        // default.
        switch (words[0], rest.Length)
        {
            case ("open", 1) when !rest[0].Contains('/'): Pages.Open(stage, rest[0]); break;
            case ("open", 1 or 2): Open(rest[0], rest.ElementAtOrDefault(1)); break;
            case ("wait", 1): Wait(rest[0]); break;
            case ("tap", 1): Hold(rest[0], 0); break;
            case ("hold", 2): Hold(rest[0], Number(rest[1])); break;
            case ("drag", 3): Drag(rest[0], new Vector2(Number(rest[1]), Number(rest[2]))); break;
            case ("type", >= 1): Type(rest[0], string.Join(' ', rest[1..])); break;
            case ("back", 0): Strike(Key.Escape); break;
            case ("expect", >= 2): Expect(rest[0], string.Join(' ', rest[1..])); break;
            case ("fill", >= 1): Fill(rest[0], string.Join(' ', rest[1..])); break;
            case ("shot", 1): stage.Shoot(rest[0]); break;
            case ("shot", 2): stage.Shoot(rest[0], Nodes.OnScreen(Get(rest[1]))); break;
            case ("film", 1) when rest[0] == "end": EndFilm(); break;
            // The cast drops the fraction and Max keeps the interval at 1 or more: 2.9 becomes 2,
            // and 0.5 becomes 0 and then 1.
            case ("film", 3): stage.Film = new Film(rest[0], rest[1], Math.Max((int)Number(rest[2]), 1)); break;
            case ("tree", 0 or 1): Console.Write(Tree.Write(rest.Length == 0 ? Scene.Roots : [Get(rest[0])])); break;
            case ("language", 1): Language(rest[0]); break;
            case ("size", 2): stage.Resize((int)Number(rest[0]), (int)Number(rest[1])); break;
            case ("allow", >= 1): stage.Allow(string.Join(' ', rest)); break;
            case ("bench", 0): Bench.Run(stage); break;
            case ("help", _): Console.WriteLine(Usage); break;
            default: throw new Fault($"There is no such command. These are:\n{Usage}");
        }
        // Some commands, such as language, pass no frame, and only frames check the log on their
        // own. Without this check their errors would come up in a later command, and Pilot would
        // name that one as the culprit.
        stage.CheckLog();
    }

    private void EndFilm()
    {
        (stage.Film ?? throw new Fault("No film was begun.")).Write();
        // From here on frames take no more pictures, and a second "film end" is a Fault.
        stage.Film = null;
    }

    private void Open(string path, string? parent)
    {
        var into = parent is null ? stage.Root : Get(parent);
        var asset = Assets.Load(path);
        stage.CheckLog(); // the mistakes of a template say more than that there is none
        if (asset is not SceneObject template)
            throw new Fault($"There is no template at {path}.");
        template.Clone(into);
        // Comes before the frame, so that the first frame with the template already has its texts
        // in the current language.
        Translate();
        stage.Frame();
    }

    private static void Language(string name)
    {
        if (!Enum.TryParse<LanguageType>(name, out var language))
            throw new Fault($"\"{name}\" is none of en_US, zh_CN and zh_HK.");
        // The language changes first, since Translate goes over the texts already in the scene and
        // is to find the new one.
        LanguageController.UpdateCurrentLanguage(language);
        Translate();
    }

    /// <summary>What pages do, for templates that are looked at without their page.</summary>
    private static void Translate()
    {
        foreach (var text in Scene.All<LocalizationKeyComponent>())
            text.TranslateLocalization();
    }

    private void Wait(string what)
    {
        // A number is tried first, so "wait 1.5" is a time: 45 frames at 30 a second. For "!Name"
        // the look has to give something non-null once the node is gone, because Await takes null
        // as "not yet"; the word "gone" serves only as that sign.
        if (double.TryParse(what, CultureInfo.InvariantCulture, out var seconds))
            stage.Frames(seconds);
        else if (!what.StartsWith('!'))
            Get(what);
        else if (stage.Await(() => Nodes.Find(what[1..]) is null ? "gone" : null) is null)
            throw new Fault($"{what[1..]} is still there.");
    }

    private void Hold(string name, float seconds)
    {
        // The frame after the press and the one after the release let the game see the two apart.
        // With 0 seconds, which is how tap calls this, Frames adds none and the press lasts a
        // single frame.
        Input.Press(Aim.At(stage, name, Aim.Tap));
        stage.Frame();
        stage.Frames(seconds);
        Input.Release();
        stage.Frame();
    }

    private void Drag(string name, Vector2 way)
    {
        // The way is spread over ten frames so that the game sees a movement and not a jump. For
        // "drag List 200 0" the pointer goes 20 units a frame, and at i = 10 it stands exactly at
        // the full distance, where it is released a frame later.
        const int steps = 10;
        var from = Aim.At(stage, name, PointerAction.Drag);
        Input.Press(from);
        stage.Frame();
        for (var i = 1; i <= steps; i++)
        {
            Input.Move(from + way * i / steps);
            stage.Frame();
        }
        Input.Release();
        stage.Frame();
    }

    private void Type(string name, string text)
    {
        Hold(name, 0);
        if (Input.Typing is null)
            throw new Fault($"{name} is no field to type in.");
        // Selects what the field holds, so that the typed text replaces it. Typing an empty text
        // would leave the selection standing, hence the Backspace: "type Name" without a text
        // clears the field.
        Strike(Key.A, KeyModifier.Control);
        if (text.Length == 0)
            Strike(Key.Backspace);
        else
            Input.Type(text);
        stage.Frame();
    }

    private void Strike(Key key, KeyModifier modifiers = KeyModifier.None)
    {
        Input.Strike(key, modifiers);
        // Lets the game handle the key before the next one comes; Type relies on this between
        // selecting and replacing.
        stage.Frame();
    }

    private void Expect(string name, string text)
    {
        // Waits up to ten seconds for the node itself, so that a missing node is reported as
        // missing and not as a wrong text. Then the text has five seconds to appear, and it is
        // enough if one of the nodes with this name shows it.
        Get(name);
        if (stage.Await(() => Nodes.All(name).FirstOrDefault(node => Wording.Holds(Nodes.TextOf(node), text)), 5) is null)
            throw new Fault($"{name} shows \"{Nodes.TextOf(Get(name))}\", not \"{text}\".");
    }

    private void Fill(string name, string text)
    {
        var node = Get(name);
        // The picture is tried first: a text that is the path of a sprite never ends up as text.
        // Either way only the first Image or Text found below the node changes, and no frame
        // passes.
        if (Assets.LoadSprite(text) is { } sprite)
        {
            (node.Below<Image>().FirstOrDefault() ?? throw new Fault($"{name} holds no picture.")).Sprite = sprite;
            return;
        }
        var field = node.Below<Text>().FirstOrDefault() ?? throw new Fault($"{name} holds no text.");
        field.Value = text;
    }

    /// <summary>
    /// Looks at once and then after each frame, up to Await's ten seconds. A node that is already
    /// there costs no game time; a late one moves the game on, even in commands like tree or shot.
    /// </summary>
    private SceneObject Get(string name) =>
        stage.Await(() => Nodes.Find(name)) ?? throw new Fault($"There is no {name} on the screen.");

    /// <summary>
    /// The invariant culture makes "0.5" mean the same on machines whose region writes a decimal
    /// comma.
    /// </summary>
    private static float Number(string word) =>
        float.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : throw new Fault($"\"{word}\" is no number.");
}

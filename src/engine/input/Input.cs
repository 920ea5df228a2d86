using System.Numerics;

namespace Engine;

/// <summary>
/// Touches, keys and typed text. The window, tests and the pilot all come in here; what they send waits for the input step of the next
/// frame. A touch lasts a frame at least, so a press and its release in one frame are seen one after the other.
/// </summary>
public static class Input
{
    /// <summary>A question has to be seen before a key answers it.</summary>
    private const float ReadSeconds = 0.5f;

    private static readonly Queue<Occurrence> Waiting = new();
    private static readonly HashSet<Key> Keys = [];
    private static readonly List<Touch> Held = [];

    /// <summary>Fields that were covered while they were typed in, the last one at the end.</summary>
    private static readonly List<InputField> Covered = [];

    private static Vector2 pointer, touched;
    private static float coveredAt;

    /// <summary>The field that the last press has left.</summary>
    private static InputField? left;

    /// <summary>
    /// Return has ended the typing, and nothing else was pressed since. Whoever strikes it again wants his form sent, not thrown away.
    /// </summary>
    private static bool isReturnSpent;

    private enum Kind
    {
        Press,
        Move,
        Release,
        Cancel,
        Turn,
        Strike,
        Type,
        Compose,
    }

    /// <summary>Whether a touch began in this frame.</summary>
    public static bool PressBegan => Held is [{ Phase: TouchPhase.Began }];

    /// <summary>The finger or held mouse button, also in the frame in which it ends.</summary>
    public static IReadOnlyList<Touch> Touches => Held;

    /// <summary>The field that is being typed in.</summary>
    public static InputField? Typing { get; internal set; }

    /// <summary>Whether the key went down in this frame and no field took it.</summary>
    public static bool KeyPressed(Key key) => Keys.Contains(key);

    /// <summary>The same, and from then on nobody else sees the key in this frame.</summary>
    public static bool TakeKey(Key key) => Keys.Remove(key);

    /// <summary>The pointer goes down at a point of the screen.</summary>
    public static void Press(Vector2 at) => Waiting.Enqueue(new Occurrence(Kind.Press, at));

    public static void Move(Vector2 to) => Waiting.Enqueue(new Occurrence(Kind.Move, to));

    public static void Release() => Waiting.Enqueue(new Occurrence(Kind.Release));

    /// <summary>The press ends without a click, as when its release will not be seen.</summary>
    public static void Cancel() => Waiting.Enqueue(new Occurrence(Kind.Cancel));

    /// <summary>Turns the wheel; up is positive.</summary>
    public static void Turn(Vector2 steps) => Waiting.Enqueue(new Occurrence(Kind.Turn, steps));

    public static void Strike(Key key, KeyModifier modifiers = KeyModifier.None) =>
        Waiting.Enqueue(new Occurrence(Kind.Strike, Key: key, Modifiers: modifiers, IsLoose: !Typing.Alive()));

    /// <summary>Types a text into the field that is being typed in.</summary>
    public static void Type(string text) => Waiting.Enqueue(new Occurrence(Kind.Type, Text: text));

    /// <summary>Shows what an input method composes before it is typed.</summary>
    public static void Compose(string text) => Waiting.Enqueue(new Occurrence(Kind.Compose, Text: text));

    /// <summary>
    /// Something has opened in front, and takes the keys from a field that it covers.
    /// The press that has opened it may have left that field.
    /// </summary>
    public static void Cover()
    {
        if ((Typing.OrNull() ?? left.OrNull()) is not { IsActive: true } field || Pointer.Reaches(field.Object))
            return;
        field.Leave();
        left = null;
        Covered.Add(field);
        coveredAt = Clock.RealTime;
    }

    /// <summary>Something in front is gone. A field that it covered is typed in again.</summary>
    public static void Uncover()
    {
        if (Typing.Alive() || Covered.LastOrDefault() is not { } field || !Pointer.Reaches(field.Object))
            return;
        Covered.Remove(field);
        field.Focus();
    }

    /// <summary>A field that is gone waits for nothing.</summary>
    internal static void Forget(InputField field) => Covered.Remove(field);

    /// <summary>Forgets everything, for a new loop.</summary>
    internal static void Reset()
    {
        Waiting.Clear();
        Keys.Clear();
        Held.Clear();
        Covered.Clear();
        Typing = left = null;
        isReturnSpent = false;
        Finger.Reset();
    }

    internal static void Dispatch()
    {
        var phase = Finger.Current is null ? (TouchPhase?)null : TouchPhase.Held;
        while (Waiting.TryPeek(out var next) && !BelongsToNextFrame(next.Kind, phase))
        {
            Waiting.Dequeue();
            try
            {
                Take(next, ref phase);
            }
            catch (Exception error)
            {
                Log.Error($"Input {next.Kind}: {error}");
            }
        }
        Finger.Follow(pointer);
        Surprise.Watch();

        Held.Clear();
        if (phase == TouchPhase.Held && pointer != touched)
            phase = TouchPhase.Moved;
        if (phase is { } now)
            Held.Add(new Touch(pointer, now));
        touched = pointer;
    }

    internal static void EndFrame() => Keys.Clear();

    /// <summary>Who follows the touches sees each begin and end, and sees the end where it was.</summary>
    private static bool BelongsToNextFrame(Kind kind, TouchPhase? phase) =>
        (kind, phase) is (Kind.Release or Kind.Cancel, TouchPhase.Began) or (Kind.Press or Kind.Move, TouchPhase.Ended);

    private static void Take(Occurrence next, ref TouchPhase? phase)
    {
        switch (next.Kind)
        {
            case Kind.Press:
                // The window may lose a release, as when it is minimised meanwhile.
                Finger.Cancel();
                pointer = next.Point;
                phase = TouchPhase.Began;
                isReturnSpent = false;
                LeaveField();
                Finger.Press(pointer);
                break;
            case Kind.Move:
                pointer = next.Point;
                break;
            case Kind.Release when Finger.Current is not null:
                phase = TouchPhase.Ended;
                Finger.Follow(pointer);
                Finger.Release();
                break;
            case Kind.Cancel when Finger.Current is not null:
                phase = TouchPhase.Ended;
                Finger.Cancel();
                break;
            case Kind.Turn:
                var over = Pointer.Hit(pointer);
                var e = new PointerEvent
                {
                    Position = pointer,
                    PressPosition = pointer,
                    Scroll = next.Point,
                    Over = over,
                    PressCamera = Camera.Main,
                };
                if (Pointer.HandlerOf(PointerAction.Scroll, over) is not { } list)
                    break;
                Pointer.Send(list, PointerAction.Scroll, e);
                // Who scrolls looks at what comes under his pointer.
                Surprise.Reset();
                break;
            case Kind.Strike:
                TakeStrike(next);
                break;
            case Kind.Type:
                Typing.OrNull()?.Type(next.Text);
                break;
            case Kind.Compose:
                Typing.OrNull()?.Compose(next.Text);
                break;
        }
    }

    private static void TakeStrike(Occurrence next)
    {
        var key = next.Key;
        // With Control a key means a command, and only fields have some.
        var isCommand = next.Modifiers.HasFlag(KeyModifier.Control);
        // No typed text follows a key that was struck before the field was typed in, so a digit must not get lost here.
        var isDigit = next.IsLoose && !isCommand && Typing.OrNull() is IKeyTarget field && field.Strike(key);
        var isTaken = isDigit || (Typing.Alive() && Typing.Strike(key, next.Modifiers)) || isCommand || StrikeInFront(key)
            || (key == Key.Return && AnswerQuestion());
        isReturnSpent = key == Key.Return && (isTaken || isReturnSpent);
        if (!isTaken && !isReturnSpent)
            Keys.Add(key);
    }

    /// <summary>Offers a key to what is on the screen and not covered. A field that is filled in leaves it to an empty one.</summary>
    private static bool StrikeInFront(Key key) => Canvas.Shown
        .SelectMany(static canvas => canvas.Object.Below<IKeyTarget>(withInactive: false))
        .OrderBy(static target => target is InputField { Value.Length: > 0 }).ToList()
        .Exists(target => target is Component { Enabled: true } part && Pointer.Reaches(part.Object) && target.Strike(key));

    /// <summary>Return presses the main button of a window that has come over a form: it has opened by the same key.</summary>
    private static bool AnswerQuestion()
    {
        if (Covered.Count == 0 || Pointer.Reaches(Covered[^1].Object))
            return false;
        var answer = Canvas.Shown.SelectMany(static canvas => canvas.Object.Below<Button>(withInactive: false))
            .LastOrDefault(static button => button.Key == Key.Return && Pointer.Reaches(button.Object));
        if (Clock.RealTime - coveredAt > ReadSeconds)
            answer?.Click();
        return answer is not null;
    }

    /// <summary>A press beside the field ends the typing before anything hears of the press.</summary>
    private static void LeaveField()
    {
        var pressed = Pointer.Hit(pointer);
        left = null;
        if (Typing.OrNull() is not { } field || field.Owns(pressed))
            return;
        if (field.IsSentBy(pressed))
            field.Finish();
        else
        {
            field.Leave();
            left = field;
        }
    }

    private readonly record struct Occurrence(Kind Kind, Vector2 Point = default, Key Key = default, KeyModifier Modifiers = default,
        string Text = "", bool IsLoose = false);
}

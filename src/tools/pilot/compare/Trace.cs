using System.Numerics;
using System.Runtime.CompilerServices;
using Corvane.UI;
using Engine;
using Qel.Brenlo;

namespace Tools;

/// <summary>What the player has done on each page since it was made, so that a new one can be brought to the same state.</summary>
internal sealed class Trace(Stage stage)
{
    /// <summary>Seconds after which a press has done all that it does; whoever waited longer need not wait so long again.</summary>
    private const float Effect = 1.5f;

    /// <summary>What the server books by itself later than so many seconds after a press may have another cause.</summary>
    private const float Prompt = 2;

    /// <summary>Seconds in which a window opens. What stands in it moves meanwhile, and a press may miss it.</summary>
    private const float Growth = 0.4f;

    /// <summary>Seconds in which a list glides on after a drag. A press meanwhile may only stop it.</summary>
    private const float Glide = 1;

    /// <summary>Less than a frame, so that rounding adds none.</summary>
    private const float Moment = 0.01f;

    private ConditionalWeakTable<UIBaseChangePage, List<Step>> pages = [];
    private Step? last;
    private (int Orders, long Entries) books;
    private bool isRepeating;

    /// <summary>Whether a page may yet be compared. Otherwise nothing is noted, since notes take memory that a script may weigh.</summary>
    public bool IsWanted { get; set; }

    /// <summary>Notes what is done at a point, or with the back key, just before it is done.</summary>
    public void Note(Vector2? at, PointerAction action, Action<string> again)
    {
        if (!IsWanted || isRepeating || UIPageManager.CurUIBaseChangePage is not { } page)
            return;
        Weigh();
        var taker = at is { } point ? Aim.TakerAt(point, action) : null;
        last = new Step(page, taker is null ? null : Reading.PlaceOf(taker), action, again)
        {
            Start = Clock.Time,
            At = at ?? default,
            Front = Front(),
            Label = taker is null ? "" : LabelOf(taker),
            Row = taker is null ? [] : Reading.OwnWords(taker),
            Before = taker is null ? Places() : [],
            WasEarly = Outside.Running > 0 || OwnLife.IsOnHold(taker) || at is { } place && !Pointer.TakesPress(place),
        };
        pages.GetOrCreateValue(page).Add(last);
    }

    /// <summary>What was done on the current page, whichever times it showed.</summary>
    public List<Step> Steps()
    {
        Weigh();
        return UIPageManager.CurUIBaseChangePage is { } page ? [.. pages.GetOrCreateValue(page)] : [];
    }

    /// <summary>Does the same on the current page, which is a new one, and says whether all of it could be done once more.</summary>
    public bool Repeat(List<Step> steps)
    {
        var isWhole = !steps.Exists(static step => step.WasEarly);
        var start = Clock.Time;
        var (waited, isGliding) = (Growth, false);
        isRepeating = true;
        try
        {
            foreach (var step in steps)
            {
                stage.Await(() => UILoadingMaskPage.IsShowing ? null : step);
                // What has just appeared takes no press for a moment.
                stage.Await(() => step.Place is null || Pointer.TakesPress(step.At) ? step : null, 1);
                // A press that met a window on its way must meet it there again.
                var end = Clock.Time + step.Seconds;
                if (step.Place is null && TakesKeys(step))
                    step.Again("");
                else if (step.Place is not null && PointOf(step) is { } point)
                {
                    isWhole &= !(isGliding && step.Action == Aim.Tap) && (waited >= Growth || point == Aim.Written(step.At));
                    isWhole &= !OwnLife.IsOnHold(Find(step));
                    step.Again(point);
                }
                else
                {
                    isWhole &= step.IsIdle;
                }
                waited = step.Seconds;
                isGliding = step.Action.HasFlag(PointerAction.Drag) && waited < Glide;
                stage.Frames(end - Clock.Time - Moment);
            }
        }
        finally
        {
            isRepeating = false;
            last = null;
            books = Books();
        }
        if (UIPageManager.CurUIBaseChangePage is { } page)
            pages.AddOrUpdate(page, steps);
        // What was refused then, as on a bad line, may be done now, or the other way round.
        var told = steps.FindLast(static step => step.Told is not null)?.Told;
        return isWhole && told == (stage.LastMessage.Since >= start ? stage.LastMessage.Words : null);
    }

    /// <summary>The same point if the same thing is there: elsewhere on a panel there may be a button.</summary>
    private static string? PointOf(Step step) => Find(step) is not { } node ? null
        : Aim.TakerAt(step.At, step.Action) == node ? Aim.Written(step.At) : Aim.PointOf(node, step.Action);

    /// <summary>What was pressed. One of several alike is known by its words, since it may have moved among them.</summary>
    private static SceneObject? Find(Step step)
    {
        var node = Reading.Follow(step.Place!, step.Row) is { } place ? Reading.Find(place) : null;
        if (node is null || !step.Place!.EndsWith(']'))
            return node;
        var alike = node.Parent!.Children.Where(other => other.Active && other.Name == node.Name);
        return alike.Prepend(node).FirstOrDefault(one => OwnLife.Agree(step.Place, step.Label, LabelOf(one), Clock.Time - step.Start));
    }

    /// <summary>The first words on a node; what follows them, such as odds, may change.</summary>
    private static string LabelOf(SceneObject node) =>
        node.Below<Text>(withInactive: false).FirstOrDefault(static text => text.Enabled && text.Value.Length > 0)?.Value ?? "";

    /// <summary>What stands on the screen but for short messages, the phone's questions included.</summary>
    private static string Front()
    {
        var pages = Moves.Pages().Where(static page => page != nameof(UIGenerateTextPopWindow));
        return string.Join(" + ", pages) + (Nodes.Find("PhoneQuestion") is null ? "" : " + the phone");
    }

    /// <summary>Whether a key meets what it met then. The back key would otherwise leave the page, which it didn't.</summary>
    private static bool TakesKeys(Step step) =>
        Front() == step.Front && (step.Front.Contains('+') || step.HasChangedPage || Input.Typing.Alive());

    private static HashSet<string> Places() => [.. Reading.Take().Keys];

    /// <summary>Whatever was ordered or paid since the last step counts as done by it.</summary>
    public void Book()
    {
        var now = Books();
        if (last is not null && now != books)
        {
            last.IsBooked = true;
            last.IsOrder |= now.Orders != books.Orders || Clock.Time - last.Start < Prompt;
        }
        books = now;
    }

    /// <summary>Notes what has come of the last step.</summary>
    private void Weigh()
    {
        Book();
        if (last is null)
            return;
        last.LedAway |= UIPageManager.CurUIBaseChangePage != last.Page;
        if (stage.LastMessage.Since > last.Start)
            last.Told = stage.LastMessage.Words;
        last.Seconds = Math.Min(last.Seconds, Clock.Time - last.Start);
        last.HasChangedPage |= last.Before.Count > 0 && !last.Before.SetEquals(Places());
    }

    private (int Orders, long Entries) Books() => (stage.Asked.Orders, stage.Entries);

    internal sealed record Step(UIBaseChangePage Page, string? Place, PointerAction Action, Action<string> Again)
    {
        /// <summary>When it was done.</summary>
        public float Start { get; init; }

        /// <summary>Where on the screen it was done, if not with a key.</summary>
        public Vector2 At { get; init; }

        /// <summary>The page and the windows over it at that time.</summary>
        public string Front { get; init; } = "";

        /// <summary>The first words on what was pressed.</summary>
        public string Label { get; init; } = "";

        /// <summary>What only the row of the list said in which it was pressed.</summary>
        public HashSet<string> Row { get; init; } = [];

        /// <summary>What stood there before a key was struck.</summary>
        public HashSet<string> Before { get; init; } = [];

        public bool HasChangedPage { get; set; }

        /// <summary>Whether it was a key that nothing took; what a panel does with it shows after a moment.</summary>
        public bool IsIdle => Place is null && !Front.Contains('+') && !HasChangedPage && Seconds > 0.5f;

        /// <summary>
        /// Whether an answer was still awaited, which comes at once when all is done again, or a bet was on hold that may be open then.
        /// </summary>
        public bool WasEarly { get; init; }

        /// <summary>The short message that came of it.</summary>
        public string? Told { get; set; }

        /// <summary>How long it was until the next step.</summary>
        public float Seconds { get; set; } = Effect;

        /// <summary>Whether the server was to change something for it, so that it must not be repeated.</summary>
        public bool IsBooked { get; set; }

        /// <summary>Whether that was surely its doing, and not an earlier bet that was settled meanwhile.</summary>
        public bool IsOrder { get; set; }

        /// <summary>Whether another page came of it, from which the player has returned.</summary>
        public bool LedAway { get; set; }
    }
}

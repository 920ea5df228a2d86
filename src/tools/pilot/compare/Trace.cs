using System.Numerics;
using System.Runtime.CompilerServices;
using Corvane.UI;
using Engine;

namespace Tools;

/// <summary>What the player has done on each page since it was made, so that a new one can be brought to the same state.</summary>
internal sealed class Trace(Stage stage)
{
    private ConditionalWeakTable<UIBaseChangePage, List<Step>> pages = [];
    private Step? last;
    private (int Orders, long Entries) books;
    private bool isRepeating;

    /// <summary>Notes what is done at a point, or with the back key, just before it is done.</summary>
    public void Note(Vector2? at, PointerAction action, Action<string> again)
    {
        if (isRepeating || UIPageManager.CurUIBaseChangePage is not { } page)
            return;
        Weigh();
        var taker = at is { } point ? Aim.TakerAt(point, action) : null;
        last = new Step(page, taker is null ? null : Reading.PlaceOf(taker), action, again);
        pages.GetOrCreateValue(page).Add(last);
    }

    /// <summary>What was done on the current page.</summary>
    public List<Step> Steps()
    {
        Weigh();
        return UIPageManager.CurUIBaseChangePage is { } page ? pages.GetOrCreateValue(page).FindAll(static step => !step.LedAway) : [];
    }

    /// <summary>Does the same on the current page, which is a new one.</summary>
    public void Repeat(List<Step> steps)
    {
        isRepeating = true;
        try
        {
            foreach (var step in steps)
            {
                stage.Await(() => UILoadingMaskPage.IsShowing ? null : step);
                if (step.Place is null)
                    step.Again("");
                else if (Reading.Find(step.Place) is { } node && Aim.PointOf(node, step.Action) is { } point)
                    step.Again(point);
                stage.Frames(0.7);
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
    }

    /// <summary>Whatever was ordered or paid since the last step counts as done by it.</summary>
    private void Weigh()
    {
        var now = Books();
        if (last is not null)
        {
            last.IsBooked |= now != books;
            last.LedAway |= UIPageManager.CurUIBaseChangePage != last.Page;
        }
        books = now;
    }

    private (int Orders, long Entries) Books() => (stage.Asked.Orders, stage.Entries);

    internal sealed record Step(UIBaseChangePage Page, string? Place, PointerAction Action, Action<string> Again)
    {
        /// <summary>Whether the server was to change something for it, so that it must not be repeated.</summary>
        public bool IsBooked { get; set; }

        /// <summary>Whether another page came of it, from which the player has returned.</summary>
        public bool LedAway { get; set; }
    }
}

/*
 * Turns the present screen into commands that a script could run. Offered walks the active targets
 * under each screen, and Use makes at most one move of each, with the caller's Random choosing
 * texts, distances and holds. Windows drops three kinds of window, and Pages builds its sorted
 * list on it, so equal screens give equal lists. Nothing is kept between calls.
 */
using Corvane.UI;
using Engine;
using Qel.Brenlo;

namespace Tools;

/// <summary>What the screen offers.</summary>
internal static class Moves
{
    /// <summary>
    /// The twenty nines exceed what a long can hold.
    /// </summary>
    private static readonly string[] Inputs =
    [
        "1", "0", "25", "-3", "0.5", "123456", "5550100", "99999999999999999999",
        "ann@example.org", "Ann Lee", "好运连连", "<color=red>x", "%s &'", "",
    ];

    /// <summary>The current page and the windows over it, without those that are nearly always there.</summary>
    public static List<string> Pages() =>
    [
        UIPageManager.CurUIBaseChangePage?.PageName ?? "start",
        .. Windows().Select(static window => window.PageName).Order(),
    ];

    /// <summary>The windows that show, without those that are nearly always there.</summary>
    public static IEnumerable<UIBasePopWindow> Windows() => UIPageManager.s_AllAcivityPopWIndows.Values
        .SelectMany(static windows => windows)
        .Where(static window => window.mIsActivite
            && window is not (UILoadingMaskPage or UIHeadInforPopup or UIOnePurchaesWinningPrize));

    /// <summary>Every press, drag and input that would reach something.</summary>
    public static List<Move> Offered(Random chance) =>
        [.. Nodes.Screens.SelectMany(static screen => screen.Below<IPointerTarget>(withInactive: false)).ToList()
            .Select(target => Use(target, chance)).OfType<Move>()];

    /// <summary>
    /// Null means that nothing can be done with the target now; OfType in Offered drops it.
    /// </summary>
    private static Move? Use(IPointerTarget target, Random chance)
    {
        var part = (Component)target;
        // A target that handles both click and drag is tapped; only one with drag and no click is
        // dragged.
        var action = (target.Handles & PointerAction.Click) != 0 || (target.Handles & PointerAction.Drag) == 0
            ? Aim.Tap
            : PointerAction.Drag;
        if (!part.Enabled || (target.Handles & action) == 0 || part is Button { Interactable: false }
            || Aim.PointOf(part.Object, action) is not { } point)
            return null;
        // Holds neither point nor random values, so a tap and a hold on one node share a name.
        var name = $"{part.Object.Above<UGUIComponentReference>()?.Name}: {Nodes.PathOf(part.Object)}";
        if (part is InputField)
            return new(name, "type", point, Inputs[chance.Next(Inputs.Length)]);
        // Next excludes its upper bound: a vertical list moves by -500 to 899, more often
        // positive, and never sideways.
        if (action == PointerAction.Drag)
            return part is ScrollView { Horizontal: false }
                ? new(name, "drag", point, "0", $"{chance.Next(-500, 900)}")
                : new(name, "drag", point, $"{chance.Next(-500, 500)}", $"{chance.Next(-200, 200)}");
        return chance.Next(40) == 0 ? new(name, "hold", point, "0.8") : new(name, "tap", point);
    }
}

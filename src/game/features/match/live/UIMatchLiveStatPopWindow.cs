/*
 * Draws the counts of both teams from the statistics that MatchDataMgr holds and closes on a tap.
 * Each entry of S_Counts pairs a counting function with element names, and ShowMatchDataStatistics
 * walks that table, so a further count needs an entry there and elements of those names. The
 * drawing runs once as the window opens, from what is already stored, and again whenever
 * ResponseMatchStatPrimary arrives.
 */
namespace Qel.Brenlo;

/// <summary>The statistics of both teams, laid over the pitch until a tap anywhere.</summary>
public class UIMatchLiveStatPopWindow : UIBasePopWindow
{
    /// <summary>The elements of each count: the home team's text, the guests', and the bar that fills with the guests' share.</summary>
    private static readonly (Func<MatchPrimaryStat, int> Count, string Home, string Guest, string? Bar)[] S_Counts =
    [
        (static team => team.attacks, "HomeAttackText", "GuestAttackText", "GuestAttack"),
        (static team => team.dangerAttacks, "HomeDangetAttackText", "GuestDangetAttackText", "GuestDangetAttack"),
        (static team => team.onTarget, "HomeOnTarget", "AwayOnTarget", "OnTargetValue"),
        (static team => team.offTarget, "HomeOffTarget", "AwayOffTarget", "OffTargetValue"),
        (static team => team.corner, "HomecornerCount", "GuestcornerCount", null),
        (static team => team.red, "HomeRedCount", "GuestRedCount", null),
        (static team => team.yellow, "HomeRellowCount", "GuestRellowCount", null),
    ];

    [Element] private Button m_UIMatchLiveStatPopWindow = null!;

    public void ShowMatchDataStatistics()
    {
        // With no statistics stored, or one side missing, a fresh MatchPrimaryStat stands in, so
        // the loop needs no null checks.
        var home = MatchDataMgr.mCurMatchPrimaryStatInfo?.home ?? new MatchPrimaryStat();
        var guest = MatchDataMgr.mCurMatchPrimaryStatInfo?.guest ?? new MatchPrimaryStat();
        foreach (var (count, homeText, guestText, bar) in S_Counts)
        {
            var both = count(home) + count(guest);
            GetComponentByName<Text>(homeText).Value = $"{count(home)}";
            GetComponentByName<Text>(guestText).Value = $"{count(guest)}";
            // The bar takes the guests' part of the sum: 3 for home and 1 for the guests give 1 /
            // 4 = 0.25. The cast keeps the division from being cut to a whole number, and 0
            // against 0 gives an even 0.5 instead of a division by zero.
            if (bar is not null)
                GetComponentByName<Image>(bar).FillAmount = both > 0 ? count(guest) / (float)both : 0.5f;
        }
    }

    public void HideLiveDataWidget() => HidePage();

    protected override void RegisterButtonEvent() => m_UIMatchLiveStatPopWindow.Clicked += () =>
    {
        HideLiveDataWidget();
        // Listeners are told with false that the statistics are gone; HideLiveDataWidget alone
        // sends no such message.
        EventTrigger.TriggerMessage((int)UIEventUsage.NotifyMatchLiveDataContentShowHide, false);
    };

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        ShowMatchDataStatistics();
        m_UIMatchLiveStatPopWindow.Object.FillFrom(
            static () => MatchTradeModuleManager.RequestGetStatPimary(MatchTradeDataMgr.mCurMatchID), static () => true);
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen(UIEventUsage.ResponseMatchStatPrimary, _ => ShowMatchDataStatistics());
    }
}

/*
 * Shows two lists that are filled from one answer. OnBeforeVisible empties them and asks for the
 * line-ups of the current match; the answer arrives as a message, and its handler fills both lists
 * and decides on the empty hint. ClassifyPlayerLineUpInfor turns each team into rows, with null
 * for the title, and the callbacks set in BindList choose template and height by that null.
 */
namespace Qel.Brenlo;

/// <summary>Both teams side by side: those who start, then the bench.</summary>
public class UIMatchLineupsPopWindow : UIBasePopWindowTweenEffect
{
    // An empty entry stands for the title between the two parts.
    private List<PlayerInfoModel?> mHomeTeamPlayers = [];
    private List<PlayerInfoModel?> mAwayTeamPlayers = [];

    [Element] private Button m_onClose = null!;
    [Element] private UIMatchVersus m_Versus = null!;
    [Element] private SceneObject m_Teams = null!;
    [Element] private RecyclingList m_HomeScroller = null!;
    [Element] private RecyclingList m_GuestScroller = null!;
    [Element] private SceneObject m_EmptyHintObj = null!;

    /// <summary>The rows of a team, by position and shirt; a shirt that is no number comes last.</summary>
    public static List<PlayerInfoModel?> ClassifyPlayerLineUpInfor(List<PlayerInfoModel>? team)
    {
        // A team without players gets no title either, so that the count behind the empty hint can
        // reach zero.
        if (team is not { Count: > 0 })
            return [];

        // Shirts are compared as numbers, so 7 comes before 10, and one that can't be parsed
        // counts as int.MaxValue. ToLookup keeps this order within both groups, so sorting once is
        // enough.
        var parts = team
            .OrderBy(static player => player.position)
            .ThenBy(static player => int.TryParse(player.sequence, out var shirt) ? shirt : int.MaxValue)
            .ToLookup(static player => player.isSubstitute >= 1);
        // A lookup gives an empty group for a missing key, so a team without a bench still works
        // and ends with the title.
        return [.. parts[true], null, .. parts[false]];
    }

    protected override void OnInitialed()
    {
        base.OnInitialed();
        // The lists get a function and not the rows themselves, because ShowTeams puts new lists
        // into the fields.
        BindList(m_HomeScroller, isHome: true, () => mHomeTeamPlayers);
        BindList(m_GuestScroller, isHome: false, () => mAwayTeamPlayers);
    }

    protected override void RegisterButtonEvent() => m_onClose.Clicked += () => HidePopWindow();

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        m_Versus.Show();
        m_EmptyHintObj.Active = false;
        // Clears the rows of the match shown before, ahead of the request.
        ShowTeams(null);
        m_Teams.FillFrom(static () => MatchTradeModuleManager.RequestGetMatchLinUp(MatchTradeDataMgr.mCurMatchID));
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<MatchLineupInfo?>(UIEventUsage.ResponseMatchGetMathLineUp, OnResponseGetMatchGetMathLineUp);
    }

    private static void BindList(RecyclingList list, bool isHome, Func<List<PlayerInfoModel?>> rows)
    {
        var title = list.Template(PathDefine.UIMatchLineupTitleItemPath);
        var player = list.Template(PathDefine.UIMatchLineupPlayerInfoItemPath);
        list.Count = () => rows().Count;
        // Title and player rows may differ in height, so each index is measured by its own
        // template; a missing template counts as 0.
        list.SizeOf = index => (rows()[index] is null ? title : player)?.Rect.Size.Y ?? 0;
        list.RowFor = index => rows()[index] is { } shown
            ? list.Row<UIMatchLineupPlayerInfoItem>(player, row => row.InitialedShowMatchLineUpPlayer(shown, isHome))
            : list.Row<UIMatchLineupTitleItem>(title, static row => row.InitialMatchLineUpTitle());
    }

    private void OnResponseGetMatchGetMathLineUp(int messageId, MatchLineupInfo? lineups)
    {
        // A null answer leaves both teams empty, which brings up the hint below.
        ShowTeams(lineups);
        m_EmptyHintObj.Active = mHomeTeamPlayers.Count + mAwayTeamPlayers.Count == 0;
    }

    private void ShowTeams(MatchLineupInfo? lineups)
    {
        mHomeTeamPlayers = ClassifyPlayerLineUpInfor(lineups?.home);
        mAwayTeamPlayers = ClassifyPlayerLineUpInfor(lineups?.guest);
        // Only an answer keeps the scroll position; the clearing on opening doesn't.
        m_HomeScroller.Reload(keepPosition: lineups is not null);
        m_GuestScroller.Reload(keepPosition: lineups is not null);
    }
}

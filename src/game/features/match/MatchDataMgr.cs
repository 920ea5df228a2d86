/*
 * Holds the latest statistics in one static property; saving stores them before it raises the
 * message, so that listeners read the new value, while clearing raises none.
 */
namespace Qel.Brenlo;

/// <summary>The statistics of the open match.</summary>
public static class MatchDataMgr
{
    static MatchDataMgr() => PlayerEnd.Resets(typeof(MatchDataMgr));

    public static MatchPrimaryStatInfo? mCurMatchPrimaryStatInfo { get; private set; }

    public static void SaveMatchPrimaryStatInfo(MatchPrimaryStatInfo? statInfo)
    {
        mCurMatchPrimaryStatInfo = statInfo;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseMatchStatPrimary);
    }

    public static void ClearMatchData() => mCurMatchPrimaryStatInfo = null;
}

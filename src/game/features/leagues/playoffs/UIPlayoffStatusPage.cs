namespace Qel.Brenlo;

/// <summary>
/// The page of a league that counts down by the server's clock, and says in the clock's place what the matches are doing.
/// </summary>
public abstract class UIPlayoffStatusPage(LeagueDataMgr data, params string[] cardPaths) : UIPlayoffPage(data, cardPaths)
{
    [Element] private SceneObject m_TimeGo = null!;
    [Element] private SceneObject m_Status = null!;
    [Element] private Text m_StatusText = null!;

    protected override long Now => CommonDataMgr.GetServerTimeDiefference();

    /// <summary>Shows the league's banner for a turn of the issue.</summary>
    protected abstract void ShowStatusTips(string? tips, MLBStatusTip status);

    protected override void ShowBeginTip(ILeagueRound round) => ShowStatusTips(round.issueText, round.round switch
    {
        1 => MLBStatusTip.GameStarts,
        2 => MLBStatusTip.Championship,
        _ => MLBStatusTip.WorldSeries,
    });

    protected override void ShowEndTip() => ShowStatusTips("", MLBStatusTip.BetEnd);

    protected override void StartEmpty()
    {
        base.StartEmpty();
        ShowStatus(null);
    }

    protected override void ShowPhase(ILeagueRound round)
    {
        if (round.IsRunning)
            ShowStatus(IsSettled ? "@MLBSettling" : "@MLBInProgress");
        else
            ShowStatus(null);
    }

    protected override void OnResponseRoundLocalSettlement(int messageId)
    {
        ShowStatus("@MLBSettling");
        base.OnResponseRoundLocalSettlement(messageId);
    }

    private void ShowStatus(string? key)
    {
        m_TimeGo.Active = key is null;
        m_Status.Active = key is not null;
        if (key is not null)
            m_StatusText.Value = Say(key);
    }
}

namespace Qel.Brenlo;

/// <summary>The two teams of the open match with their crests and the score, at the head of a window. It follows the play.</summary>
public class UIMatchVersus : Component
{
    private const int S_NameLength = 20;

    [Element] private NetImage m_HomeLogo = null!;
    [Element] private NetImage m_AwayLogo = null!;
    [Element] private Text m_HomeTeamName = null!;
    [Element] private Text m_AwayTeamName = null!;
    [Element] private Text m_VersusScore = null!;

    /// <summary>Shows the match as it stands now.</summary>
    public void Show()
    {
        var match = MatchTradeDataMgr.mCurMatchModel;
        m_HomeLogo.ShowCrest(match?.homeTeamIcon, isHome: true);
        m_AwayLogo.ShowCrest(match?.guestTeamIcon, isHome: false);
        m_HomeTeamName.Value = QelCommon.HandleStringLength(MatchTradeDataMgr.mCurMatchHomeTeamName, S_NameLength);
        m_AwayTeamName.Value = QelCommon.HandleStringLength(MatchTradeDataMgr.mCurMatchGuestTeamName, S_NameLength);
        m_VersusScore.Value = MatchInforDataMgr.GetMatchScore(match, out var home, out var guest) ? $"{home} : {guest}" : Say("@vsTxt");
    }

    protected override void OnCreated() => ElementAttribute.Bind(this);

    protected override void OnActivated() =>
        EventTrigger.RegisterMessageHandler<int>((int)UIEventUsage.NotifyMatchStateChange, OnNotifyMatchStateChange);

    protected override void OnDeactivated() =>
        EventTrigger.UnRegisterMessageHandler<int>((int)UIEventUsage.NotifyMatchStateChange, OnNotifyMatchStateChange);

    private void OnNotifyMatchStateChange(int messageId, int matchId) => Show();
}

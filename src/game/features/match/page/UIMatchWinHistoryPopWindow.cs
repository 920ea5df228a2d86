/*
 * Shows the won bets that NoticeDataMgr holds in one of two layouts, chosen by their count.
 * OnBeforeVisible stores the lone win, or null, in currentMatchProjectModel, and both button
 * handlers branch on that field later. Sharing sends either the match with its score or a text
 * with the count. Viewing opens either the match, once the answer with its markets has come, or
 * the list of settled bets.
 */
namespace Qel.Brenlo;

/// <summary>Tells the player at home that bets have won: one with its match, several as a sum.</summary>
public class UIMatchWinHistoryPopWindow : UIBasePopWindowTweenEffect
{
    private const int S_NameLength = 16;

    [Element] private Button m_onClose = null!;
    [Element] private Button m_ShareButton = null!;
    [Element] private Button m_ViewMatch = null!;
    [Element] private SceneObject m_TeamInforContent = null!;
    [Element] private Text m_homeTeamName = null!;
    [Element] private Text m_awayTeamName = null!;
    [Element] private Text m_scoreText = null!;
    [Element] private Text m_mSingleCoins = null!;
    [Element] private NetImage m_HomeLogo = null!;
    [Element] private NetImage m_GuestLogo = null!;
    [Element] private SceneObject m_AdBg = null!;
    [Element] private Text m_AdNumber = null!;

    /// <summary>The win, when there is only one.</summary>
    private MatchProjectModel? currentMatchProjectModel;
    private int mWinCount;
    /// <summary>
    /// The match that OnViewMatchClick has asked for. It is cleared at each showing, so that a late
    /// answer to an earlier click opens nothing.
    /// </summary>
    private int? mAskedMatchId;

    protected override void RegisterButtonEvent()
    {
        mIsOpenBackCloseBit = false;
        m_ShareButton.Clicked += OnShareClick;
        m_ViewMatch.ClickedAfterDraw(AdvertHomeLocation.MatchRewardTipView, OnViewMatchClick);
        m_onClose.ClickedAfterDraw(AdvertHomeLocation.MatchRewardTipClose, () => HidePopWindow());
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        // Without a response the list is empty: the count and both sums are 0, and the match part
        // and the video bonus are switched off.
        var wins = NoticeDataMgr.mBall5Response?.matchAwards ?? [];
        mWinCount = wins.Count;
        // The pattern matches exactly one element, so none and several both give null.
        currentMatchProjectModel = wins is [var only] ? only : null;
        mAskedMatchId = null;

        var byVideo = wins.Sum(static win => win.advertBonus);
        m_mSingleCoins.Value = $"{wins.Sum(static win => win.bonus)}";
        m_AdBg.Active = byVideo > 0;
        m_AdNumber.Value = (wins.Count == 1 ? "AD +" : "") + Coins(byVideo);
        m_TeamInforContent.Active = currentMatchProjectModel is not null;
        if (currentMatchProjectModel is not { } single)
            return;

        m_HomeLogo.ShowCrest(single.homeTeamIcon, isHome: true);
        m_GuestLogo.ShowCrest(single.guestTeamIcon, isHome: false);
        m_homeTeamName.Value = QelCommon.HandleStringLength(single.homeTeamName, S_NameLength);
        m_awayTeamName.Value = QelCommon.HandleStringLength(single.guestTeamName, S_NameLength);
        m_scoreText.Value = $"{single.homeTeamScore} : {single.guestTeamScore}";
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<int>(UIEventUsage.OnResponseGetMatchMarcket, OnResponseGetMatchMarcket);
    }

    private void OnShareClick()
    {
        if (currentMatchProjectModel is { } win)
        {
            // The names go out as they are shown, already passed through HandleStringLength, while
            // the scores come from the win itself.
            UIMatchShareContentWidget.Show(this).ShowMatchShareContent(
                m_homeTeamName.Value, "", m_awayTeamName.Value, "",
                Say("@WinMatchCoin", win.bonus), win.projectNo, win.homeTeamScore, win.guestTeamScore);
            return;
        }

        var text = $"{Say("@MatchWinMultiplyHistory", mWinCount)} {APPFunctionJumpManager.GetDownloadAppAddress()}";
        APPFunctionJumpManager.S_Instance.ShareText(text, isGetReward: false, ShareType.CommonShare);
    }

    private void OnViewMatchClick()
    {
        CountAsRead();
        if (currentMatchProjectModel is not { } win)
        {
            APPFunctionJumpManager.JumpToUIAllTransactionPage(TransactionGameType.ScoreGame, TradeTransactionTypeEnum.Settlemented, null);
            return;
        }

        // Noted before the match is entered, since OnResponseGetMatchMarcket compares the answer
        // with it.
        mAskedMatchId = win.matchId;
        MatchTradeDataMgr.SetCurMatchHomeGuestTeamName(win.homeTeamName, win.guestTeamName);
        APPFunctionJumpManager.S_Instance.EntrySpecialSoloMatch(win.matchId, null);
    }

    /// <summary>Pushed markets come with the same message, and open nothing.</summary>
    private void OnResponseGetMatchMarcket(int messageId, int matchId)
    {
        // A null mAskedMatchId equals no int, so nothing opens before the button has been clicked.
        if (matchId == mAskedMatchId)
            MatchViews.OpenMatchPage();
    }
}

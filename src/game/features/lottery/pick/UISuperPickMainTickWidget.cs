/*
 * Feeds the shared countdown with Super Pick's issue, taken from SuperPickDataMgr. Poll requests
 * the issue, and the reply arrives as a message that passes through TakeIssue and then sets the
 * two date lines. The deadline event given to the base is the one on which the page and the
 * multiplier window disable their play buttons.
 */
namespace Qel.Brenlo;

/// <summary>The last draw of Super Pick, and the time left to play in the next.</summary>
public class UISuperPickMainTickWidget()
    : UILotteryTickWidget(PlayerPrefsKeyDefine.SuperPickLastTimeShowTipIssue, UIEventUsage.UISuperPickOnDeadline)
{
    [Element] private LayoutRect m_GuideArea = null!;

    public LayoutRect GuideArea => m_GuideArea;

    protected override LotyIssueResponse? Issue => SuperPickDataMgr.S_Instance.mCurLotyIssueResponse;

    protected override bool IsGuidePending => UISuperPickModule_Guide.CheckIfNeedShowGuide();

    protected override void RegisterButtonEvent() =>
        BindHistory(UIEntryConfig.DisableSuperPickResultsSwitch, AdvertHomeLocation.PickResults, OpenHistory,
            AppsFlyerEventDefine.Click_on_More_to_view_historical_lottery_numbersEvent);

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<LotyIssueResponse?, int>(UIEventUsage.ResponseGetPickIssue, OnResponseGetPickIssue);
        Listen<ResponseModelOfBall5AwardResponse?, HttpErrorResponse?>(UIEventUsage.ResponsePickGetWinReward,
            (_, reply, error) => TellWins(reply, NewsKind.Pick, error));
    }

    /// <summary>
    /// From one hour up it shows hours and minutes: 7325 seconds give 02:02. The first arm must
    /// stay first, so that a pending tutorial hides the time whatever the seconds are.
    /// </summary>
    protected override string CountDownText(long seconds) => seconds switch
    {
        _ when seconds < 0 || IsGuidePending => "--:--",
        >= 3600 => $"{seconds / 3600:D2}:{seconds / 60 % 60:D2}",
        _ => Minutes(seconds),
    };

    protected override void ShowPreviousDraw() => m_NumberParent.ShowDrawnBalls(SuperPickDataMgr.NumbersOf(Issue?.prevOpenCode));

    protected override void Poll() => SuperPickModuleManager.S_Instance.RequestGetSuperPickIssue(0, false);

    private static void OpenHistory() => UIPageManager.ShowPopWindow<UISuperPickHistoryPopWindow>();

    private void OnResponseGetPickIssue(int messageId, LotyIssueResponse? issue, int asked)
    {
        // Runs for a null issue too; only the date texts below are then left as they were.
        TakeIssue();
        if (issue is null)
            return;
        m_WinNumberText.Value = $"{Say("@super_lotto_win_num")} - {QelCommon.DataTimeFormat_DDMMYYYY(issue.prevOpenTime)}";
        m_NextDrawingText.Value = Say("@super_lotto_nex_time", QelCommon.DataTimeFormat_DDMMYYYY(issue.openTime));
    }
}

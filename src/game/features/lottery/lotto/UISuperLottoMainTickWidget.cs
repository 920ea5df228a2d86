/*
 * Heads the page with the last drawn numbers, the date of the next draw and a countdown. An issue
 * answer is first taken over by the base through TakeIssue and then fills the texts; the base asks
 * for the rest through the overrides, such as Poll for a fresh issue and CountDownText for the
 * time left. During the tutorial the page calls GuideShowDefaultView instead, which needs no
 * issue.
 */
namespace Qel.Brenlo;

/// <summary>The last draw of Super Lotto, and the time left to play in the next.</summary>
public class UISuperLottoMainTickWidget()
    : UILotteryTickWidget(PlayerPrefsKeyDefine.SuperLottoLastTimeShowTipIssue, UIEventUsage.UISuperLottoOnDeadline)
{
    /// <summary>
    /// Six reds and, in the last place, the blue one, as isLastBlue expects.
    /// </summary>
    private static readonly List<int> GuideNumber = [1, 2, 3, 4, 5, 6, 7];

    [Element] private LayoutRect m_NumberGuide = null!;

    public LayoutRect GuideArea => m_NumberGuide;

    protected override LotyIssueResponse? Issue => LottoDataMgr.m_IssueInfo;

    protected override bool IsGuidePending => UISuperLottoModule_Guide.CheckIfNeedShowGuide();

    /// <summary>Shows the sample draw of the tutorial.</summary>
    public void GuideShowDefaultView()
    {
        ClearTexts();
        m_NumberParent.ShowDrawnBalls(GuideNumber, isLastBlue: true);
    }

    /// <summary>
    /// The history button's switch, advert place, action and tracking event go to the base
    /// together, which binds them.
    /// </summary>
    protected override void RegisterButtonEvent() =>
        BindHistory(UIEntryConfig.DisableSuperLottoResultsSwitch, AdvertHomeLocation.LottoResults, OpenResults,
            AppsFlyerEventDefine.Click_More_to_see_the_list_of_prizesEvent);

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<LotyIssueResponse>(UIEventUsage.ResponseGetLottoIssue, (_, issue) =>
        {
            TakeIssue();
            var drawnAt = LotteryTimes.Local(issue.prevOpenTime, "MMM dd , HH:mm");
            m_WinNumberText.Value = $"{Say("@ball_5_winning_nums_title").TrimEnd()} : {drawnAt}";
            m_NextDrawingText.Value = Say("@super_lotto_nex_time", LotteryTimes.Local(issue.openTime, "ddd,MMM dd "));
        });
        // The error is handed on with the reply, which may be null, so TellWins has to deal with
        // both.
        Listen<ResponseModelOfBall5AwardResponse?, HttpErrorResponse?>(UIEventUsage.ResponseLottoGetWinReward,
            (_, reply, error) => TellWins(reply, NewsKind.Lotto, error));
    }

    /// <summary>
    /// The negative case must come first, since -5 seconds also has 0 days and would match the
    /// second. 3661 seconds give 01:01:01, and 0 gives 00:00:00. From a day on the seconds are
    /// dropped: 90061 give 1, the word for day, and 01:01.
    /// </summary>
    protected override string CountDownText(long seconds) => TimeSpan.FromSeconds(seconds) switch
    {
        { Ticks: < 0 } => "--:--:--",
        { Days: 0 } left => $"{left.Hours:D2}:{left.Minutes:D2}:{left.Seconds:D2}",
        var left => $"{left.Days}{Say("@super_lotto_day")} {left.Hours:D2}:{left.Minutes:D2}",
    };

    /// <summary>
    /// Before an issue is known a null code goes to NumbersOf.
    /// </summary>
    protected override void ShowPreviousDraw() =>
        m_NumberParent.ShowDrawnBalls(LottoDataMgr.NumbersOf(Issue?.prevOpenCode), isLastBlue: true);

    protected override void Poll() => LottoModuleManager.RequestGetIssue("0", false);

    private static void OpenResults() =>
        UIPageManager.ShowPopWindow<UISuperLottoResultsPopWindow>()?.ShowListView();
}

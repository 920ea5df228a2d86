namespace Qel.Brenlo;

/// <summary>
/// The head of a lottery's page: the last draw and the countdown. Once sales have closed it asks for the issue again and again, until a
/// new one is on sale.
/// </summary>
public abstract class UILotteryTickWidget(string promptedIssueKey, UIEventUsage deadline) : UIBaseWidget
{
    private const float SecondsBetweenPolls = 3;
    private const float SecondsBetweenPollsAfterDraw = 30;

    /// <summary>A request that has failed brings no issue, and so the next one waits only so long.</summary>
    private const float SecondsForAnswer = 10;

    /// <summary>For so many seconds the end of sales is news.</summary>
    private const int SecondsOfNews = 1799;

    [Element] protected Text m_WinNumberText = null!;
    [Element] protected Text m_NextDrawingText = null!;
    [Element] protected SceneObject m_NumberParent = null!;
    [Element] private Button m_HistoryButton = null!;
    [Element] private Text m_CountDownTimeText = null!;

    private readonly LotteryNews mNews = new();
    private long? mLastDraw;
    private bool mIsRequestSuperPickInfor;
    private float mLastRequestTime;

    /// <summary>The second that it shows; none when it has to look again.</summary>
    private long? mShownSecond;

    protected abstract LotyIssueResponse? Issue { get; }

    protected abstract bool IsGuidePending { get; }

    private long mCountDownTimeSecond => Issue?.stopTime - LotteryTimes.Now ?? -1;

    /// <summary>The text for so many seconds until sales close; they are below 0 when nothing is on sale.</summary>
    protected abstract string CountDownText(long seconds);

    protected abstract void ShowPreviousDraw();

    protected abstract void Poll();

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        mLastDraw = null;
        ClearTexts();
        ShowPreviousDraw();
        SetAsFirstSibling();
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<OrderWay, long>(UIEventUsage.NotifyLateOrder, (_, _, _) =>
        {
            // It may have used up free lines.
            if (!IsGuidePending)
                AskAgain();
        });
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
        // The page itself asks for the first issue, and a closed one is asked for again at once.
        mLastRequestTime = Issue is null ? Clock.RealTime : float.NegativeInfinity;
        mIsRequestSuperPickInfor = Issue is null;
    }

    protected override void UpdateCall()
    {
        if (mShownSecond == LotteryTimes.Now)
            return;
        // The clock was set back, and the issue's times with it.
        var isOutdated = LotteryTimes.Now < mShownSecond;
        mShownSecond = LotteryTimes.Now;
        m_CountDownTimeText.Value = CountDownText(mCountDownTimeSecond);
        if (IsGuidePending)
            return;
        if (Issue is { } issue)
            TryDataLineShowTip(issue);
        if (isOutdated || IsRequestDue())
            AskAgain();
    }

    /// <summary>The button for the past draws does nothing while the server has switched them off.</summary>
    protected void BindHistory(Func<bool> isOff, AdvertHomeLocation place, Action open, string trace) => m_HistoryButton.Clicked += () =>
    {
        if (!isOff())
            m_HistoryButton.AfterAdvert(place, open, trace);
    };

    protected void ClearTexts()
    {
        m_WinNumberText.Value = "";
        m_NextDrawingText.Value = "";
        m_CountDownTimeText.Value = "";
        mShownSecond = null;
    }

    /// <summary>An issue has come, whoever has asked for it. The draw that it shows may have brought the player something.</summary>
    protected void TakeIssue()
    {
        mIsRequestSuperPickInfor = false;
        mShownSecond = null;
        ShowPreviousDraw();
        if (IsGuidePending || Issue is not { } issue || issue.prevIssue == mLastDraw)
            return;
        mLastDraw = issue.prevIssue;
        NoticeMuduleManager.RequestGetBall5Award();
    }

    protected void TellWins(ResponseModelOfBall5AwardResponse? reply, NewsKind lottery, HttpErrorResponse? error) =>
        mNews.TellWins(reply?.data, lottery, Issue?.prevIssue, error);

    private void AskAgain()
    {
        EventTrigger.TriggerMessage((int)deadline);
        mIsRequestSuperPickInfor = true;
        mLastRequestTime = Clock.RealTime;
        Inquiry.SendQuietly(Poll);
    }

    private bool IsRequestDue()
    {
        var waited = Clock.RealTime - mLastRequestTime;
        if (mIsRequestSuperPickInfor)
            return waited >= SecondsForAnswer;
        if (Issue is not { } issue || !LotteryTimes.IsOnSale(issue))
            return waited >= SecondsBetweenPolls;
        return LotteryTimes.Now > issue.openTime && waited >= SecondsBetweenPollsAfterDraw;
    }

    private void TryDataLineShowTip(LotyIssueResponse issue)
    {
        var now = LotteryTimes.Now;
        var hasJustBegun = now - issue.prevStopTime <= SecondsOfNews;
        var hasJustEnded = now - issue.stopTime is >= 0 and <= SecondsOfNews;
        if (!hasJustBegun && !hasJustEnded || PlayerPrefsManager.GetInt(promptedIssueKey, int.MinValue) == issue.issue)
            return;
        PlayerPrefsManager.SetInt(promptedIssueKey, issue.issue);
        mNews.TellNextDraw(Say("@super_lotto_next_issue_tips"), hasJustBegun ? "@confirm" : "@ReTry");
    }
}

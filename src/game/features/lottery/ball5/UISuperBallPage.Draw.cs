using System.Collections;

namespace Qel.Brenlo;

/// <summary>The round of an issue: on sale, closed and waited for, revealed on the reels, and then the next one.</summary>
public partial class UISuperBallPage
{
    private const float SecondsBetweenPolls = 5;
    private const float ReelSpeed = 40;

    [Element] private SceneObject m_NumberPanel = null!;
    [Element] private SceneObject m_NoDataNumberPanel = null!;
    [Element] private SceneObject m_StartsPanel = null!;
    [Element] private SceneObject m_Starts = null!;
    [Element] private SceneObject m_PositionNumberPanel = null!;
    [Element] private Text m_Time = null!;
    [Element] private Text m_WinningNumberTime = null!;
    [Element] private Text m_DrawNumber = null!;
    [Element] private Text m_NextDrawingNumber = null!;

    private readonly LotteryNews mNews = new();
    private SuperCoroutine? mRound;

    private enum Stage
    {
        Unknown,
        OnSale,
        Waiting,
        Revealing,
    }

    private void OnResponseGetBallIssue(int messageId, LotyIssueResponse issue, bool isStart)
    {
        if (!isStart && issue.prevIssue < Super5BallDataMgr.LastIssue)
            return;
        ShowOffer(issue);
        var isDrawn = !string.IsNullOrEmpty(issue.prevOpenCode);
        var isAwaited = !isStart && issue.prevIssue == Super5BallDataMgr.LastIssue;
        Super5BallDataMgr.LastIssue = isDrawn ? issue.issue : issue.prevIssue;
        if (!isDrawn)
            ShowWaiting();
        else if (isAwaited)
            Run(Reveal(issue));
        else
            ShowIssue(issue);
        // The draw was held while he was away.
        if (isDrawn && !isAwaited)
            NoticeMuduleManager.RequestGetBall5Award();
    }

    /// <summary>
    /// What an order would be for. It changes as soon as a new issue is on sale, also while the last one is still being drawn.
    /// </summary>
    private void ShowOffer(LotyIssueResponse issue)
    {
        m_DrawNumber.Value = $"{issue.prevIssue}";
        m_NextDrawingNumber.Value = $"{issue.issue}";
        m_WinningNumberTime.Value = LotteryTimes.DrawTime(issue.openTime);
        m_Keyboard.ShowPresets(issue);
        mPickers.ForEach(static picker => picker.ShowCost());
        foreach (var (tab, prize) in S_Tabs.Zip(issue.pickJackpots ?? []))
            TextOf(tab, "TitlePrizeNumber").Value = Coins(prize);
    }

    /// <param name="left">More seconds of its sale can't be left, or the clock was set back.</param>
    private void ShowIssue(LotyIssueResponse issue, long left = long.MaxValue)
    {
        ShowStage(Stage.OnSale);
        m_NumberPanel.WriteDraw(issue.prevOpenCode);
        Run(CountDown(issue, left));
    }

    private void ShowStage(Stage stage)
    {
        m_NumberPanel.Active = stage == Stage.OnSale;
        m_NoDataNumberPanel.Active = stage != Stage.OnSale;
        m_StartsPanel.Active = stage is Stage.Waiting or Stage.Revealing;
        m_Starts.Active = stage == Stage.Waiting;
        m_PositionNumberPanel.Active = stage == Stage.Revealing;
    }

    private void Run(IEnumerator next)
    {
        StopCoroutine(mRound);
        mRound = StartCoroutine(next);
    }

    // By the clock and not by frames, which stand still while the game is in the background.
    private IEnumerator CountDown(LotyIssueResponse issue, long shown)
    {
        while (SecondsLeft(issue) is > 0 and var left)
        {
            if (left > shown)
            {
                // The clock was set back, and the issue's times with it.
                mRound = null;
                RequestStart();
                yield break;
            }
            shown = left;
            m_Time.Value = DateTime_Ex.SecondFormat((uint)left, true);
            while (SecondsLeft(issue) == left)
                yield return null;
        }
        ShowWaiting();
        // After an absence the draw is over, and its numbers are there at once.
        if (LotteryTimes.Now > issue.openTime)
            AskForDraw();
        yield return Poll();
    }

    private void ShowWaiting()
    {
        ShowStage(Stage.Waiting);
        m_Time.Value = Say("@ball_5_countdown_settling");
    }

    /// <summary>Asks for the issue again and again, until an answer begins another stage.</summary>
    private static IEnumerator Poll()
    {
        while (true)
        {
            yield return Wait.Seconds(SecondsBetweenPolls);
            AskForDraw();
        }
    }

    private static long SecondsLeft(LotyIssueResponse issue) => issue.stopTime - LotteryTimes.Now;

    private static void AskForDraw() => Inquiry.SendQuietly(static () => Super5BallModuleManager.RequestGetIssue(0, false));

    private IEnumerator Reveal(LotyIssueResponse issue)
    {
        var left = SecondsLeft(issue);
        var reels = m_PositionNumberPanel.Below<UIPostionNumber>().ToList();
        reels.ForEach(static reel => reel.RetrunInfo());
        ShowStage(Stage.Revealing);
        foreach (var reel in reels)
        {
            reel.ItemMove();
            yield return Wait.Seconds(0.2f);
        }
        yield return Wait.Seconds(0.5f);

        var rolling = 0;
        foreach (var (reel, number) in reels.Zip(SuperPickDataMgr.NumbersOf(issue.prevOpenCode)))
            reel.PositionStart(number, 8 + 2 * rolling++, () => rolling--, ReelSpeed);
        // After an absence these numbers may be old, and the next draw is over.
        while (rolling > 0 && LotteryTimes.IsOnSale(issue))
            yield return null;
        yield return Wait.Seconds(0.5f);

        mRound = null;
        ShowIssue(issue, left);
        if (LotteryTimes.IsOnSale(issue))
            mNews.TellNextDraw($"{Say("@ball_5_next_draw")} {issue.issue}", "@confirm");
        NoticeMuduleManager.RequestGetBall5Award();
    }
}

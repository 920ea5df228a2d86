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
        if (isStart)
            ShowIssue(issue);
        else if (issue.prevIssue == Super5BallDataMgr.LastIssue && !string.IsNullOrEmpty(issue.prevOpenCode))
            Run(Reveal(issue));
        else
            return;
        Super5BallDataMgr.LastIssue = issue.issue;
    }

    private void ShowIssue(LotyIssueResponse issue)
    {
        ShowStage(Stage.OnSale);
        m_NumberPanel.WriteDraw(issue.prevOpenCode);
        (m_DrawNumber.Value, m_NextDrawingNumber.Value, m_WinningNumberTime.Value) = ($"{issue.prevIssue}", $"{issue.issue}", LotteryTimes.DrawTime(issue.openTime));
        m_Keyboard.ShowPresets(issue);
        foreach (var (tab, prize) in S_Tabs.Zip(issue.pickJackpots ?? []))
            TextOf(tab, "TitlePrizeNumber").Value = Coins(prize);
        if (LotteryTimes.IsOnSale(issue))
            Run(CountDown(issue));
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
    private IEnumerator CountDown(LotyIssueResponse issue)
    {
        while (issue.stopTime - LotteryTimes.Now is > 0 and var left)
        {
            m_Time.Value = DateTime_Ex.SecondFormat((uint)left, true);
            while (issue.stopTime - LotteryTimes.Now == left)
                yield return null;
        }
        m_Time.Value = Say("@ball_5_countdown_settling");
        ShowStage(Stage.Waiting);
        while (true)
        {
            yield return Wait.Seconds(SecondsBetweenPolls);
            Super5BallModuleManager.RequestGetIssue(0, false);
        }
    }

    private IEnumerator Reveal(LotyIssueResponse issue)
    {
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
        while (rolling > 0)
            yield return null;
        yield return Wait.Seconds(0.5f);

        mRound = null;
        ShowIssue(issue);
        UIPageHelpUtility.PushSpecialPromptPage(true, "", $"{Say("@ball_5_next_draw")} {issue.issue}", "@confirm", PromptButtonStateEnum.OnlySureButton, null, true);
        NoticeMuduleManager.RequestGetBall5Award();
    }
}

/*
 * Fills one card from either of two sources: the record of the issue on screen, or the data of the
 * issue before. Both ShowWinner overloads go through Show, which opens the card, sets its height
 * and keeps the issue id, then fill in the texts and the portrait. The results button later reads
 * the kept id.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>The winner of an issue and the number that won, with the ways to the rules and to the results.</summary>
public abstract class UIOnePushchaseWinnerCard : UIOnePushchasePart
{
    private const float CardHeight = 274;

    [Element] private Text m_DateTimeText = null!;
    [Element] private Button m_RulersButton = null!;
    [Element] private Button m_WinDetailButton = null!;
    [Element] private Text m_NumberText = null!;
    [Element] private NetImage m_Icon = null!;
    [Element] private NetImage m_Frame = null!;
    [Element] private SceneObject m_Crow = null!;
    [Element] private Text m_UserNameText = null!;
    [Element] private Text m_WinnersText = null!;

    /// <summary>
    /// Written by Show and read when the results button is clicked, so one handler, registered
    /// without an id, serves whichever issue was shown last.
    /// </summary>
    private int CurIssuseId;

    /// <summary>Shows the winner of the issue on the screen.</summary>
    public void ShowWinner()
    {
        // Without a record the method returns before ShowPage, and the card stays as it was.
        if (Record is not { } record)
            return;
        Show(record.issueId, below: 0);
        ShowBaseView(record.openTime, record.openNo, record.winnerName, record.winnerBuyNum);
        ShowPortrait(m_Icon, m_Frame, m_Crow, record.winnerAvatar, record.WinnerAvatarFrame, record.WinnerIdentity);
    }

    /// <summary>Shows the winner of the issue before.</summary>
    public void ShowWinner(TreasureLastIssuseInfor last)
    {
        Show(last.issueId, below: 40);
        ShowBaseView(last.openTime, last.openNo, last.winnerName, last.winnerBuyNum);
        ShowPortrait(m_Icon, m_Frame, m_Crow, last.winnerAvatar, last.winnerAvatarFrame, last.winnerIdentity);
    }

    protected override void RegisterButtonEvent()
    {
        m_RulersButton.Clicked += UIOnePushchaseHelpPopWindow.RequestRuleView;
        m_WinDetailButton.Clicked += () => UIDrawResultsPage.ShowDrawResultsView(CurIssuseId);
    }

    private void Show(int issueId, float below)
    {
        ShowPage();
        var mVerticalLayout = transform!.Get<Column>()!;
        CurIssuseId = issueId;
        // Height and bottom padding grow by the same amount, so the content keeps its room: 40
        // below gives a card of 314 with 40 left free under it.
        Height = CardHeight + below;
        mVerticalLayout.Padding = mVerticalLayout.Padding with { Bottom = below };
    }

    private void ShowBaseView(long openTime, string? openNo, string? winnerName, int winnerBuyNum)
    {
        m_DateTimeText.Value = QelCommon.DataTimeFormat(openTime);
        // Puts two spaces between the characters, so "1024" becomes "1  0  2  4"; a null number
        // gives an empty text.
        m_NumberText.Value = string.Join("  ", (openNo ?? "").ToCharArray());
        m_UserNameText.Value = winnerName ?? "";
        m_WinnersText.Value = Say("@OnePushcha_WinnerTime", $"<color=#ffd200ff>{winnerBuyNum}</color>");
    }
}

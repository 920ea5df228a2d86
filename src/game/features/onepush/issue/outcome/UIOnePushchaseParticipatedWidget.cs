/*
 * Shows the player's ticket count, up to four of the numbers, and a mark for the outcome.
 * ShowParticipate sets the marks and texts from the status, Record and State, and the view button
 * leads to the window with the full list.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>The first of the player's own numbers, and what has become of them.</summary>
public class UIOnePushchaseParticipatedWidget : UIOnePushchasePart
{
    private const int MostNumbers = 4;
    private const string More = "...";

    [Element] private Text m_ParticipatedTimeLimtText = null!;
    [Element] private Text m_NumberInforText = null!;
    [Element] private SceneObject m_NoWinStatus = null!;
    [Element] private Text m_NoWinStatusContentText = null!;
    [Element] private SceneObject m_WinStatus = null!;
    [Element] private Text m_WinStatusContentText = null!;
    [Element] private SceneObject m_CashStatusContentText = null!;
    [Element] private Button m_ViewButton = null!;
    [Element] private Text m_ViewButtonText = null!;
    [Element] private Image m_BgImage = null!;

    public static UIOnePushchaseParticipatedWidget? GetParticipateView(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchaseParticipatedWidget>(page, parent);

    public void ShowParticipate(OnePushStatus status)
    {
        ShowPage();
        ShowStatusView(status);
        ShowBaseView(status);
        FitTo(m_ViewButton.Rect, m_ViewButtonText);
    }

    protected override void RegisterButtonEvent() => m_ViewButton.Clicked += static () => UIOnePushchaseMyDrawsPopWindow.ShowMyDraw();

    private void ShowStatusView(OnePushStatus status)
    {
        // The three marks exclude one another, and None hides them all, as while the draw is still
        // to come.
        m_WinStatus.Active = status == OnePushStatus.Win;
        m_NoWinStatus.Active = status == OnePushStatus.NoWin;
        m_CashStatusContentText.Active = status == OnePushStatus.Cash;
        FitTo(m_WinStatus.Rect, m_WinStatusContentText, 20);
        FitTo(m_NoWinStatus.Rect, m_NoWinStatusContentText, 20);
    }

    private void ShowBaseView(OnePushStatus status)
    {
        // Purchases are flattened in their order and cut at four: with three numbers in the first
        // and five in the second, all of the first and one of the second are taken. Missing lists
        // count as empty.
        var numbers = (Record?.myBuy ?? []).SelectMany(static purchase => purchase.buyNoes ?? []).Take(MostNumbers);
        m_ParticipatedTimeLimtText.Value = Tickets(State.TotalMyBuyCount);
        m_NumberInforText.Value = QelCommon.TruncationText(m_NumberInforText, string.Join("、", numbers), More);
        // Read from the text after truncation, so the button appears only when the shown string
        // ends in the dots.
        m_ViewButton.Object.Active = m_NumberInforText.Value.EndsWith(More, StringComparison.Ordinal);

        // Cash has colours of its own; Win, NoWin and None share the other set.
        var (count, list, ground) = status == OnePushStatus.Cash ? ("#8a74b7", "#8a74b7", "#341E48") : ("#FDD004", "#7EFF7E", "#6f42ad");
        m_ParticipatedTimeLimtText.Color = ColorExpand.HtmToColor(count);
        m_NumberInforText.Color = ColorExpand.HtmToColor(list);
        m_BgImage.Color = ColorExpand.HtmToColor(ground);
    }
}

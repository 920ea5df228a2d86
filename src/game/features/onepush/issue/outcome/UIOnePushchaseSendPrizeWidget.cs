/*
 * Shows a winner the button that jumps to the prizes, and notes the win as told once the widget
 * has been seen. OnAfterVisible starts that wait, and CountAsTold adds the issue to ToldWins only
 * when the wait is over.
 */
using System.Collections;
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>Tells the winner that he has won, and leads him to his prize.</summary>
public class UIOnePushchaseSendPrizeWidget : UIOnePushchasePart
{
    [Element] private Button m_ViewPrizeButton = null!;
    [Element] private Text m_ViewPrizeButtonText = null!;

    public static UIOnePushchaseSendPrizeWidget? GetSendPrizeView(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchaseSendPrizeWidget>(page, parent);

    protected override void RegisterButtonEvent() =>
        m_ViewPrizeButton.Clicked += static () => APPFunctionJumpManager.JumpTo(ClickType.TreasureMyPrize);

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        FitTo(m_ViewPrizeButton.Rect, m_ViewPrizeButtonText, 5);
        // The id is passed in now, so a Record that changes during the wait cannot make another
        // issue count as told.
        if (Record is { } record)
            StartCoroutine(CountAsTold(record.issueId));
    }

    private IEnumerator CountAsTold(int issueId)
    {
        yield return BeSeen(0.5f);
        ToldWins.Add(NewsKind.Draws, [issueId]);
    }
}

namespace Qel.Brenlo;

/// <summary>Leads the winner to his prize.</summary>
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
    }
}

namespace Qel.Brenlo;

/// <summary>A window that explains a lottery. Its main button leads back to the game, perhaps with an analytics event.</summary>
public abstract class UILotteryRulesPopWindow(string? playTrace = null, string? closeTrace = null)
    : UILotteryPopWindow(closeTrace: closeTrace)
{
    [Element] protected Button m_PlayNowBtn = null!;

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_PlayNowBtn.ClickedAndTraced(Close, playTrace);
    }
}

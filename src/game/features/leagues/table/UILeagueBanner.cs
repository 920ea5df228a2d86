namespace Qel.Brenlo;

/// <summary>
/// An announcement over the cards, which hides by itself so many seconds after it became visible. A touch hides it at once, and bets
/// nothing on the card that it covers.
/// </summary>
public abstract class UILeagueBanner(float seconds) : UIBaseWidget
{
    [Element] private Button m_Banner = null!;

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_Banner.Clicked += () => HidePage();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        StartCoroutine(AsyncManager.DelayDoAction(seconds, () => HidePage()));
    }
}

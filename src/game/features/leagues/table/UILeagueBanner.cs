namespace Qel.Brenlo;

/// <summary>An announcement over the cards, which hides by itself so many seconds after it became visible.</summary>
public abstract class UILeagueBanner(float seconds) : UIBaseWidget
{
    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        StartCoroutine(AsyncManager.DelayDoAction(seconds, () => HidePage()));
    }
}

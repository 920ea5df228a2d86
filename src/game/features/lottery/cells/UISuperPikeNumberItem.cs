/*
 * Shows a drawn ball that can also be tapped. The button is hooked up once in OnCreated and looks
 * up the callback at each tap, so showing the ball again only swaps the callback.
 */
namespace Qel.Brenlo;

/// <summary>A number of a draw, which may be one to tap.</summary>
public class UISuperPikeNumberItem : UILotteryDrawnBall
{
    private Action<UISuperPikeNumberItem>? mClickCallback;

    public void ShowSuperPickNumberView(int number, bool isInteractable, bool isBlue, Action<UISuperPikeNumberItem>? onClick)
    {
        Show(number, isBlue);
        Object.Get<Button>()!.Enabled = Object.Get<Image>()!.HitTarget = isInteractable;
        // Dropped for a ball that is not interactive, so no callback of an earlier use lingers.
        mClickCallback = isInteractable ? onClick : null;
    }

    protected override void OnCreated() => Object.Get<Button>()!.Clicked += () => mClickCallback?.Invoke(this);
}

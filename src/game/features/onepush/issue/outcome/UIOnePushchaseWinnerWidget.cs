namespace Qel.Brenlo;

/// <summary>The winner of the issue on the screen.</summary>
public class UIOnePushchaseWinnerWidget : UIOnePushchaseWinnerCard
{
    public static UIOnePushchaseWinnerWidget? GetWinnerView(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchaseWinnerWidget>(page, parent);
}

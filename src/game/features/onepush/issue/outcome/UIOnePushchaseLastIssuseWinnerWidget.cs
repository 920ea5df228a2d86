namespace Qel.Brenlo;

/// <summary>The last winner, while the next sale has not begun.</summary>
public class UIOnePushchaseLastIssuseWinnerWidget : UIOnePushchaseWinnerCard
{
    public static UIOnePushchaseLastIssuseWinnerWidget? GetLastWinnerView(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchaseLastIssuseWinnerWidget>(page, parent);
}

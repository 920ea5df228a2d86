/*
 * Supplies the typed way to get or create this widget on a page; its behaviour is inherited.
 */
namespace Qel.Brenlo;

/// <summary>Explains why a draw was cancelled.</summary>
public class UIOnePushchaseCancelWidget : UIOnePushchasePart
{
    public static UIOnePushchaseCancelWidget? GetCancelView(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchaseCancelWidget>(page, parent);
}

namespace Qel.Brenlo;

/// <summary>Says that the player holds no number of this issue.</summary>
public class UIOnePushchaseNoParticipatedWidget : UIOnePushchasePart
{
    public static UIOnePushchaseNoParticipatedWidget? GetNoPaticipateTipView(SceneObject parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnePushchaseNoParticipatedWidget>(page, parent);
}

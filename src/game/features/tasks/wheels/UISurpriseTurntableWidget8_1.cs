namespace Qel.Brenlo;

/// <summary>The surprise wheel with eight sectors.</summary>
public class UISurpriseTurntableWidget8_1() : UITurntableBaseWidget(SpritePathDefine.TurntableCenter8SuprisePath)
{
    /// <summary>The page's wheel, made if it has none.</summary>
    public static UISurpriseTurntableWidget8_1? GetUISurpriseTurntableWidget8_1(UIBasePage page, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UISurpriseTurntableWidget8_1>(
            NameDefine.UISurpriseTurntableWidget8_1Name, PathDefine.UISurpriseTurntableWidget8_1Path, page, parent);
}

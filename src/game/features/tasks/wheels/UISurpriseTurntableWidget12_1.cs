namespace Qel.Brenlo;

/// <summary>The surprise wheel with twelve sectors.</summary>
public class UISurpriseTurntableWidget12_1() : UITurntableBaseWidget(SpritePathDefine.TurntableCenter12Path)
{
    /// <summary>The page's wheel, made if it has none.</summary>
    public static UISurpriseTurntableWidget12_1? GetUISurpriseTurntableWidget12_1(UIBasePage page, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UISurpriseTurntableWidget12_1>(
            NameDefine.UISurpriseTurntableWidget12_1Name, PathDefine.UISurpriseTurntableWidget12_1Path, page, parent);
}

namespace Qel.Brenlo;

/// <summary>The golden wheel with twelve sectors.</summary>
public class UIGoldenTurntableWidget12_1() : UITurntableOperateBaseWidget(SpritePathDefine.TurntableCenter12Path)
{
    /// <summary>The page's wheel, made if it has none.</summary>
    public static UIGoldenTurntableWidget12_1? GetUIGoldenTurntableWidget12_1(UIBasePage page, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UIGoldenTurntableWidget12_1>(
            NameDefine.UIGoldenTurntableWidget12_1Name, PathDefine.UIGoldenTurntableWidget12_1Path, page, parent);
}

namespace Qel.Brenlo;

/// <summary>The golden wheel with eight sectors.</summary>
public class UIGoldenTurntableWidget8_1() : UITurntableOperateBaseWidget(SpritePathDefine.TurntableCenter8Path)
{
    /// <summary>The page's wheel, made if it has none.</summary>
    public static UIGoldenTurntableWidget8_1? GetUIGoldenTurntableWidget8_1(UIBasePage page, SceneObject parent) =>
        UIPageManager.GetOrCreateWidgetInstance<UIGoldenTurntableWidget8_1>(
            NameDefine.UIGoldenTurntableWidget8_1Name, PathDefine.UIGoldenTurntableWidget8_1Path, page, parent);
}

using Corvane.UI;
using Engine;

namespace Qel.Brenlo;

/// <summary>What the pages of the draws add to the top bar.</summary>
public class UIOnepushChaseHeadWidget : UIBaseWidget
{
    /// <summary>The page's own, made when it has none.</summary>
    public static UIOnepushChaseHeadWidget? GetHeadWidget(SceneObject? parent, UIBasePage page) =>
        UIPageManager.GetOrCreateWidgetInstance<UIOnepushChaseHeadWidget>(NameDefine.UIOnepushChaseHeadWidgetName, PathDefine.UIOnepushChaseHeadWidgetPath, page, parent);

    /// <summary>Its buttons do nothing any more.</summary>
    public void RemoveAllCallback() { }
}

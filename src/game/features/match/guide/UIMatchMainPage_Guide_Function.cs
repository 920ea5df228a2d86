using System.Numerics;

namespace Qel.Brenlo;

/// <summary>The step that shows the match page's menu and the tabs of its markets.</summary>
public class UIMatchMainPage_Guide_Function() : UIMatchGuideBaseStep(("TopSelectImg", "TopTips"), ("BottomMenuBg", "Tips1"))
{
    private static readonly Vector2 S_Below = new(0, -80);

    [Element] private LayoutRect m_Image1 = null!;
    [Element] private LayoutRect m_Image3 = null!;

    /// <summary>Puts a remark under the first and the last button of the menu.</summary>
    public void SetTopMenuPos(LayoutRect summary, LayoutRect share)
    {
        foreach (var (remark, button) in new[] { (m_Image1, summary), (m_Image3, share) })
        {
            remark.Object.Active = button.Object.Active;
            remark.SetToTargetRectTransPos(m_Image1.Object.Parent!.Rect, button, mCanvas, isRectAlign: false, isControllerSize: false);
            remark.Position += S_Below;
        }
    }
}

using System.Numerics;

namespace Qel.Brenlo;

/// <summary>Points at a game that has just opened, in one step. It stores nothing.</summary>
public sealed class UIHomeUnlocking_Guide : UIHomeGuide<UIHomeUnlocking_Guide>
{
    /// <summary>Darkens the page; the target follows once it has been scrolled into view.</summary>
    public static UIGuideStep? Show(UIBasePage page) => Create("HomeUnLock Guide", page.rectTransform).BeginAnew(page, null);

    public override void SetFocusTarget(LayoutRect? focusTarget, Vector2 sizeOffset, int focusIndex, string tips)
    {
        (mCurStep as UIHmePage_Unlocking)?.ShowPrize(tips);
        base.SetFocusTarget(focusTarget, sizeOffset, focusIndex, tips);
    }

    protected override UIGuideStep? CreateStep(int step, UIBasePage rootUIpage) =>
        Make<UIHmePage_Unlocking>(NameDefine.UIHomeUnlocking_GuideName, PathDefine.UIHomeUnlocking_GuidePath, rootUIpage);
}

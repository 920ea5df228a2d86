namespace Qel.Brenlo;

/// <summary>A window of the lotteries that comes and goes without an animation, and that the back key closes.</summary>
public abstract class UILotteryPlainPopWindow : UIBasePopWindow
{
    private Color mShade;

    public override bool mIsOpenBackCloseBit { get; set; } = true;

    /// <summary>The dark layer behind it.</summary>
    protected Image Shade => transform!.Children[0].Get<Image>()!;

    /// <summary>Leaves the darkening to a tutorial, until it is shown again.</summary>
    public void HideMask() => Shade.Color = ColorDefine.SWhiteTransparentColor;

    protected override void OnInitialed()
    {
        base.OnInitialed();
        mShade = Shade.Color;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        Shade.Color = mShade;
    }

    protected override void OnBackMenuClickClosePopWindow() => OnCloseClick();

    protected virtual void OnCloseClick() => Close();

    protected void Close() => UIPageManager.HidePopwindow(this);
}

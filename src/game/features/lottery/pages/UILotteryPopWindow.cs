namespace Qel.Brenlo;

/// <summary>A window of the lotteries that its button or the back key closes, perhaps after a video and with an analytics event.</summary>
public abstract class UILotteryPopWindow(AdvertHomeLocation closePlace = AdvertHomeLocation.None, string? closeTrace = null)
    : UIBasePopWindowTweenEffect
{
    [Element] private Button m_onClose = null!;

    public override bool mIsOpenBackCloseBit { get; set; } = true;

    protected override void RegisterButtonEvent() => m_onClose.ClickedAfterAdvert(closePlace, Close, closeTrace);

    protected override void OnBackMenuClickClosePopWindow() => m_onClose.AfterAdvert(closePlace, Close);

    protected void Close() => HidePopWindow();
}

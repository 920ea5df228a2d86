/*
 * Offers coins for a video in a list cell and keeps its label up to date. While the cell is
 * active, CountDown polls the remaining time and switches between the claim text and the clock;
 * deactivating the cell stops it. A tap goes to OnAwardClick, which looks at the videos left, not
 * at the clock.
 */
using System.Collections;

namespace Qel.Brenlo;

/// <summary>The free offer in the list of the coin store: coins for a video, and the time until the next one.</summary>
public class UIAwardAdItem : EnhancedScrollerCellView
{
    private const int S_ReadyColor = 0xFFFFFF;
    private const int S_WaitingColor = 0xFFC000;

    [Element] private Button m_AwardBtn = null!;
    [Element] private Text m_Time = null!;
    [Element] private Image m_AwardImg = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_AwardBtn.Clicked += OnAwardClick;
    }

    protected override void OnActivated() => StartRoutine(CountDown());

    protected override void OnDeactivated() => StopRoutines();

    private static void OnAwardClick()
    {
        // A model that is still null does not match, so the video is tried then too.
        if (CommonDataMgr.mCommonIndexModel is { watchCount: < 1 })
            Tell("@HomeWatchAdTipNoTime");
        else
            APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.ShopAddCoin, true, WatchAdvertDataMgr.CoinShopFree);
    }

    private IEnumerator CountDown()
    {
        while (true)
        {
            var seconds = CommonDataMgr.GetRemainStoreWatchNextSecondTime();
            // Zero or less counts as ready: 0 gives the claim text, 1 still gives the clock.
            var isReady = seconds < 1;
            m_AwardImg.Object.Active = isReady;
            m_Time.Value = isReady ? Say("@StoreClaim") : Minutes(seconds, " :");
            m_Time.Color = ColorExpand.ColorFromRGB(isReady ? S_ReadyColor : S_WaitingColor);
            yield return AsyncManager.WaitFor_Second_0_1;
        }
    }
}

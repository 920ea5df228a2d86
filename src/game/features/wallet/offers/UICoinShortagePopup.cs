using System.Collections;

namespace Qel.Brenlo;

/// <summary>A window that shows a player without coins where to get some: by a video, by sharing, in the store.</summary>
public abstract class UICoinShortagePopup : UIBasePopWindowTweenEffect
{
    [Element] private Button m_onOthers = null!;
    [Element] private Button m_onCloseButton = null!;

    private SuperCoroutine? mShowUpdateTickCoroutine;

    /// <summary>Stops counting down to the next video.</summary>
    public void StopCoroutineTime()
    {
        StopCoroutine(mShowUpdateTickCoroutine);
        mShowUpdateTickCoroutine = null;
    }

    protected override void RegisterButtonEvent()
    {
        m_onOthers.Clicked += OpenStore;
        m_onCloseButton.Clicked += OnCloseButtonClick;
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<WatchRewardType>(UIEventUsage.ResponseRequerstAfterWatch, (_, reward) =>
        {
            if (reward == WatchRewardType.ShopAddCoin)
                HidePopWindow();
        });
    }

    protected virtual void OnCloseButtonClick() => HidePopWindow();

    protected static void OpenStore() => APPFunctionJumpManager.S_Instance.EntryStorepage(StoreType.Coins);

    protected static void Watch(long adShiedBit) => APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.ShopAddCoin, true, adShiedBit);

    protected void Share()
    {
        AccountModuleManager.ShareInvitation();
        HidePopWindow();
    }

    /// <summary>Keeps the button off, and counts down on it, until the store's next video may be watched.</summary>
    protected void StartCoolDown(Button button, Text label)
    {
        StopCoroutineTime();
        mShowUpdateTickCoroutine = StartCoroutine(CoolDown(button, label));
    }

    private static IEnumerator CoolDown(Button button, Text label)
    {
        while (true)
        {
            var seconds = CommonDataMgr.GetRemainStoreWatchNextSecondTime();
            button.Interactable = seconds < 1;
            label.Value = seconds < 1 ? Say("@CoinInsufficienAd") : Minutes(seconds, " :");
            yield return AsyncManager.WaitFor_Second_0_1;
        }
    }
}

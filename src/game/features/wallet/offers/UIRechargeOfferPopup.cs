namespace Qel.Brenlo;

/// <summary>A window with offers that each player may take only so often. It orders them, and shows what they brought.</summary>
public abstract class UIRechargeOfferPopup : UIBasePopWindowTweenEffect
{
    [Element] private Button m_CloseButton = null!;

    /// <summary>How often a player may take each offer.</summary>
    protected static int Limit => CommonDataMgr.mCommonIndexModel?.DiscounShowLimit ?? 0;

    /// <summary>Opens the window that suits so many offers; none for none.</summary>
    public static void ShowOffers(List<RechargeInfo> offers)
    {
        if (offers is [var offer])
            UIHomeRechargeSignalPopup.ShowRechrgeSignalView(offer);
        else if (offers.Count > 1)
            UIHomeRechargeMultiplePopup.ShowRechrgeMultiView(offers);
    }

    protected override void RegisterButtonEvent() => m_CloseButton.Clicked += () => HidePopWindow();

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<RechargeGoInfo>(UIEventUsage.ResponseGoRecharge, static (_, order) => UIStorePage.GoRechargeProcess(order));
        Listen<AccountMemberInfo?>(UIEventUsage.UINotifyPaySucces, OnUINotifyPaySucces);
    }

    /// <summary>The home page learns whether offers are left.</summary>
    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        CommonMuduleManager.RequestGetCommonIndex("1", true);
    }

    protected void OnRechargeItemClickCallback(RechargeInfo offer)
    {
        if (!IsOpen)
            return;
        if (offer.promotionLimit < 1)
        {
            UIPageHelpUtility.PushSpecialPromptPage_SureButton(true, "", "@RechargePromotion", "@confirm", "@cancel", null, null, true);
            return;
        }
        RechargeDataMgr.currentRechargeType = RechargeType.Promotion;
        RechargeModuleManager.RequestGoRecharge($"{offer.id}");
    }

    private void OnUINotifyPaySucces(int messageId, AccountMemberInfo? granted)
    {
        if (granted is not null)
            APPFunctionJumpManager.S_Instance.EntryMultiplePrize(granted.items, null, true, AdvertHomeLocation.None, false);
        HidePopWindow();
    }
}

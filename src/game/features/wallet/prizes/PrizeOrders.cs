namespace Qel.Brenlo;

/// <summary>
/// The steps that bring a prize to its winner. A video may come before each; the step is then taken when it has been watched.
/// </summary>
public static class PrizeOrders
{
    /// <summary>Whether a video would come now.</summary>
    public static bool IsVideoFirst => WatchAdvertDataMgr.S_Instance.CheckCurAdReady() && !CommonDataMgr.IsDisableMyPrizeAdvert();

    /// <summary>Begins a step for this prize. Only a video that its button has announced comes first.</summary>
    public static void Begin(WatchType step, MyPrizeResponse prize, bool isVideoAnnounced)
    {
        AccountModuleManager.m_CurPrizes = prize;
        if (isVideoAnnounced && IsVideoFirst)
            APPFunctionJumpManager.S_Instance.PlayVideoAd(step, true, WatchAdvertDataMgr.PirzeOrderProcess);
        else
            Take(step);
    }

    /// <summary>Takes a step for the prize that it was begun for.</summary>
    public static void Take(WatchType step)
    {
        if (AccountModuleManager.m_CurPrizes is not { } prize)
            return;
        switch (step)
        {
            case WatchType.InKind_ChooseAddress or WatchType.ChangeAddress:
                AccountModuleManager._isMaterialPopEntry = true;
                APPFunctionJumpManager.S_Instance.EntryMyAddress(null);
                break;
            case WatchType.ConfirmOrder when prize.requireInfo == RequireInfoType.Account:
                AccountModuleManager.RequestSetPrize(prize.id, 0, "");
                break;
            case WatchType.ConfirmOrder
                when prize.requireInfo == RequireInfoType.Address && AccountModuleManager._currentAddressInfo is { } address:
                AccountModuleManager.RequestSetPrize(prize.id, address.id, "");
                break;
            case WatchType.ConfirmFictitiousOrder:
                AccountModuleManager.RequestConfirmPrize(prize.id, "");
                break;
        }
    }
}

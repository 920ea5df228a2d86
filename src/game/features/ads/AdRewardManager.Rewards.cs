/*
 * Turns the purpose a video was begun for into the request that claims its reward. OpenAndShowAd
 * calls RewardOf as the video starts and keeps the action; GetWatchTypeReward passes it to
 * Orders.Earn when the video has been watched to its end. The helpers below build or make those
 * requests, and ShowDoubled handles the answer to one of them.
 */
namespace Qel.Brenlo;

/// <summary>What each purpose of a video leads to. The feature that owns the purpose does the rest.</summary>
public sealed partial class AdRewardManager
{
    /// <summary>
    /// Nothing is requested while the switch runs; it only picks an action. Values read inside a
    /// lambda, such as mWatchFarmeItemId, are those of the moment the action runs. GiveTicket is
    /// called at once instead, so its pubId and issueId are fixed when the video starts, even if
    /// the player has moved to another draw by the end. The four order purposes share one entry,
    /// and PrizeOrders.Take is told which it was. With null, the video is still recorded as
    /// complete but no reward is asked for.
    /// </summary>
    private static Action? RewardOf(WatchType purpose, WatchAdvertDataMgr watch) => purpose switch
    {
        // Coins and frames
        WatchType.Task => () => WatchAdvertModuleManager.RequestGetWatchAdvertAwardCoin(null, true),
        WatchType.Betting => () => AfterWatch(WatchRewardType.Reward),
        WatchType.ShopAddCoin => () => AfterWatch(WatchRewardType.ShopAddCoin),
        WatchType.HomeReward => () => AfterWatch(WatchRewardType.HomeReward),
        WatchType.Farme => () => AfterWatch(WatchRewardType.Farme, watch.mWatchFarmeItemId),
        WatchType.ButtonTiggerAdvert =>
            () => WatchAdvertModuleManager.RequestGetAdvertReceive(watch.GetHomeAdvertRecordId(), watch.GetHomeAdvertCallBack()),

        // The chest
        WatchType.TreasureGeneralBox => () => TreasureBoxModuleManager.RequestLuckDraw((int)BoxType.General, (int)BoxOpenType.BoxTime),
        WatchType.TreasureSpecialBox => () => TreasureBoxModuleManager.RequestLuckDraw((int)BoxType.Special, (int)BoxOpenType.BoxTime),
        WatchType.TreasureBoxDouble => static () => DoubleChest(isFreeOrder: false),
        WatchType.BoxFreeDouble => static () => DoubleChest(isFreeOrder: true),

        // Tasks and wheels
        WatchType.TaskDouble => DoubleTask,
        WatchType.TaskUnlock => UnlockTask,
        WatchType.TaskReCheckIn => () => MissionMuduleManager.RequestReSign(isWatch: 1),
        WatchType.Subscribe => SubscribeModuleManager.RequestUserSubscribe,
        WatchType.TaskReceiveDouble => () => MissionMuduleManager.RequestSignReceiveDouble(watch.GetRecordId(), ShowDoubled),
        WatchType.HomeSurpriseWatchAd => () => EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyCompleteWatchVideoAd),
        WatchType.HomeTurntableWatch => () => EventTrigger.TriggerMessage((int)UIEventUsage.ResponseWatchHomeTurntable),

        // The wallet and prizes
        WatchType.Withdraw => () => UIWithdrawPage.SendWithdrawal(),
        WatchType.InKind_ChooseAddress or WatchType.ChangeAddress or WatchType.ConfirmOrder or WatchType.ConfirmFictitiousOrder =>
            () => PrizeOrders.Take(purpose),

        // Bets and draws
        WatchType.BetWatchAddReward => () => RaiseWin(watch.GetBetType(), watch.GetProjectId()),
        WatchType.PushchaseFreeOrder => GiveTicket(watch.GetPubId(), watch.GetIssueId()),
        WatchType.TreasureUnLock => () => TreasureSocketClient.Instance.RequestTreassureRelieveFrozen(),
        WatchType.TreasureUnlockPub => () => UnlockProduct(watch.mWatchPubId),
        _ => null,
    };

    /// <summary>For the draw on the screen now, which is forgotten if the login ends.</summary>
    private static Action GiveTicket(int pubId, int issueId) =>
        () => TreasureSocketClient.Instance.RequestBuyFreeOrder(GetFreeType.VideoFree, 1, pubId, issueId);

    /// <summary>
    /// DoubleTaskID is read after the video, so it still has to name the right chest by then.
    /// </summary>
    private static void DoubleChest(bool isFreeOrder) =>
        TreasureBoxModuleManager.RequestGetReceiveDouble(TreasureBoxModuleManager.DoubleTaskID, isFreeOrder);

    /// <summary>
    /// Sends the task being received along with the chest module's DoubleTaskID, the same id that
    /// DoubleChest uses.
    /// </summary>
    private static void DoubleTask() =>
        MissionMuduleManager.RequestMissioinReceiveDouble(MissionDataMgr.mCurReceiveTaskId, TreasureBoxModuleManager.DoubleTaskID);

    /// <summary>
    /// Both values go out as text, the time type as its number and not as its name.
    /// </summary>
    private static void UnlockTask() =>
        MissionMuduleManager.RequestMissionUnlock($"{MissionDataMgr.mCurUnlockTaskId}", $"{(int)MissionDataMgr.mCurUnlockTimeType}");

    private static void UnlockProduct(int pubId)
    {
        // The open date is set locally before the new product list is requested.
        TreasureDataMgr.S_Instance.SetOnePushchaseEntrancelsOpenDate(pubId);
        TreasureSocketClient.Instance.RequestGetProductList(true);
    }

    /// <summary>
    /// Only the frame purpose passes an itemId; the other callers leave it at 0.
    /// </summary>
    private static void AfterWatch(WatchRewardType type, int itemId = 0) =>
        WatchAdvertModuleManager.RequestAfterWatch(type, itemId, true);

    /// <summary>
    /// Each game has its own module for this request, and a BetType without a case ends with none.
    /// TrackPlace lists the same four games, so a new game needs an entry in both.
    /// </summary>
    private static void RaiseWin(BetType game, string projectId)
    {
        switch (game)
        {
            case BetType.ScoreGame:
                MatchTradeModuleManager.RequestGetMatchTradeAdvert(projectId);
                break;
            case BetType.SuperBall:
                Super5BallModuleManager.RequestGetBallAdvert(projectId);
                break;
            case BetType.SuperPick:
                SuperPickModuleManager.S_Instance.RequestGetPickAdvert(projectId);
                break;
            case BetType.SuperLotto:
                LottoModuleManager.RequestGetLottoAdvert(projectId);
                break;
        }
    }

    private static void ShowDoubled(AccountMemberInfo? member, HttpErrorResponse? error)
    {
        // Comes before the checks, so that a failed request still gives the player its message.
        Tell(error?.message);
        if (error is not null || member is null)
            return;
        // The account is brought up to date before the prizes from the same answer are presented.
        OauthDataMgr.UpdateAccount(member, false, true);
        APPFunctionJumpManager.S_Instance.EntryMultiplePrize(member.items, null, true, AdvertHomeLocation.None, true);
    }
}

using Corvane;
using Corvane.UI;
using Qel.Protocol;
using static Qel.Brenlo.Phrases;

namespace Qel.Brenlo;

/// <summary>What each purpose of a video leads to. The feature that owns the purpose does the rest.</summary>
public sealed partial class AdRewardManager
{
    /// <summary>The advert service's own rewards are asked for once more after a failure.</summary>
    private const int S_Attempts = 2;

    private static void RequestReward(WatchAdvertDataMgr watch)
    {
        switch (watch.mCurrentType)
        {
            // Coins and frames
            case WatchType.Task:
                WatchAdvertModuleManager.RequestGetWatchAdvertAwardCoin(null, true, S_Attempts, 1);
                break;
            case WatchType.Betting:
                AfterWatch(WatchRewardType.Reward);
                break;
            case WatchType.ShopAddCoin:
                AfterWatch(WatchRewardType.ShopAddCoin);
                break;
            case WatchType.HomeReward:
                AfterWatch(WatchRewardType.HomeReward);
                break;
            case WatchType.Farme:
                AfterWatch(WatchRewardType.Farme, watch.mWatchFarmeItemId);
                break;
            case WatchType.ButtonTiggerAdvert:
                WatchAdvertModuleManager.RequestGetAdvertReceive(watch.GetHomeAdvertRecordId(), watch.GetHomeAdvertCallBack());
                break;

            // The chest
            case WatchType.TreasureGeneralBox:
                TreasureBoxModuleManager.RequestLuckDraw((int)BoxType.General, (int)BoxOpenType.BoxTime);
                break;
            case WatchType.TreasureSpecialBox:
                TreasureBoxModuleManager.RequestLuckDraw((int)BoxType.Special, (int)BoxOpenType.BoxTime);
                break;
            case WatchType.TreasureBoxDouble or WatchType.BoxFreeDouble:
                TreasureBoxModuleManager.RequestGetReceiveDouble(TreasureBoxModuleManager.DoubleTaskID, watch.mCurrentType == WatchType.BoxFreeDouble);
                break;

            // Tasks and wheels
            case WatchType.TaskDouble:
                MissionMuduleManager.RequestMissioinReceiveDouble(MissionDataMgr.mCurReceiveTaskId, TreasureBoxModuleManager.DoubleTaskID);
                break;
            case WatchType.TaskUnlock:
                MissionMuduleManager.RequestMissionUnlock($"{MissionDataMgr.mCurUnlockTaskId}", $"{(int)MissionDataMgr.mCurUnlockTimeType}");
                break;
            case WatchType.TaskReCheckIn:
                MissionMuduleManager.RequestReSign(isWatch: 1);
                break;
            case WatchType.Subscribe:
                SubscribeModuleManager.RequestUserSubscribe();
                break;
            case WatchType.TaskReceiveDouble:
                MissionMuduleManager.RequestSignReceiveDouble(watch.GetRecordId(), ShowDoubled);
                break;
            case WatchType.HomeSurpriseWatchAd:
                EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyCompleteWatchVideoAd);
                break;
            case WatchType.HomeTurntableWatch:
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseWatchHomeTurntable);
                break;

            // The wallet and prizes
            case WatchType.Withdraw:
                UIWithdrawPage.SendWithdrawal();
                break;
            case WatchType.InKind_ChooseAddress or WatchType.ChangeAddress or WatchType.ConfirmOrder or WatchType.ConfirmFictitiousOrder:
                PrizeOrders.Take(watch.mCurrentType);
                break;

            // Bets and draws
            case WatchType.BetWatchAddReward:
                RaiseWin(watch.GetBetType(), watch.GetProjectId());
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseWatchAdverOver);
                break;
            case WatchType.PushchaseFreeOrder:
                TreasureSocketClient.Instance.RequestBuyFreeOrder(GetFreeType.VideoFree, 1, watch.GetPubId(), watch.GetIssueId());
                break;
            case WatchType.TreasureUnLock:
                TreasureSocketClient.Instance.RequestTreassureRelieveFrozen();
                break;
            case WatchType.TreasureUnlockPub:
                TreasureDataMgr.S_Instance.SetOnePushchaseEntrancelsOpenDate(watch.mWatchPubId);
                TreasureSocketClient.Instance.RequestGetProductList(true);
                break;
        }
    }

    private static void AfterWatch(WatchRewardType type, int itemId = 0) => WatchAdvertModuleManager.RequestAfterWatch(type, itemId, true, S_Attempts, 1);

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
        Tell(error?.message);
        if (error is not null || member is null)
            return;
        OauthDataMgr.UpdateAccount(member, false, true);
        APPFunctionJumpManager.S_Instance.EntryMultiplePrize(member.items, null, true, AdvertHomeLocation.None, true);
    }
}

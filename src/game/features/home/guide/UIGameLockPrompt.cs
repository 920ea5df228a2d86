namespace Qel.Brenlo;

/// <summary>Tells how a locked game opens and what that brings, or hands the prize over when it has opened.</summary>
public static class UIGameLockPrompt
{
    private static APPFunctionJumpManager Hub => APPFunctionJumpManager.S_Instance;

    /// <summary>Shows the server's answer about a game, which a task or else the home page asked for.</summary>
    public static void Show(GameLockInfoResponse? infor, string gameId, bool isTask)
    {
        if (infor is null)
            return;
        if (infor is { isLock: 0, unlock: 1 })
        {
            CommonMuduleManager.RequestGetGameUnLock(
                gameId, isTask, static member => Hub.EntryMultiplePrize(member?.items, null, false, AdvertHomeLocation.None, false));
            return;
        }
        var seconds = Math.Max(0, infor.unLockTime - DateTime_Ex.UtcNowToTimestamp_Second());
        var message = infor.lockType == GameLockType.Time
            ? Say("@UnlockTime", TimeLeftText(TimeSpan.FromSeconds(seconds)))
            : Say("@UnlockAfter", infor.unlockGamePlayCount, infor.unlockPlayGameName ?? "");
        // Only a game that opens by playing another one leads anywhere.
        var isWaiting = infor.prevGameIsLock != 0 || infor.lockType == GameLockType.Time;
        var prizes = Hub.EntryMultiplePrize(infor.prizes);
        UIUnLockTipsPopupPage.ShowTipsPop(prizes, Say("@titleTxt"), message, Say(isWaiting ? "@Sure" : "@GoUnlock"),
            isWaiting ? static () => { } : () => GoUnlock(infor));
    }

    /// <summary>"03:07", or from a day on "1D 02:05".</summary>
    public static string TimeLeftText(TimeSpan left) => $"{(left.Days > 0 ? $"{left.Days}D " : "")}{left.Hours:D2}:{left.Minutes:D2}";

    private static void GoUnlock(GameLockInfoResponse infor)
    {
        var game = infor.type == GameType.Game ? (GameId)infor.unlockPlayGameId : GameId.None;
        if (infor.type == GameType.H5)
            Hub.JumpWebView(APPFunctionJumpManager.GetWebViewUrl(infor.launchUrl ?? ""), "#FFFFFF",
                UnityNetworkManager.HttpDefaultHeadStr(), "", infor.landscape, 1, infor.fullScreen, OauthDataMgr.HttpHeadUserInfoJson);
        else
            Hub.EntryApp(game, infor.clickType, infor.clickValue ?? "");
    }
}

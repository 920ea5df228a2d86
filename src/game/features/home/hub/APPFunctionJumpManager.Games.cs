namespace Qel.Brenlo;

/// <summary>The games of the home page, web games, and videos that pay. Before most games the server may want a video to play.</summary>
public sealed partial class APPFunctionJumpManager
{
    private const string S_HostEnd = "/v1";
    private const string S_TargetField = "url=";
    private const float S_VideoWait = 10;
    private const float S_VideoMaskDelay = 2;

    /// <summary>Opens a game that is a part of the app; without a game what the click says.</summary>
    public void EntryApp(GameId gameId, ClickType clickType, string clickValue)
    {
        switch (gameId)
        {
            case GameId.None: JumpTo(clickType, clickValue); break;
            case GameId.Football: JumpAfterDraw(AdvertHomeLocation.HomeMatch, ClickType.MatchList); break;
            case GameId.SuperCup: JumpAfterDraw(AdvertHomeLocation.HomeSuperCup, ClickType.SimulateCup); break;
            case GameId.SicBo: JumpAfterDraw(AdvertHomeLocation.HomeAicBo, ClickType.SicboBet); break;
            case GameId.Slot: JumpAfterDraw(AdvertHomeLocation.HomeSlots, ClickType.SlotBet); break;
            case GameId.Lotto: JumpAfterDraw(AdvertHomeLocation.HomeLotto, ClickType.LottoOrders); break;
            case GameId.Pick: JumpAfterDraw(AdvertHomeLocation.HomePick, ClickType.PickOrders); break;
            case GameId.Ball5: JumpAfterDraw(AdvertHomeLocation.Home5Ball, ClickType.Ball5Orders); break;
            case GameId.Treasure: JumpAfterDraw(AdvertHomeLocation.HomeTreasure, ClickType.TreasureList); break;
            case GameId.AmericanFootballCup: EntryNFL(); break;
            case GameId.BaseballCup: EntryMLB(); break;
            case GameId.BasketballCup: EntryNBA(); break;
        }
    }

    /// <summary>A tap on an entry of the home page. A locked game says how it unlocks.</summary>
    public void GameEntry(GameTipModel? gameModel)
    {
        if (gameModel is null)
            return;
        var clickValue = gameModel.clickValue ?? "";
        if (CommonDataMgr.CheckGameEntryIsLock(gameModel))
            CommonMuduleManager.RequestGetGameLockInfo($"{gameModel.gameId}");
        else if (gameModel.type == GameType.H5)
            EntryWebGame(gameModel);
        else if (gameModel.type != GameType.Game)
            JumpTo(gameModel.clickType, clickValue);
        else if (gameModel.gameId != GameId.None)
            EntryApp(gameModel.gameId, gameModel.clickType, clickValue);
        else
            JumpAfterDraw(AdvertHomeLocation.HomeTopAdvert, gameModel.clickType, clickValue);
    }

    /// <summary>
    /// The signed form of an address on our servers, which may name a target behind "url=". Any other address stays as it is.
    /// </summary>
    public static string GetWebViewUrl(string url)
    {
        var hostEnd = url.IndexOf(S_HostEnd, StringComparison.Ordinal) + S_HostEnd.Length;
        if (hostEnd < S_HostEnd.Length)
            return url;
        var host = url[..hostEnd];
        var path = url[hostEnd..];
        var query = UnityNetworkManager.GetDefaultRequestQuery();
        var mark = path.IndexOf('?');
        if (mark >= 0)
        {
            if (path.Length - mark - 1 < S_TargetField.Length)
                return url;
            query["url"] = path[(mark + 1 + S_TargetField.Length)..];
            path = path[..mark];
            Debug.LogError("拼接：" + Secrets.Hide($"{url},后：{query["url"]}"));
        }
        var signed = HttpProtocolUrls.MakeGetUrl(host, path, query);
        if (ApplicationManager.mIsDebugLog)
            Debug.LogError("构造URL：" + Secrets.Hide(signed));
        return signed;
    }

    /// <summary>
    /// Plays a video that pays for the given purpose, unless it would pay nothing or one has been watched for that already.
    /// If no network is known yet, it asks for them meanwhile. Says whether a video may come.
    /// </summary>
    public bool PlayVideoAd(WatchType watchType, bool mIsUserRequestAd, long adShiedBit)
    {
        WatchAdvertDataMgr.S_Instance.SetWatchType(watchType);
        var wait = SecondsUntilPaid(watchType);
        if (wait > 0)
        {
            Tell(Say("@Video_Wait", Minutes(wait)));
            return false;
        }
        // A button's own work has nothing to do with the prize of its last video.
        if (watchType != WatchType.ButtonTiggerAdvert && Orders.IsEarned(watchType))
        {
            Tell("@RewardAwaited");
            return false;
        }
        if (AdvertDataMgr.mHomeTriggerAdModeles.Count == 0)
            WatchAdvertModuleManager.RequestGetAdvert_Video(AdvertLocation.HomeTrigger, true);
        WatchAdvertDataMgr.S_Instance.TryPlayRewardAd(S_VideoWait, mIsUserRequestAd, adShiedBit, S_VideoMaskDelay);
        return true;
    }

    /// <summary>The server pays for the videos of the home page and the store only so often.</summary>
    private static long SecondsUntilPaid(WatchType watchType) => watchType switch
    {
        WatchType.HomeReward => CommonDataMgr.GetRemainWatchNextSecondTime(),
        WatchType.ShopAddCoin => CommonDataMgr.GetRemainStoreWatchNextSecondTime(),
        _ => 0,
    };

    private void JumpAfterDraw(AdvertHomeLocation place, ClickType clickType, string clickValue = "") =>
        AdvertGate.AfterDraw(place, () => JumpTo(clickType, clickValue));

    private void EntryWebGame(GameTipModel game)
    {
        void Open() => JumpWebView(GetWebViewUrl(game.launchUrl ?? ""), S_White,
            UnityNetworkManager.HttpDefaultHeadStr(), "", game.landscape, 1, game.fullScreen);

        if (ApplicationManager.mIsDebugLog)
            Debug.LogError("url:" + Secrets.Hide(game.launchUrl));
        var place = game.gameId switch
        {
            GameId.Slot => AdvertHomeLocation.HomeSlots,
            GameId.Horse => AdvertHomeLocation.HomeRace,
            GameId.VirtualInplay => AdvertHomeLocation.HomeVirPlay,
            GameId.Dice => AdvertHomeLocation.HomeDice,
            _ => AdvertHomeLocation.None,
        };
        if (place == AdvertHomeLocation.None)
            Open();
        else
            AdvertGate.AfterDraw(place, Open);
    }
}

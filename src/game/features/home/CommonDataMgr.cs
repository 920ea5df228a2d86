using System.Text;

namespace Qel.Brenlo;

/// <summary>
/// What the servers tell all features, for the whole run: the home configuration here; the feature mask and versions, the counted-down
/// waits, and the smaller answers in the other parts.
/// </summary>
public static partial class CommonDataMgr
{
    /// <summary>The preference that says whose home configuration is kept.</summary>
    private const string S_IndexOwner = "LastCommonIndexUser";

    private static CommonIndexModel? _CommonIndexModel;

    static CommonDataMgr()
    {
        PlayerEnd.Resets(typeof(CommonDataMgr));
        // Whoever comes next may be new. Until the server has said otherwise no video comes before his prizes.
        PlayerEnd.Runs(static () => mCommonVersionInfo?.goBitEx |= 1L << S_MyPrizesNoAdvertBit);
    }

    /// <summary>The home configuration, from an earlier run until the server has sent one. In review mode some games are missing.</summary>
    public static CommonIndexModel? mCommonIndexModel
    {
        get
        {
            _CommonIndexModel ??= AppNetResponseCacheManager.GetCache_CommonIndexModel(out _);
            CheckGameEntryShield(_CommonIndexModel);
            return _CommonIndexModel;
        }
        set
        {
            _CommonIndexModel = value;
            if (value is not null)
            {
                AppNetResponseCacheManager.Update_CommonIndexModel(value);
                UpdateWatchNextSecond(value.HomeWatchNextSeconds);
                BeginStoreWait(value.watchNextSeconds);
            }
            CheckGameEntryShield(value);
        }
    }

    /// <summary>Somebody has signed in. What is kept of the home page stays for the player who saw it last, also after a log-out.</summary>
    public static void KeepIndexFor(long uid)
    {
        if (PlayerPrefsManager.GetLong(S_IndexOwner, uid) == uid)
            return;
        _CommonIndexModel = null;
        AppNetResponseCacheManager.Remove_CommonIndexModel();
        PlayerPrefsManager.SetLong(S_IndexOwner, uid);
    }

    /// <summary>The store's videos that are left today.</summary>
    public static int WatchAdCount => mCommonIndexModel?.watchCount ?? 0;

    public static void UpdateWatchAdCount(int count)
    {
        if (mCommonIndexModel is not { } index)
            return;
        index.watchCount = count;
        EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyHomeWatchAdTimeChange);
    }

    /// <summary>The home page has one video less today.</summary>
    public static void CountHomeVideo()
    {
        if (mCommonIndexModel is { HomeWatchAdvertCount: >= HomeWatchAdvertState.Open } index)
            index.HomeWatchAdvertCount--;
    }

    public static void UpdateShareCount(int count)
    {
        if (mCommonIndexModel is not { } index)
            return;
        index.shareCount = count;
        EventTrigger.TriggerMessage((int)UIEventUsage.UINotifyShareCount);
    }

    /// <summary>In review mode, takes the games out of all tabs that must not be seen there.</summary>
    public static void CheckGameEntryShield(CommonIndexModel? model)
    {
        if (model is null || !IsVerify())
            return;
        foreach (var games in model.gameTypes.SelectMany(ListsOf))
            games?.RemoveAll(static game => CheckGameEntryShield(game) || game.gameId == GameId.Treasure);
    }

    /// <summary>Whether review mode hides this lottery.</summary>
    public static bool CheckGameEntryShield(GameTipModel model) =>
        IsVerify() && model.gameId is GameId.Lotto or GameId.Pick or GameId.Ball5;

    /// <summary>Whether a game shows as locked.</summary>
    public static bool CheckGameEntryIsLock(GameTipModel? gameModel) => gameModel is { isLock: 1 } && !IsVerify();

    /// <summary>Whether any tab lists the game; with the flag only outside review mode.</summary>
    public static bool CheckCommonIndexModelEntryState(GameId gameId, bool isJudgeVerify) =>
        !(isJudgeVerify && IsVerify()) && CheckCommonIndexModelEntryModel(gameId) is not null;

    /// <summary>The first entry of the game in the tabs.</summary>
    public static GameTipModel? CheckCommonIndexModelEntryModel(GameId gameId) => mCommonIndexModel?.gameTypes
        .SelectMany(ListsOf)
        .SelectMany(static games => games ?? [])
        .FirstOrDefault(game => game.gameId == gameId);

    /// <summary>What waits for the player who opens the game, such as "1,000 coins,$1.50"; empty when nothing does.</summary>
    public static string CheckGameLock(GameTipModel mModelData)
    {
        if (mModelData.unlock != 1)
            return "";
        var text = new StringBuilder();
        foreach (var prize in mModelData.unlockPrizes)
            text.Append((BusiType)prize.itemId switch
            {
                BusiType.Coin => $"{Coins(prize.itemNum)} {Say("@coinsDescTitle")},",
                BusiType.Dollar when OauthDataMgr.CheckIsVisitor() => " -- ",
                BusiType.Dollar => $"${QelCommon.HandleCurrencyDisplay(prize.itemNum / 100, 2)},",
                _ => "",
            });
        return text.Length == 0 ? "" : text.ToString(0, text.Length - 1);
    }

    /// <summary>Forgets everything, as a new start does.</summary>
    internal static void Forget()
    {
        AppNetResponseCacheManager.Forget();
        _CommonIndexModel = null;
        _loginTipsResponseInfo = null;
        _goBit = 0;
        mCommonVersionInfo = null;
        mCommonTime = null;
        mServerTimeDifference = 0;
        HomeWatchAdNextSecond = 0;
        StoreWatchAdNextSecond = 0;
        LastTickTimeSecond = 0;
        LastStoreTickTimeSecond = 0;
        mCommonShareQRCode.Clear();
        SaveCountryCode(null);
        CommonMuduleManager.mVersionCheckState = VersionCheckState.None;
    }

    private static IEnumerable<List<GameTipModel>?> ListsOf(UnityGameType tab) =>
        [tab.topGames, tab.secondGames, tab.thirdGames, tab.moreGames];
}

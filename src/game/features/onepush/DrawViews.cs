using Corvane;
using Corvane.Localization;
using Corvane.UI;
using Engine;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>What the pages of the draws have in common: their state, and how they show players, tickets and prices.</summary>
internal static class DrawViews
{
    public static TreasureDataMgr State => TreasureDataMgr.S_Instance;

    /// <summary>The issue on the screen.</summary>
    public static TreasureDetailResponse? Record => State.mCurTreasureData;

    /// <summary>The text of a key with its values.</summary>
    public static string Say(string key, params object[] values) =>
        values.Length == 0 ? LocalizationManager.GetLocalizationByKey(key) : string.Format(LocalizationManager.GetLocalizationByKey(key), values);

    /// <summary>"3 tickets".</summary>
    public static string Tickets(int count) => QelCommon.JudgeTextIsS($"{count} {Say("@OnePushcha_BetOrder")}", count);

    /// <summary>The same for the rows of buyers, where the number stands out.</summary>
    public static string TicketsInGold(int count) => QelCommon.JudgeTextIsS(Say("@OnePushcha_ParticipateTipTimeInfor", $"<color=#FFD200FF>{count}</color>"), count);

    /// <summary>"Pay $0.10".</summary>
    public static string Price(double dollars) => Say("@OnePushcha_BetCount", QelCommon.HandleCurrencyDisplay(dollars, 2));

    /// <summary>The time until a moment in Unix seconds; negative once it has passed.</summary>
    public static TimeSpan Until(long moment) => DateTime_Ex.GetTimeOffsetToCur(moment);

    /// <summary>"04:59", and from an hour on "01:04:59".</summary>
    public static string ShortTime(TimeSpan time) => time.ToString(time.TotalHours < 1 ? @"mm\:ss" : @"hh\:mm\:ss");

    /// <summary>A player's picture in its frame, and the mark of a VIP.</summary>
    public static void ShowPortrait(NetImage icon, NetImage frame, SceneObject crown, string? avatar, string? avatarFrame, UserIdentity identity)
    {
        icon.SetSpriteFromUrl(avatar, null, true, SpritePathDefine.DefaultAvaterIconPath);
        frame.SetSpriteFromUrl(avatarFrame, null, true, SpritePathDefine.AvatarAddPath);
        crown.Active = identity == UserIdentity.Vip;
    }

    /// <summary>A player's medal, if he has a level.</summary>
    public static void ShowLevel(Image medal, int level)
    {
        medal.Object.Active = level >= 1;
        if (level >= 1)
            ResourcesManagerUtility.LoadSpriteAssetSync(string.Format(SpritePathDefine.LevelPath, level), medal);
    }

    /// <summary>A product's picture, with a stand-in until it has come.</summary>
    public static void ShowProduct(NetImage picture, string? url, Action<bool, Sprite?>? arrived = null) =>
        picture.SetSpriteFromUrl(url, arrived, true, SpritePathDefine.OnePushchaseLoadingSpritePath);

    public static void Trace(string point) => AppsFlyerManager.AppsFlyCommonTrace(point);

    /// <summary>Does something once the advert that this place may ask for is over.</summary>
    public static void AfterDraw(AdvertHomeLocation place, Action action) => WatchAdvertModuleManager.RequestGetAdvertDraw(place, action, 0);

    public static void Jump(ClickType clickType, string? clickValue = "") => APPFunctionJumpManager.S_Instance.Jump(clickType, clickValue ?? "", AppFucJumFromEntry.Normal);

    /// <summary>Opens the player's records of the draws.</summary>
    public static void JumpToRecords(TradeTransactionTypeEnum tab) => APPFunctionJumpManager.JumpToUIAllTransactionPage(TransactionGameType.Treasure, tab, null);

    /// <summary>Hands a picture that was taken to the phone.</summary>
    public static void SharePicture(string path) => APPFunctionJumpManager.S_Instance.ShareImage(path, true, false, ShareType.CommonShare);
}

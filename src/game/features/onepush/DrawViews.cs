namespace Qel.Brenlo;

/// <summary>What the pages of the draws have in common: their state, and how they show players, tickets and prices.</summary>
internal static class DrawViews
{
    public static TreasureDataMgr State => TreasureDataMgr.S_Instance;

    /// <summary>The issue on the screen.</summary>
    public static TreasureDetailResponse? Record => State.mCurTreasureData;

    /// <summary>"3 tickets".</summary>
    public static string Tickets(int count) => QelCommon.JudgeTextIsS($"{count} {Say("@OnePushcha_BetOrder")}", count);

    /// <summary>The same for the rows of buyers, where the number stands out.</summary>
    public static string TicketsInGold(int count) =>
        QelCommon.JudgeTextIsS(Say("@OnePushcha_ParticipateTipTimeInfor", $"<color=#FFD200FF>{count}</color>"), count);

    /// <summary>"Pay $0.10".</summary>
    public static string Price(double dollars) => Say("@OnePushcha_BetCount", QelCommon.HandleCurrencyDisplay(dollars, 2));

    /// <summary>The time until a moment in Unix seconds; negative once it has passed.</summary>
    public static TimeSpan Until(long moment) => DateTime_Ex.GetTimeOffsetToCur(moment);

    /// <summary>"04:59", and from an hour on "01:04:59".</summary>
    public static string ShortTime(TimeSpan time) => time.ToString(time.TotalHours < 1 ? @"mm\:ss" : @"hh\:mm\:ss");

    /// <summary>A player's picture in its frame, and the mark of a VIP.</summary>
    public static void ShowPortrait(
        NetImage icon, NetImage frame, SceneObject crown, string? avatar, string? avatarFrame, UserIdentity identity)
    {
        icon.ShowAvatar(avatar, frame, avatarFrame);
        crown.Active = identity == UserIdentity.Vip;
    }

    /// <summary>A product's picture, with a stand-in until it has come.</summary>
    public static void ShowProduct(NetImage picture, string? url, Action<bool, Sprite?>? arrived = null) =>
        picture.SetSpriteFromUrl(url, arrived, true, SpritePathDefine.OnePushchaseLoadingSpritePath);

    public static void Trace(string point) => AppsFlyerManager.AppsFlyCommonTrace(point);

    /// <summary>Opens the player's records of the draws.</summary>
    public static void JumpToRecords(TradeTransactionTypeEnum tab) =>
        APPFunctionJumpManager.JumpToUIAllTransactionPage(TransactionGameType.Treasure, tab, null);
}

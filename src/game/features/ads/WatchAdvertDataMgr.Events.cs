/*
 * Builds an event name from two halves, the place and the stage its video has reached, and sends
 * it to the attribution service. The stage is picked first, then the place is looked up in a table
 * of exceptions, and failing that its enum name is split into lower-case words. If either half is
 * missing, nothing is sent. No state is kept, so repeated calls report again.
 */
using System.Text.RegularExpressions;
using static Qel.Brenlo.AdvertHomeLocation;
using static Qel.Brenlo.AppsFlyerEventDefine;

namespace Qel.Brenlo;

/// <summary>What the attribution service hears of drawn videos.</summary>
public sealed partial class WatchAdvertDataMgr
{
    /// <summary>Reports how far the video of a place has come: "wallet_back_ad_played".</summary>
    public void ButtonAdvertWatchSetAppFlyer(AdvertHomeLocation locationType, ButtonWatchType watchType)
    {
        // None, like any value outside the three stages, gives null and so ends in no report.
        var stage = watchType switch
        {
            ButtonWatchType.Watch => Ad_Watch,
            ButtonWatchType.Player => Ad_Played,
            ButtonWatchType.Clicked => Ad_Clicked,
            _ => null,
        };
        // The place is looked up only once a stage is known; a null prefix drops the event
        // silently.
        if (stage is not null && EventPrefix(locationType) is { } place)
            AppsFlyerManager.AppsFlyCommonTrace(place + stage);
    }

    /// <summary>Most places go by the words of their name; the service knows the others by names of their own, or not at all.</summary>
    private static string? EventPrefix(AdvertHomeLocation place) => place switch
    {
        < HomeAvatar or > WithdrawRecordViewCodeProcess or (>= SlotsBack and <= RaceHistory) or MyPrizesPasswordCopy => null,
        HomeAvatar => Home_My_Info,
        HomeCash => Home_My_Cash,
        HomeCoin => Home_My_Coin,
        HomeMsg => Home_Inbox,
        HomeSpin => Home_Online_Time,
        HomeBox => Home_Lucky_Box,
        HomeAicBo => Home_Sic_Bo,
        HomeTreasure => Home_Super_Treasure,
        HomeVirPlay => Home_Virtual_Inplay,
        HomeDice => Home_Super_Dice,
        HomeRace => Home_Virtual_Race,
        Home5Ball => Home_Super_5_Ball,
        HomePick => Home_Super_Pick,
        HomeLotto => Home_Super_Lotto,
        HomeMissions => Home_Mission,
        TreasureListBack => Treasure_List_Back,
        MatchBuyTipClose => Match_Buy_Tip_Close,
        PickRewardTipClose => Pick_Reward_Tip_Close,
        Ball5BuyTipClose => Ball5_Buy_Tip_Close,
        SettingLanguage => Setting_Language,
        SettingFeedBack => Setting_FeedBack,
        MatchDetail5MGoal => Match_Detail_5_MGoal,
        SimulateCup2K => Simulate_Cup2K,
        SimulateCup4K => Simulate_Cup4K,
        SimulateCup10K => Simulate_Cup10K,
        SimulateCup20K => Simulate_Cup20K,
        Ball5ResultSearchResultTipClose => Ball5_Result_Search_Result_Tip_Close,
        _ => WordStart().Replace($"{place}", "_").ToLowerInvariant(),
    };

    /// <summary>
    /// Matches the empty spot before each capital except at the start, so WalletBack becomes
    /// Wallet_Back before it is lowered. Digits start no word: SimulateCup2K would give
    /// simulate_cup2_k.
    /// </summary>
    [GeneratedRegex("(?<=.)(?=[A-Z])")]
    private static partial Regex WordStart();
}

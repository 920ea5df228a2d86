/*
 * Plays the part of the advert network for rewarded videos. Say sends the network's messages and
 * then lets 1.2 seconds pass; Asked counts what the app wanted of the phone in return. A press on
 * a loaded video shows it at once, while a press without one raises the loading mask until an
 * answer or a time limit ends the request. The tests compare coins, mask, text window and stored
 * reports, and some empty or alter the static list of networks to force a certain path.
 */
using System.Reflection;

namespace Game.Tests.Ads;

public sealed class RewardedVideoTests : AdvertWorld
{
    private const string Loaded = "OnRewardADLoadSuccess", Failed = "OnRewardADLoadError", Complete = "OnRewardADComplete",
        Closed = "OnRewardADLoadClose", Clicked = "OnRewardClickAd";

    /// <summary>
    /// Binds anew at each use, to the page that is current at that moment.
    /// </summary>
    private static UIRewardAdProcessTool Tool => UIRewardAdProcessTool.BindComponent(UIPageManager.CurUIBaseChangePage!)!;

    /// <summary>
    /// The unpaid balance is 10000 and a payout adds 800, so a repeated Complete must give 10800
    /// and not 11600. Complete still pays after Closed, but not after Failed. The text window is
    /// expected where Closed or Failed comes before any Complete.
    /// </summary>
    [Theory]
    [InlineData(10800, false, Complete, Complete)]
    [InlineData(10800, false, Complete, Closed, Clicked)]
    [InlineData(10800, true, Closed, Complete)]
    [InlineData(10000, true, Closed, Clicked)]
    [InlineData(10000, true, Failed, Complete, Closed)]
    public void A_video_pays_once_or_not_at_all_whatever_its_network_says(double coins, bool isToldOfClosing, params string[] messages)
    {
        Say(Loaded);
        Tool.OnUserTryPlayRewardAd(WatchType.HomeReward, 0);
        Assert.Equal((1, false), (Asked("ShowRewardAd"), UILoadingMaskPage.IsShowing));

        Say(messages);

        Assert.Equal((coins, isToldOfClosing), (OauthDataMgr.UserConin, IsShown(NameDefine.UIGenerateTextPopWindowName)));
        Pass(2);
        // The second load fetches the next video, and is expected in each case, paid or not.
        Assert.Equal(2, Asked("LoadRewardAd"));
        Assert.Empty(Errors);

        // Until another one pays, a press waits for none.
        Tool.OnUserTryPlayRewardAd(WatchType.HomeReward, 0);
        Assert.Equal(coins == 10000, UILoadingMaskPage.IsShowing);
    }

    [Theory]
    [InlineData(Loaded, 1, 0)]
    [InlineData(Failed, 0, 1)]
    [InlineData(null, 0, 1)]
    public void A_request_that_was_made_twice_ends_once_and_tells_if_no_video_came(string? answer, int shows, int failures)
    {
        // Time-out and failure share one counter, so a request that ended in both ways would give
        // 2 and be caught.
        var ends = 0;
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.UINotifyLoadRewardAdTimeOut, _ => ends++);
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.UINotifyLoadReweardAdFail, _ => ends++);
        Tool.OnUserTryPlayRewardAd(WatchType.HomeReward, 0);
        Pass(2);
        // The second press falls into the wait of the first and must join it: the mask stays, and
        // later only one video is shown or one failure told.
        Tool.OnUserTryPlayRewardAd(WatchType.HomeReward, 0);
        Pass(2);
        Assert.True(UILoadingMaskPage.IsShowing);

        // A silent network is given until 12.2 seconds after the first press, 10.2 after the
        // second, by which time the request must have given up.
        if (answer is null)
            Pass(8.2);
        else
            Say(answer);

        Assert.Equal((false, failures == 1), (UILoadingMaskPage.IsShowing, IsShown(NameDefine.UIGenerateTextPopWindowName)));
        Pass(10);
        // A late Loaded must neither show a video nor end the request a second time.
        Say(Loaded);
        Assert.Equal((shows, failures), (Asked("ShowRewardAd"), ends));
    }

    [Fact]
    public void Failed_loads_are_tried_again_after_the_same_pause_and_a_video_that_has_run_out_is_replaced()
    {
        // Each round looks 30.2 seconds after the failure, when no new load may have been made,
        // and then waits 5 more, in which it must come. A pause that grew with each failure would
        // leave the count behind in a later round.
        for (var attempt = 1; attempt <= 3; attempt++)
        {
            Say(Failed);
            Pass(29, 0.5);
            Assert.Equal(attempt, Asked("LoadRewardAd"));
            Pass(5);
        }
        var isOffered = false;
        // Readiness is asked inside the handler, because listeners may use the video as soon as
        // they are told of it.
        EventTrigger.RegisterMessageHandler<AdvertType>((int)UIEventUsage.ResponseLoadRewardAdSuccss,
            (_, _) => isOffered = WatchAdvertDataMgr.S_Instance.CheckCurAdReady());
        Say(Loaded);
        Assert.True(isOffered && WatchAdvertDataMgr.S_Instance.CheckCurAdReady());
        // The bit shuts the network out for the treasure box alone; the fixed place on the home
        // page still gets its video.
        AdvertDataMgr.mHomeTriggerAdModeles[0].shieldBit = (int)WatchAdvertDataMgr.TreasureBox;
        Assert.Null(WatchAdvertDataMgr.S_Instance.GetLoadSuccessAdModel(WatchAdvertDataMgr.TreasureBox));
        Assert.NotNull(WatchAdvertDataMgr.S_Instance.GetLoadSuccessAdModel(WatchAdvertDataMgr.HomeFixed));

        Answers["IsRewardAdInValidate"] = true;
        Assert.False(WatchAdvertDataMgr.S_Instance.CheckCurAdReady());
        Pass(2);
        // Five loads are the first one, three repeats after failures and one replacement for the
        // video that ran out.
        Assert.Equal(5, Asked("LoadRewardAd"));
    }

    [Fact]
    public void Without_a_list_of_networks_a_request_fetches_it_and_gives_up_without_a_mask()
    {
        Say(Loaded);
        // The video stays loaded while the list is emptied, so the press has to fetch the list
        // again before it can show anything.
        AdvertDataMgr.mHomeTriggerAdModeles.Clear();
        Tool.OnUserTryPlayRewardAd(WatchType.HomeReward, 0);
        Pass(0.5);
        Assert.Equal(1, Asked("ShowRewardAd"));

        AdvertDataMgr.mHomeTriggerAdModeles.Clear();
        Server.Controls.Run("offline", "on");
        Tool.OnUserTryPlayRewardAd(WatchType.HomeReward, 0);
        Pass(12);
        Assert.False(UILoadingMaskPage.IsShowing);
    }

    [Fact]
    public void Tracking_items_stay_until_the_server_has_them()
    {
        Say(Loaded);
        // The server is cut off before the press, so that no report can slip through. The list
        // must then outlast 61 seconds of failed sending, with the trigger before the click.
        Server.Controls.Run("offline", "on");
        Tool.OnUserTryPlayRewardAd(WatchType.HomeTurntableWatch, 0);
        Say(Complete, Clicked);
        Pass(61, 0.5);
        Assert.Equal([(7, 502, AdvertTrackActionType.TriggerAdvert), (7, 502, AdvertTrackActionType.ClickAdvert)],
            Store.mSaveTrackNewRequestData.Select(static item => (item.pageCode, item.advertId, item.actionType)));

        Server.Controls.Run("offline", "off");
        // These 122 steps make 61 seconds. The mask is checked at each step, since one that came
        // and went between two looks would be missed.
        for (var frame = 0; frame < 122; frame++)
        {
            Pass(0.5, 0.5);
            Assert.False(UILoadingMaskPage.IsShowing, "A report that nobody waits for would swallow a tap.");
        }
        Assert.Empty(Store.mSaveTrackNewRequestData);
    }

    [Fact]
    public void Each_place_of_a_drawn_video_reports_under_a_name_of_its_own_from_the_catalogue()
    {
        // The expected calls are built from the values of the catalogue's public static fields, so
        // a name that is missing there matches nothing.
        var catalogue = typeof(AppsFlyerEventDefine).GetFields(BindingFlags.Public | BindingFlags.Static)
            .Select(static entry => $"TraceEvent_Common({entry.GetValue(null)}_ad_played)");
        Calls.Clear();

        foreach (var place in Enum.GetValues<AdvertHomeLocation>())
            WatchAdvertDataMgr.S_Instance.ButtonAdvertWatchSetAppFlyer(place, ButtonWatchType.Player);

        // Intersect drops duplicates, so equal numbers mean that no two places share a name and
        // that each name is in the catalogue. Two places with one name would give 227 and 226.
        Assert.Equal((227, 227), (Calls.Count, Calls.Intersect(catalogue).Count()));
    }
}

namespace Qel.Brenlo;

/// <summary>What waits for the player: notices, the numbers behind the red dots, and the wins that he has not been shown.</summary>
public sealed class NoticeDataMgr : Single<NoticeDataMgr>
{
    /// <summary>The turn of wins among the windows of the home page.</summary>
    private const int S_WinTurn = 15;

    static NoticeDataMgr() => PlayerEnd.Resets(typeof(NoticeDataMgr));

    public static BadgeModel? mBadgeModel { get; private set; }

    /// <summary>The notices fetched so far, page after page.</summary>
    public static List<NoticeInfoModel> mAllReceiveNotices { get; } = [];

    /// <summary>The wins of all games that wait for their windows.</summary>
    public static MatchAwards? mBall5Response { get; set; }

    /// <summary>
    /// The second of the forward clock at which the next draw is held in which the player takes part, he is to be reminded, or the patience
    /// with an answer ends.
    /// </summary>
    public static long? NextDraw { get; set; }

    public static bool mIsConTainNewNotice => mBadgeModel is { noticeNum: > 0 };

    public static bool IsShowTaskRed => mBadgeModel is { NewMissionNum: > 0 };

    /// <summary>Whether more than one lottery has wins.</summary>
    public static bool IsMultipleAward => mBall5Response is { } wins && Lotteries(wins).Count(static lottery => lottery.Count > 0) > 1;

    public static NoticeInfoModel? GetNoticeDetailById(int id) => mAllReceiveNotices.Find(notice => notice.id == id);

    public void SaveBadgeModel(BadgeModel badge)
    {
        // A new message may tell of coins or cash that the bar doesn't show yet.
        if (badge.messageNum > mBadgeModel?.messageNum)
            AccountModuleManager.RequestUserCenter(isShowMask: false);
        mBadgeModel = badge;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetCommonData, badge);
    }

    /// <summary>Page 0 begins the list anew, even when it failed.</summary>
    public void SaveNotices(ResponseModelOfListOfNoticeInfoModel? response, int page, HttpErrorResponse? error)
    {
        if (page == 0)
            mAllReceiveNotices.Clear();
        if (response is not null && error is null)
            mAllReceiveNotices.AddRange(response.data);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetNoticeList, response, error);
    }

    /// <summary>Puts what the inbox lists in place of the pages as they came.</summary>
    public static void KeepNotices(IEnumerable<NoticeInfoModel> notices)
    {
        mAllReceiveNotices.Clear();
        mAllReceiveNotices.AddRange(notices);
    }

    /// <summary>A notice that was fetched has been read.</summary>
    public void UpdateNoticeDetail(ResponseModelOfNoticeInfoModel? response, HttpErrorResponse? error)
    {
        if (response?.data is { } detail && GetNoticeDetailById(detail.id) is { } notice)
            notice.status = UserMsgStatus.Readed;
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetNoticeDetail, error, response);
    }

    /// <summary>Keeps the unseen wins and queues their windows on the home page. Those that it has known before still wait there.</summary>
    public void SaveMatchWinReward(ResponseModelOfBall5AwardResponse? response, HttpErrorResponse? error)
    {
        if (response?.data is not { } wins)
            return;
        mBall5Response = wins;
        NextDraw = ForwardClock.Second + wins.nextIn;
        ToldWins.LeaveOut(wins);
        if (wins.matchAwards.Count > 0)
            Queue(NameDefine.UIMatchWinHistoryPopWindowName, PathDefine.UIMatchWinHistoryPopWindowPath);
        if (wins.treasureAwards.Count == 1)
            Queue(NameDefine.UIOnePushchaseWinPopwindowName, PathDefine.UIOnePushchaseWinPopwindowPath);
        else if (wins.treasureAwards.Count > 1)
            Queue(NameDefine.UIOnePushchaseMultiWinPopwindowName, PathDefine.UIOnePushchaseMultiWinPopwindowPath);
        foreach (var lottery in Lotteries(wins))
            lottery.Sort(static (one, other) => other.bonus.CompareTo(one.bonus));
        if (!CommonDataMgr.IsVerify())
            QueueLotteries(wins);
    }

    /// <summary>Keeps the wins of a draw that a lottery's page waits for, and tells each lottery that has some.</summary>
    public void SaveBall5WinReward(ResponseModelOfBall5AwardResponse? response, HttpErrorResponse? error)
    {
        mBall5Response = response?.data;
        if (mBall5Response is not { } wins)
            return;
        UIEventUsage[] messages =
            [UIEventUsage.ResponseGetSuper5BallWinPrize, UIEventUsage.ResponsePickGetWinReward, UIEventUsage.ResponseLottoGetWinReward];
        foreach (var (lottery, message) in Lotteries(wins).Zip(messages))
            if (lottery.Count > 0)
                EventTrigger.TriggerMessage((int)message, response, error);
    }

    private static List<LotyProOrderModel>[] Lotteries(MatchAwards wins) => [wins.ball5Awards, wins.pickAwards, wins.lottoAwards];

    private static void QueueLotteries(MatchAwards wins)
    {
        if (IsMultipleAward)
            Queue(NameDefine.UISuperPickWinMultiplelPopWIndowName, PathDefine.UISuperPickWinMultiplelPopWIndowPath);
        else if (wins.ball5Awards.Count > 0)
            Queue(NameDefine.UISuperBallWinPrizeInfoPopWindowName, PathDefine.UISuperBallWinPrizeInfoPopWindowPath);
        else if (wins.pickAwards.Count > 0)
            Queue(NameDefine.UISuperPickWinSignalPopWIndowName, PathDefine.UISuperPickWinSignalPopWIndowPath);
        else if (wins.lottoAwards.Count > 0)
            Queue(NameDefine.UISuperLottoWinSignalPopWIndowName, PathDefine.UISuperLottoWinSignalPopWIndowPath);
    }

    private static void Queue(string name, string path) => UIHomeAutoPopupManager.AddPushPageToMap(S_WinTurn, name, path, 0, null, true);
}

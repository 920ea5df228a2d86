namespace Qel.Brenlo;

/// <summary>
/// Requests of the tasks; those of the sign-in and the wheels stand in the other part. The answers go to <see cref="MissionDataMgr"/>.
/// </summary>
public static partial class MissionMuduleManager
{
    /// <summary>Seconds that the report of a share may take: the network is often slow just after another app had it.</summary>
    private const int S_ShareTimeOut = 20;

    /// <summary>Whether the tutorials of all five games are done.</summary>
    public static bool IsCompleteAllGuide() => UIMatchModule_Guide.IsCompleteGuide()
        && UIVirtualCupModule_Guide.IsCompleteGuide()
        && UISuper5BallModule_Guide.IsCompleteGuide()
        && UISuperPickModule_Guide.IsCompleteGuide()
        && UISuperLottoModule_Guide.IsCompleteGuide();

    /// <summary>Asks for all tasks and the state of the sign-in.</summary>
    public static void RequestGetMissioinList(bool isShowMask) =>
        ServerRequests.Get<ResponseModelOfNewMissionListResponse>(RequestPaths.GetMissionUrl, ResponseMission, isShowMask);

    /// <summary>Takes the reward of a task that is done. The answer brings the new lists along.</summary>
    public static void RequestMissioinReceive_New(int recordId, Action<NewMissionWithMemberResponse?>? completeCallbak) =>
        ServerRequests.Get<ResponseModelOfNewMissionWithMemberResponse>(RequestPaths.MissionReceiveUrl, (reply, error) =>
        {
            if (TellError(error))
                return;
            MissionDataMgr.SavaMission(reply?.data);
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseMissionReceive);
            completeCallbak?.Invoke(reply?.data);
        }, ("recordId", $"{recordId}"), ("isNew", "1"));

    /// <summary>Takes the reward of a task once more, after a video.</summary>
    public static void RequestMissioinReceiveDouble(int recordId, string taskID) =>
        ServerRequests.Get<ResponseModelOfAccountMemberInfo>(RequestPaths.MissionReceive_DoubleUrl, (reply, error) =>
        {
            if (!TellError(error))
                EventTrigger.TriggerMessage((int)UIEventUsage.ResponseMissionReceiveDouble, reply?.data, taskID);
        }, ("recordId", $"{recordId}"), ("isNew", "1"));

    /// <summary>Opens a locked task, after a video.</summary>
    public static void RequestMissionUnlock(string missionId, string timeType) =>
        ServerRequests.Get<ResponseModelOfString>(RequestPaths.MissIonUnlockUrl, static (reply, error) =>
        {
            if (TellError(error) || reply is not { code: ServerRequests.Success })
                return;
            Tell(string.IsNullOrEmpty(reply.message) ? reply.data : reply.message);
            RequestGetMissioinList(true);
        }, ("missionId", missionId), ("timeType", timeType));

    /// <summary>Asks for the amount that stands on the picture of the sharing task.</summary>
    public static void RequestGetShareAdMoney(Action<ResponseModelOfShareAddResponse?, HttpErrorResponse?>? callback) =>
        ServerRequests.Get<ResponseModelOfShareAddResponse>(RequestPaths.MissionShreeAdMoney, (reply, error) =>
        {
            callback?.Invoke(reply, error);
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetShareAdMoney, error, reply);
        });

    /// <summary>Reports that the player went to rate the app.</summary>
    public static void RequestMissionPraise() => ServerRequests.Get<ResponseEmpty>(RequestPaths.MissionPraiseUrl, ResponseMissionPraise);

    /// <summary>Reports a share. With the flag its reward gets a window, else a short message.</summary>
    public static void RequestMissionShare(bool isGetReward) =>
        Report<ResponseModelOfShareResponse>(RequestPaths.MissionShareUrl, (reply, _) =>
        {
            if (reply is not { code: ServerRequests.Success })
                return;
            if (isGetReward && reply.data is { } reward)
            {
                MissionDataMgr.SaveShareResponse(reward);
                ShowShareCallback();
            }
            else
                TakeShareReward(reply.data?.memberInfo);
            EventTrigger.TriggerMessage((int)UIEventUsage.UIShareSuccessCallback);
        });

    /// <summary>Reports that a picture of earnings or wins was shared.</summary>
    public static void RequestMissionShareAdd() =>
        Report<ResponseEmpty>(RequestPaths.MissionShareAddUrl, static (reply, _) =>
        {
            if (reply is { code: ServerRequests.Success })
                EventTrigger.TriggerMessage((int)UIEventUsage.UIShareSuccessCallback);
        });

    /// <summary>Called at the end of every tutorial: after the last one of the games the server has a reward.</summary>
    public static void BeginnerGuide()
    {
        if (IsCompleteAllGuide())
            ServerRequests.Get<ResponseModelOfGuideResponseModel>(RequestPaths.MissionBeginnerGuide, ResponseBeginnerGuide);
    }

    private static void ShowShareCallback()
    {
        var memberInfo = MissionDataMgr.shareResponseData.memberInfo;
        APPFunctionJumpManager.S_Instance.EntryMultiplePrize(memberInfo?.items, null, false, AdvertHomeLocation.None, false);
        OauthDataMgr.UpdateAccount(memberInfo, false, true);
    }

    /// <summary>The server pays for any share, and most of them don't stop the player for a window.</summary>
    private static void TakeShareReward(AccountMemberInfo? member)
    {
        OauthDataMgr.UpdateAccount(member, false, true);
        if (member?.items is [var reward, ..])
            TellAnywhere(Say("@Share_Paid", Coins(reward.ItemNum)));
    }

    private static void ResponseMission(ResponseModelOfNewMissionListResponse? reply, HttpErrorResponse? error)
    {
        if (TellError(error))
            return;
        MissionDataMgr.SavaMission(reply?.data);
        EventTrigger.TriggerMessage((int)UIEventUsage.ResponseGetMission, reply?.data, MissionDataMgr.S_Instance.IsNeedSwitchMenu());
    }

    private static void ResponseMissionPraise(ResponseEmpty? reply, HttpErrorResponse? error)
    {
        if (TellError(error))
            return;
        if (reply is { code: ServerRequests.Success })
            RequestGetMissioinList(false);
        else
            Tell(reply?.error);
    }

    private static void ResponseBeginnerGuide(ResponseModelOfGuideResponseModel? reply, HttpErrorResponse? error)
    {
        if (reply is not { code: ServerRequests.Success, data: { } reward })
            return;
        var take = OauthDataMgr.UpdateAccountLater(reward.memberInfo);
        var coins = reward.memberInfo?.items.GetFirstItem()?.ItemNum ?? 0;
        UIPageManager.ShowPopWindow<UIGuideCompleteRewardPopwindow>(
            NameDefine.UIGuideCompleteRewardPopwindowName, PathDefine.UIGuideCompleteRewardPopwindowPath,
            isBelongCurPage: false, beforeVisibleAct: window => window.ShowCompleteGuideView(take, coins));
    }

    /// <summary>Shows an error, and says whether there was one.</summary>
    private static bool TellError(HttpErrorResponse? error)
    {
        Tell(error?.message);
        return error is not null;
    }

    /// <summary>Tells of a share, which the player does not wait for.</summary>
    private static void Report<T>(RequestPath path, Action<T?, HttpErrorResponse?> answer) where T : class =>
        ServerRequests.Get(path, answer, isShowMask: false, S_ShareTimeOut);
}

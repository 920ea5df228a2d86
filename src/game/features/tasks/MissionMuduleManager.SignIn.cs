namespace Qel.Brenlo;

/// <summary>Signing in and the wheels. Errors go to the callback and the message: the pages decide what to say.</summary>
public static partial class MissionMuduleManager
{
    private static (string, string) SignUrl => ("url", MissionNotifyDataMgr.S_Instance.mToSignCallbackUrl);

    /// <summary>Signs in for today.</summary>
    public static void RequestSign(Action<SignResponseInfo?, HttpErrorResponse?>? callback) =>
        Sign(RequestPaths.UserSignUrl, UIEventUsage.ResponseSign, callback, static signed =>
        {
            if (signed?.signInfo is { } signInfo)
                MissionDataMgr.UpdareSignInInfor(signInfo);
        }, SignUrl, ("combo", "0"));

    /// <summary>Takes the gift for so many days in a row.</summary>
    public static void RequestComboSign(int day, Action<SignResponseInfo?, HttpErrorResponse?>? callback) =>
        Sign(RequestPaths.UserSignUrl, UIEventUsage.ResponseComboSign, callback,
            static signed => MissionDataMgr.UpdareSignInInfor(signed?.signInfo),
            SignUrl, ("combo", "1"), ("day", $"{day}"));

    /// <summary>Draws today's prize of the sign-in wheel.</summary>
    public static void RequestSignTurnDraw(Action<SignResponseInfo?, HttpErrorResponse?>? callback) =>
        Sign(RequestPaths.UserSignTurnDrawUrl, UIEventUsage.ResponseSignInTurnDraw, callback,
            static _ => MissionDataMgr.LoginSignInfo?.todayTurnDraw = 1,
            SignUrl, ("combo", "0"));

    /// <summary>Makes up for missed days: with 1 a video has paid for it, with 0 coins do.</summary>
    public static void RequestReSign(int isWatch) =>
        Sign(RequestPaths.UserReSignUrl, UIEventUsage.ResponseMissionCheckIn, null, static signed =>
        {
            MissionDataMgr.UpdareSignInInfor(signed?.signInfo);
            OauthDataMgr.UpdateAccount(signed?.memberInfo, false, true);
        }, ("isWatch", $"{isWatch}"));

    /// <summary>Takes a prize of the sign-in wheel once more.</summary>
    public static void RequestSignReceiveDouble(int recordId, Action<AccountMemberInfo?, HttpErrorResponse?>? callback) =>
        Double(RequestPaths.MissionSignInReceiveDoubleUrl, UIEventUsage.ResponseSignReceiveDouble, callback,
            ("recordId", $"{recordId}"));

    /// <summary>Takes a prize of the home wheel once more.</summary>
    public static void RequestReceiveDouble(int recordId, Action<AccountMemberInfo?, HttpErrorResponse?>? callback) =>
        Double(RequestPaths.MissionReceive_DoubleUrl, UIEventUsage.ResponseOnlineReceiveDouble, callback,
            ("recordId", $"{recordId}"), ("isNew", "1"));

    /// <summary>Draws the prize of the surprise wheel.</summary>
    public static void RequestTurnDraw(Action<AccountMemberInfo?, HttpErrorResponse?>? callback) =>
        ServerRequests.Get<ResponseModelOfAccountMemberInfo>(RequestPaths.UserTurnDrawUrl, (reply, error) =>
        {
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseTurnDraw, reply?.data, error);
            callback?.Invoke(reply?.data, error);
        }, ("type", "1"));

    /// <summary>Draws a prize of the home wheel with a spin of this kind.</summary>
    public static void RequestTurnReceive(
        OpenTurnableType type, Action<ResponseModelOfNewMissionWithMemberResponse?, HttpErrorResponse?>? completCallback) =>
        Spin(RequestPaths.MissionTurnReceive, type, completCallback, ("type", $"{(int)type}"));

    /// <summary>The same with a spin that time in the app has earned.</summary>
    public static void RequestOnlineTimeReceive(
        Action<ResponseModelOfNewMissionWithMemberResponse?, HttpErrorResponse?>? completCallback) =>
        Spin(RequestPaths.MissionOnlineTimeReceive, OpenTurnableType.Online, completCallback);

    /// <summary>Asks to be reminded every day at this time of the player's own clock.</summary>
    public static void RequestSignNotice(int hour, int minute, Action<HttpErrorResponse?>? callback) =>
        Notice(RequestPaths.MissionSignNotice, UIEventUsage.ResponseSetSignNotice, callback,
            ("time", $"{DateTime_Ex.ToTimestamp_Second(DateTime_Ex.Now.Date + new TimeSpan(hour, minute, 0))}"));

    /// <summary>Ends the reminder.</summary>
    public static void RequestCancelSignNotice(Action<HttpErrorResponse?>? callback) =>
        Notice(RequestPaths.MissionCancelSignNotice, UIEventUsage.ResponseCacnelSetSignNotice, callback);

    private static void Sign(
        RequestPath path, UIEventUsage message, Action<SignResponseInfo?, HttpErrorResponse?>? callback,
        Action<SignResponseInfo?> store, params (string, string)[] fields) =>
        ServerRequests.Get<ResponseModelOfSignResponseModel>(path, (reply, error) =>
        {
            if (reply is not null)
            {
                MissionNotifyDataMgr.S_Instance.SetToSignCallbackUrl("");
                store(reply.data);
            }
            EventTrigger.TriggerMessage((int)message, reply?.data, error);
            callback?.Invoke(reply?.data, error);
        }, fields);

    private static void Double(
        RequestPath path, UIEventUsage message, Action<AccountMemberInfo?, HttpErrorResponse?>? callback,
        params (string, string)[] fields) =>
        ServerRequests.Get<ResponseModelOfAccountMemberInfo>(path, (reply, error) =>
        {
            callback?.Invoke(reply?.data, error);
            EventTrigger.TriggerMessage((int)message, reply?.data, error);
        }, fields);

    private static void Notice(
        RequestPath path, UIEventUsage message, Action<HttpErrorResponse?>? callback, params (string, string)[] fields) =>
        ServerRequests.Get<ResponseEmpty>(path, (_, error) =>
        {
            callback?.Invoke(error);
            EventTrigger.TriggerMessage((int)message, error);
        }, fields);

    private static void Spin(
        RequestPath path, OpenTurnableType type, Action<ResponseModelOfNewMissionWithMemberResponse?, HttpErrorResponse?>? callback,
        params (string, string)[] fields) =>
        ServerRequests.Get<ResponseModelOfNewMissionWithMemberResponse>(path, (reply, error) =>
        {
            // Only a spin that was drawn is used up.
            if (reply is not null)
            {
                MissionDataMgr.SavaMission(reply.data);
                UseSpin(CommonDataMgr.mCommonIndexModel, type);
            }
            callback?.Invoke(reply, error);
            EventTrigger.TriggerMessage((int)UIEventUsage.ResponseOnlineTimeReceive, error, reply);
        }, fields);

    private static void UseSpin(CommonIndexModel? index, OpenTurnableType type)
    {
        if (type == OpenTurnableType.Advert)
            index?.advertReceiveCount -= 1;
        else if (type == OpenTurnableType.Free)
            index?.freeReceiveCount -= 1;
        else
            index?.onlineReceiveCount -= 1;
    }
}

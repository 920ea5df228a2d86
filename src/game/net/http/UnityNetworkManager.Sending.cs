using System.Collections;
using Qel.Brenlo;

namespace Corvane;

// The road of a request: on its way, complete, handed out.
public sealed partial class UnityNetworkManager
{
    /// <summary>The status of a request whose answer didn't come in time.</summary>
    public const int Late = 408;

    private const int Outdated = 505;
    private const float MaskDelay = 2;

    private readonly Dictionary<WebRequest, WebRequestCallbackInfor> mAllRecordWebRequestHandlers = [];
    private readonly Queue<WebRequestCallbackInfor> mAllCompleteCallbackHandlers = [];

    /// <summary>
    /// Hands out what has arrived since the last frame, in that order. The answer to a player who has gone reaches nobody.
    /// </summary>
    protected override void OnFrame()
    {
        while (mAllCompleteCallbackHandlers.TryDequeue(out var answer))
        {
            if (answer.mIsShowMask)
                HideLoadingMask(answer.mUrl);
            if (answer.mPlayer is { } player && player != PlayerEnd.Count)
                continue;
            HandOut(answer);
            if (answer.mStatueCode != Outdated)
                continue;
            ApplicationManager.LogDebugError("返回需要强制更新版本");
            EventTrigger.TriggerMessage((int)UIEventUsage.NotifyNeedForceUpgrade);
        }
    }

    /// <param name="form">Names the kind of request in the log when its callback fails.</param>
    private static void Send(string form, WebRequest request, bool isShowMask, int timeOut, Action<WebRequestCallbackInfor>? callback)
    {
        // Nobody waits for what the app asks by itself.
        isShowMask &= Inquiry.Sending is not { IsQuiet: true };
        ResetTimeOut(request, timeOut);
        SetRequestHeader(request, DefaultHttpHead);
        if (isShowMask)
            ShowLoadingMask(request.Url, MaskDelay);
        S_Instance.RecordWebRequest(request, isShowMask, answer =>
        {
            try
            {
                callback?.Invoke(answer);
            }
            catch (Exception exception)
            {
                ApplicationManager.LogCaught(exception, $"{form} Exception url={Secrets.Hide(answer.mUrl)}  e={exception}");
            }
        });
        if (IsShowSendRequestDebug)
            Debug.Log($"[Request] [{request.Method}] [URL] {Secrets.Hide(request.Url)}");
        S_Instance.StartRoutine(S_Instance.Await(request));
    }

    private static void HandOut(WebRequestCallbackInfor answer)
    {
        if (answer.mInquiry is { } inquiry)
            inquiry.HandOut(() => answer.mCallbackHandler1(answer), answer.mStatueCode == Success ? null : ErrorOf(answer));
        else
            answer.mCallbackHandler1(answer);
    }

    private static void ResetTimeOut(WebRequest request, int timeOut) =>
        request.TimeoutSeconds = timeOut == 0 ? S_GloabelRequestTimeOut : timeOut;

    private static void SetRequestHeader(WebRequest request, Dictionary<string, string> headers)
    {
        if (headers.Count == 0)
            Debug.LogError("请求参数异常");
        foreach (var (name, value) in headers)
            request.Headers[name] = value;
    }

    private static void ShowLoadingMask(string url, float delay) => UILoadingMaskPage.ShowUILoadingMask(url, delay);

    private static void HideLoadingMask(string url) => UILoadingMaskPage.HideUILoadingMask(url, false);

    private void RecordWebRequest(WebRequest request, bool isShowMask, Action<WebRequestCallbackInfor> callback)
    {
        Inquiry.Sending?.Add();
        mAllRecordWebRequestHandlers.Add(request, new(request, isShowMask, callback) { mInquiry = Inquiry.Sending });
    }

    private IEnumerator Await(WebRequest request)
    {
        request.Send();
        while (!request.IsDone)
            yield return null;
        MarkWebRequestComplete(request);
    }

    private void MarkWebRequestComplete(WebRequest request)
    {
        if (!mAllRecordWebRequestHandlers.Remove(request, out var record))
            return;
        mAllCompleteCallbackHandlers.Enqueue(
            record.mIsTimeOut ? record with { mStatueCode = Late }
            : request.NetworkError ? record with { mRequesstResult1 = "" }
            : record with { mIsSuccess = !request.HttpError, mStatueCode = request.Status, mRequesstResult1 = request.Text });
    }

    /// <summary>A request and what came of it.</summary>
    private sealed record WebRequestCallbackInfor(WebRequest mUnityWebRequest, bool mIsShowMask,
        Action<WebRequestCallbackInfor> mCallbackHandler1)
    {
        public string mUrl => mUnityWebRequest.Url;

        /// <summary>Which player has asked; none while nobody is signed in.</summary>
        public int? mPlayer { get; } = OauthDataMgr.IsLogin ? PlayerEnd.Count : null;

        /// <summary>An answer that took as long as its time-out counts as late, even if it is there.</summary>
        public bool mIsTimeOut => mUnityWebRequest.Duration.TotalSeconds >= mUnityWebRequest.TimeoutSeconds;

        /// <summary>Who has asked, if he wants to know how it ends.</summary>
        public Inquiry? mInquiry { get; init; }

        public bool mIsSuccess { get; init; }

        /// <summary>The HTTP status; 408 when the answer came late, 0 when none came.</summary>
        public long mStatueCode { get; init; }

        /// <summary>The body; none when it came late.</summary>
        public string? mRequesstResult1 { get; init; }
    }
}

using System.Collections;
using Corvane.Localization;
using Corvane.UI;
using Engine;
using Qel.Protocol;

namespace Corvane;

public sealed partial class UnityNetworkManager
{
    private const int Success = 200;
    private const int Outdated = 505;
    private const float MaskDelay = 2;

    private readonly List<(WebAnswer Answer, Action<WebAnswer> Callback)> mAllCompleteCallbackHandlers = new(10);

    /// <summary>
    /// Asks for something. The callback gets the reply or an error; neither when the reply is empty or can't be read.
    /// A time-out of 0 is the usual one.
    /// </summary>
    public static void RequestGet<T>(string url, Action<T?, HttpErrorResponse?>? completeCallback, bool isShowMask, int timeOut = 0) where T : class =>
        RequestGet(url, completeCallback, WebRequestError, isShowMask, timeOut);

    /// <summary>The same; a failure is told to the error callback first.</summary>
    public static void RequestGet<T>(string url, Action<T?, HttpErrorResponse?>? completeCallback, Action<string, long>? errorCallback, bool isShowMask, int timeOut = 0) where T : class =>
        Start("RequestGet", new WebRequest("GET", url), isShowMask, timeOut, completeCallback is null ? null : answer =>
        {
            if (answer.Text is { Length: > 0 })
                LogAnswer("GET", answer);
            if (answer is { IsSuccess: true, Status: Success })
            {
                completeCallback(SerializeManager.DeserializeObject<T>(answer.Text), null);
                return;
            }
            var error = SystemErrroCheck(answer.Text, answer.Status);
            errorCallback?.Invoke(answer.Url, answer.Status);
            completeCallback(null, error);
        });

    /// <summary>Asks for a text, whatever it is.</summary>
    public static void RequestGet(string url, Action<bool, string>? actionResult, bool isShowMask, int timeOut = 0) =>
        Start("RequestGetEnumerator", new WebRequest("GET", url), isShowMask, timeOut, actionResult is null ? null : answer =>
        {
            LogAnswer("GET", answer);
            actionResult(answer.IsSuccess, answer.Text ?? "");
        });

    /// <summary>Sends a form. The callback gets the reply or an error, as with <see cref="RequestGet{T}(string, Action{T, HttpErrorResponse}, bool, int)"/>.</summary>
    public static void RequestPostDic<T>(string url, Dictionary<string, string> bodyData, Action<T?, HttpErrorResponse?>? actionResult, bool isShowMask, int timeOut = 0) where T : class =>
        RequestPostDic(url, bodyData, actionResult, bodys: null, isShowMask, timeOut);

    /// <summary>Sends a form with a picture.</summary>
    public static void RequestPostDic<T>(string url, Dictionary<string, string> bodyData, Action<T?, HttpErrorResponse?>? actionResult, byte[]? body, bool isShowMask, int timeOut = 0) where T : class =>
        RequestPostDic(url, bodyData, actionResult, body is null ? null : new List<byte[]> { body }, isShowMask, timeOut);

    /// <summary>Sends a form with pictures.</summary>
    public static void RequestPostDic<T>(string url, Dictionary<string, string> bodyData, Action<T?, HttpErrorResponse?>? actionResult, List<byte[]>? bodys, bool isShowMask, int timeOut = 0) where T : class =>
        Start("RequestRequestEnumeratorDic", new WebRequest("POST", url) { Body = Form(bodyData, bodys) }, isShowMask, timeOut, actionResult is null ? null : answer =>
        {
            if (answer is not { Status: Success, Text: { } text })
            {
                actionResult(null, SystemErrroCheck(answer.Text, answer.Status));
                return;
            }
            LogAnswer("POST", answer);
            actionResult(SerializeManager.DeserializeObject<T>(text), null);
        });

    /// <summary>
    /// Sends a form and hands on the status, the text of the reply, and on failure an error as JSON. The test says of a
    /// status whether it is a failure; without it all but 200 are.
    /// </summary>
    public static void RequestPostDic(string url, Dictionary<string, string> bodyData, Action<long, string?, string?>? actionResult, byte[]? body, Func<long, bool>? stateCodeProcess, bool isShowMask, int timeOut = 0) =>
        Start("RequestRequestEnumeratorDic", new WebRequest("POST", url) { Body = Form(bodyData, body is null ? null : [body]) }, isShowMask, timeOut, actionResult is null ? null : answer =>
        {
            var isFailure = stateCodeProcess?.Invoke(answer.Status) ?? answer.Status != Success;
            if (answer.Text is null || isFailure)
            {
                actionResult(answer.Status, answer.Text, SerializeManager.SerializeObject(SystemErrroCheck(answer.Text, answer.Status)));
                return;
            }
            LogAnswer("POST", answer);
            actionResult(answer.Status, answer.Text, null);
        });

    /// <summary>The error that the server has described, or one for the status.</summary>
    public static HttpErrorResponse SystemErrroCheck(string? data, long statusCode)
    {
        if (ApplicationManager.mIsDebugLog)
            Debug.Log($"[SystemErrorCheck]  {statusCode}  {Secrets.Hide(data)} ");
        return SerializeManager.DeserializeObject<HttpErrorResponse>(data)
            ?? new HttpErrorResponse { code = statusCode, message = LocalizationManager.GetLocalizationByKey("@SystemBusy") };
    }

    /// <summary>Logs a failure.</summary>
    public static void WebRequestError(string url, long statueCode)
    {
        if (ApplicationManager.mIsDebugLog)
            Debug.LogError("请求异常{0}  =>  {1}", statueCode, Secrets.Hide(url));
    }

    /// <summary>Hands out what has arrived since the last frame, in that order.</summary>
    protected override void OnFrame()
    {
        foreach (var (answer, callback) in mAllCompleteCallbackHandlers)
        {
            callback(answer);
            if (answer.Status != Outdated)
                continue;
            if (ApplicationManager.mIsDebugLog)
                Debug.LogError("返回需要强制更新版本");
            EventTrigger.TriggerMessage((int)UIEventUsage.NotifyNeedForceUpgrade);
        }
        mAllCompleteCallbackHandlers.Clear();
    }

    private static void Start(string form, WebRequest request, bool isShowMask, int timeOut, Action<WebAnswer>? callback)
    {
        request.TimeoutSeconds = timeOut == 0 ? S_GloabelRequestTimeOut : timeOut;
        if (DefaultHttpHead.Count == 0)
            Debug.LogError("请求参数异常");
        foreach (var (name, value) in DefaultHttpHead)
            request.Headers[name] = value;
        if (isShowMask)
            UILoadingMaskPage.ShowUILoadingMask(request.Url, MaskDelay);
        if (IsShowSendRequestDebug)
            Debug.Log($"[Request] [{request.Method}] [URL] {Secrets.Hide(request.Url)}");
        S_Instance.StartRoutine(S_Instance.Await(request, answer =>
        {
            if (isShowMask)
                UILoadingMaskPage.HideUILoadingMask(request.Url, false);
            try
            {
                callback?.Invoke(answer);
            }
            catch (Exception exception)
            {
                if (ApplicationManager.mIsDebugLog)
                    Debug.LogError($"{form} Exception url={Secrets.Hide(request.Url)}  e={exception}");
            }
        }));
    }

    private IEnumerator Await(WebRequest request, Action<WebAnswer> callback)
    {
        request.Send();
        while (!request.IsDone)
            yield return null;
        mAllCompleteCallbackHandlers.Add((WebAnswer.Of(request), callback));
    }

    private static HttpContent Form(Dictionary<string, string> fields, List<byte[]>? files)
    {
        if (files is not { Count: > 0 })
            return new FormUrlEncodedContent(fields);
        var form = new MultipartFormDataContent();
        foreach (var (name, value) in fields)
            form.Add(new StringContent(value), name);
        foreach (var file in files)
            form.Add(new ByteArrayContent(file) { Headers = { ContentType = new("image/jpg") } }, "files", "image");
        return form;
    }

    private static void LogAnswer(string method, WebAnswer answer)
    {
        if (IsShowReceiveRequestDebug)
            Debug.Log($"[Response] [{method}] [URL] {Secrets.Hide(answer.Url)} [Data] \n{Secrets.Hide(answer.Text)}");
    }
}

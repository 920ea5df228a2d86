using Corvane.Localization;

namespace Corvane;

// The forms of a request, and what their callers get.
public sealed partial class UnityNetworkManager
{
    private const int Success = 200;
    private const string PostAnswer = "[Response] [POST] [URL] {0} [Data] \n{1}";

    /// <summary>
    /// Asks for something. The callback gets the reply or an error; neither when the reply is empty or can't be read.
    /// A time-out of 0 is the usual one.
    /// </summary>
    public static void RequestGet<T>(string url, Action<T?, HttpErrorResponse?>? completeCallback, bool isShowMask,
        int timeOut = 0) where T : class =>
        RequestGet(url, completeCallback, WebRequestError, isShowMask, timeOut);

    /// <summary>The same; a failure is told to the error callback first.</summary>
    public static void RequestGet<T>(string url, Action<T?, HttpErrorResponse?>? completeCallback, Action<string, long>? errorCallback,
        bool isShowMask, int timeOut = 0) where T : class =>
        Send("RequestGet", new WebRequest("GET", url), isShowMask, timeOut, completeCallback is null ? null : answer =>
        {
            if (answer.mRequesstResult1 is { Length: > 0 })
                LogAnswer(" [Response]  [GET] [URL] {0} [Data] \n{1}", answer);
            if (answer is { mIsSuccess: true, mStatueCode: Success })
            {
                completeCallback(SerializeManager.DeserializeObject<T>(answer.mRequesstResult1), null);
                return;
            }
            var error = ErrorOf(answer);
            errorCallback?.Invoke(answer.mUrl, answer.mStatueCode);
            completeCallback(null, error);
        });

    /// <summary>Asks for a text, whatever it is.</summary>
    public static void RequestGet(string url, Action<bool, string>? actionResult, bool isShowMask, int timeOut = 0) =>
        Send("RequestGetEnumerator", new WebRequest("GET", url), isShowMask, timeOut, actionResult is null ? null : answer =>
        {
            if (answer.mRequesstResult1 is not null)
                LogAnswer("[Response] [GET] [URL] {0} [Data] \n{1}", answer);
            actionResult(answer.mIsSuccess, answer.mRequesstResult1 ?? "");
        });

    /// <summary>Sends a form. The callback gets the reply or an error, as that of <see cref="RequestGet"/> does.</summary>
    public static void RequestPostDic<T>(string url, Dictionary<string, string> bodyData, Action<T?, HttpErrorResponse?>? actionResult,
        bool isShowMask, int timeOut = 0) where T : class =>
        RequestPostDic(url, bodyData, actionResult, bodys: null, isShowMask, timeOut);

    /// <summary>Sends a form with a picture.</summary>
    public static void RequestPostDic<T>(string url, Dictionary<string, string> bodyData, Action<T?, HttpErrorResponse?>? actionResult,
        byte[]? body, bool isShowMask, int timeOut = 0) where T : class =>
        RequestPostDic(url, bodyData, actionResult, body is null ? null : new List<byte[]> { body }, isShowMask, timeOut);

    /// <summary>Sends a form with pictures.</summary>
    public static void RequestPostDic<T>(string url, Dictionary<string, string> bodyData, Action<T?, HttpErrorResponse?>? actionResult,
        List<byte[]>? bodys, bool isShowMask, int timeOut = 0) where T : class =>
        Post(url, bodyData, bodys, isShowMask, timeOut, actionResult is null ? null : answer =>
        {
            if (answer is not { mStatueCode: Success, mRequesstResult1: { } text })
            {
                actionResult(null, ErrorOf(answer));
                return;
            }
            LogAnswer(bodys is null ? "[Response] [POST] [URL] ={0}   [Data]={1}  " : PostAnswer, answer);
            actionResult(SerializeManager.DeserializeObject<T>(text), null);
        });

    /// <summary>
    /// Sends a form and hands on the status, the text of the reply, and on failure an error as JSON. The test says of a
    /// status whether it is a failure; without it all but 200 are.
    /// </summary>
    public static void RequestPostDic(string url, Dictionary<string, string> bodyData, Action<long, string?, string?>? actionResult,
        byte[]? body, Func<long, bool>? stateCodeProcess, bool isShowMask, int timeOut = 0) =>
        Post(url, bodyData, body is null ? null : [body], isShowMask, timeOut, actionResult is null ? null : answer =>
        {
            var status = answer.mStatueCode;
            var text = answer.mRequesstResult1;
            if (text is null || (stateCodeProcess?.Invoke(status) ?? status != Success))
            {
                actionResult(status, text, SerializeManager.SerializeObject(ErrorOf(answer)));
                return;
            }
            LogAnswer(PostAnswer, answer);
            actionResult(status, text, null);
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

    private static HttpErrorResponse ErrorOf(WebRequestCallbackInfor answer) =>
        SystemErrroCheck(answer.mRequesstResult1, answer.mStatueCode);

    private static void Post(string url, Dictionary<string, string> fields, List<byte[]>? files, bool isShowMask, int timeOut,
        Action<WebRequestCallbackInfor>? callback) =>
        Send("RequestRequestEnumeratorDic", new WebRequest("POST", url) { Body = Form(fields, files) }, isShowMask, timeOut, callback);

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

    private static void LogAnswer(string format, WebRequestCallbackInfor answer)
    {
        if (IsShowReceiveRequestDebug)
            Debug.Log(format, Secrets.Hide(answer.mUrl), Secrets.Hide(answer.mRequesstResult1));
    }
}

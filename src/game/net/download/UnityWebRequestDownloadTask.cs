/*
 * Wraps one WebRequest together with its callbacks and progress listeners. A task taken from the
 * pool is initialised, waits in a manager's queue, runs, and ends as Complete, Error or Cancel;
 * the manager then recycles it in a later step. A normal finish goes through OnCompleted, which
 * tells the callbacks, while every early end goes through End, which drops them untold. Recycling
 * clears all state, so the next download starts empty.
 */
namespace Corvane.NetWorkEx;

/// <summary>One download and all who wait for it. Tasks are used again.</summary>
public sealed class UnityWebRequestDownloadTask
{
    public static readonly NativeObjectPool<UnityWebRequestDownloadTask> mUnityWebRequestTaskPoolManager =
        new(25, null, OnBeforRecycleWebRequestTaskItem);

    private readonly List<Action<WebRequest, bool, string>> TaskCompleteCallBackLinkList = [];
    private SuperCoroutine? TaskSuperCoroutinenfor;

    /// <summary>With each change of the progress, from 0 to 1.</summary>
    public event OnTaskProcessChangeHandler? OnProgressChangedEvent;

    public TaskStateEum TaskState { get; private set; }

    public string TaskUrl { get; private set; } = "";

    public TaskPriorityEnum TaskPriorityEnum { get; private set; } = TaskPriorityEnum.Normal;

    public float Progress { get; private set; }

    /// <summary>
    /// Null again once the callbacks have run or the task was ended early, so receivers should use
    /// the request passed to them.
    /// </summary>
    public WebRequest? DownloadTaskCallbackData { get; private set; }

    /// <summary>
    /// Rests on the numbers of the enum: a new state that means an end must be 10 or more, any
    /// other must stay below.
    /// </summary>
    public bool IsOver => TaskState >= TaskStateEum.Error;

    /// <summary>Gives a task back for another download.</summary>
    public static void RecycleUnityWebRequestDownloadTask(UnityWebRequestDownloadTask task) =>
        mUnityWebRequestTaskPoolManager.RecycleItemToPool(task);

    public void InitialedDownloadTask(WebRequest taskData, TaskPriorityEnum priority, Action<WebRequest, bool, string>? completeCallback)
    {
        TaskUrl = taskData.Url;
        DownloadTaskCallbackData = taskData;
        TaskPriorityEnum = priority;
        AddCompleteCallback(completeCallback);
        // Set last, because this is the state by which the queue recognises a task that is ready
        // to start.
        TaskState = TaskStateEum.Initialed;
    }

    /// <summary>Whether the other one fetches the same to the same place.</summary>
    public bool IsSame(UnityWebRequestDownloadTask other) =>
        TaskUrl == other.TaskUrl && DownloadTaskCallbackData is { } mine && other.DownloadTaskCallbackData is { } theirs
        && mine.Method == theirs.Method && mine.SaveTo == theirs.SaveTo
        && mine.Headers.GetValueOrDefault("Range") == theirs.Headers.GetValueOrDefault("Range");

    public void AddCompleteCallback(Action<WebRequest, bool, string>? callback)
    {
        // Null is allowed; the download then runs with no callback waiting.
        if (callback is not null)
            TaskCompleteCallBackLinkList.Add(callback);
    }

    /// <summary>Takes over those who wait for the other one.</summary>
    public void AddCompleteCallback(UnityWebRequestDownloadTask task)
    {
        // Must happen before the other task is recycled, since that empties its list and its
        // event.
        TaskCompleteCallBackLinkList.AddRange(task.TaskCompleteCallBackLinkList);
        OnProgressChangedEvent += task.OnProgressChangedEvent;
    }

    /// <summary>One does not wait any more. When nobody is left the download ends.</summary>
    public void RemoveCompleteCallback(Action<WebRequest, bool, string> callback)
    {
        TaskCompleteCallBackLinkList.Remove(callback);
        // While the callbacks of a finished download run, IsOver is already true, so one that
        // removes itself there does not abort the request being read.
        if (TaskCompleteCallBackLinkList.Count == 0 && !IsOver)
            End(TaskStateEum.Complete);
    }

    public void StartDownloadTask()
    {
        if (TaskState != TaskStateEum.Initialed)
        {
            Debug.LogError("下载任务状态异常 不是初始化完成的状态 {0}  TaskUrl={1}", TaskState, TaskUrl);
            return;
        }
        // Set before sending, so that an end reported during the following calls is not
        // overwritten by Running.
        TaskState = TaskStateEum.Running;
        DownloadTaskCallbackData!.Send();
        TaskSuperCoroutinenfor = AsyncManager.StartAsyncOperation(DownloadTaskCallbackData, OnCompleteDownloadTask, OnProcessChange);
    }

    /// <summary>Ends a running download; nobody is told.</summary>
    public void CancelDownloadTask()
    {
        // A task still waiting in the queue is not cancelled here; the call is only logged and the
        // task stays.
        if (TaskState == TaskStateEum.Running)
            End(TaskStateEum.Cancel);
        else
            Debug.LogError("下载任务状态异常 不是 运行 状态 {0}  TaskUrl={1}", TaskState, TaskUrl);
    }

    private static void OnBeforRecycleWebRequestTaskItem(UnityWebRequestDownloadTask task) => task.ClearDownloadTask();

    private void ClearDownloadTask()
    {
        // Aborts a request still held, as when a waiting task was merged into an equal one.
        End(TaskStateEum.None);
        TaskUrl = "";
        Progress = 0;
        OnProgressChangedEvent = null;
    }

    private void End(TaskStateEum state)
    {
        // Watching stops before the abort, so that the abort is not taken for a completion.
        TaskSuperCoroutinenfor?.StopCoroutine();
        TaskSuperCoroutinenfor = null;
        DownloadTaskCallbackData?.Abort();
        DownloadTaskCallbackData = null;
        TaskCompleteCallBackLinkList.Clear();
        TaskState = state;
    }

    private void OnProcessChange(float progress)
    {
        Progress = progress;
        OnProgressChangedEvent?.Invoke(TaskUrl, progress);
    }

    private void OnCompleteDownloadTask(WebRequest request)
    {
        // Any 2xx status counts, so 206 for a partial answer succeeds, while 304 or 404 fails even
        // without a network error.
        OnCompleted(request, request is { NetworkError: false, Status: >= 200 and < 300 });
        // Letting go of the request keeps the later recycling from aborting one that the callbacks
        // have received.
        DownloadTaskCallbackData = null;
    }

    /// <summary>Tells all who wait, in the order in which they came. What they need of the request they take now.</summary>
    private void OnCompleted(WebRequest request, bool isSuccess)
    {
        TaskState = isSuccess ? TaskStateEum.Complete : TaskStateEum.Error;
        // Walks a copy, because a callback may add or remove others while the list is being gone
        // through.
        foreach (var callback in TaskCompleteCallBackLinkList.ToArray())
        {
            try
            {
                callback(request, isSuccess, TaskUrl);
            }
            catch (Exception exception)
            {
                // One failing callback must not keep the others from being told, so its exception
                // is logged and the loop goes on.
                Debug.LogError("Exception after the download of {0}: {1}", TaskUrl, exception);
            }
        }
        TaskCompleteCallBackLinkList.Clear();
    }
}

/*
 * Holds new requests in a cache list until UpdateTick, called by DownloadManager, moves them into
 * a linked list sorted by falling priority. One step removes ended tasks, places the new ones,
 * then starts waiting ones up to the limit. That order matters: the removal also recounts the
 * running tasks, and the start relies on that count. Subclasses build the request, and Add does
 * the rest. Lists and count exist once for each T, so the limit applies to each kind of download
 * separately.
 */
namespace Corvane.NetWorkEx;

/// <summary>
/// The queue of one kind of download: by priority, and first come first served among equals. What is wanted twice is fetched once.
/// </summary>
public abstract class BaseDownloadManager<T> : Single<T>, IUpdateTick where T : BaseDownloadManager<T>, new()
{
    protected const int TimeOut = 60;
    private const int MaxDownloadTaskCount = 40;

    private readonly LinkedList<UnityWebRequestDownloadTask> AllDownloadTaskLinkedList = [];
    private readonly List<UnityWebRequestDownloadTask> AllCacheDownLoadTasks = new(20);

    public int CurDownloadingTaskCount { get; private set; }

    public void UpdateTick(float currentTime)
    {
        RemoveAllCompleteTasks();
        DealCacheTask();
        StartWaitingTaskTask();
    }

    protected override void InitialSingleton() => DownloadManager.S_Instance.RegisterDownloadManager(this);

    /// <summary>Puts a request into the queue with the next step. None without an address.</summary>
    protected UnityWebRequestDownloadTask? Add(WebRequest request, Action<WebRequest, bool, string>? callback,
        TaskPriorityEnum priorityEnum, int timeOut)
    {
        if (string.IsNullOrEmpty(request.Url))
        {
            Debug.LogError("TryAddToDownloadTaskLink Fail,Parameter is null of taskUrl");
            return null;
        }
        request.TimeoutSeconds = timeOut;
        var task = UnityWebRequestDownloadTask.mUnityWebRequestTaskPoolManager.GetItemFromPool();
        task.InitialedDownloadTask(request, priorityEnum, callback);
        // The linked list is left alone here, so a callback may ask for another download while
        // that list is being walked.
        AllCacheDownLoadTasks.Add(task);
        return task;
    }

    private void RemoveAllCompleteTasks()
    {
        CurDownloadingTaskCount = 0;
        for (var node = AllDownloadTaskLinkedList.First; node is not null;)
        {
            // Removal clears the node's links, so the next node is read first; otherwise the walk
            // would stop at the first ended task.
            var next = node.Next;
            if (node.Value.IsOver)
            {
                AllDownloadTaskLinkedList.Remove(node);
                UnityWebRequestDownloadTask.RecycleUnityWebRequestDownloadTask(node.Value);
            }
            else if (node.Value.TaskState == TaskStateEum.Running)
                CurDownloadingTaskCount++;
            node = next;
        }
    }

    private void DealCacheTask()
    {
        foreach (var task in AllCacheDownLoadTasks)
            Place(task);
        AllCacheDownLoadTasks.Clear();
    }

    private void Place(UnityWebRequestDownloadTask task)
    {
        var node = AllDownloadTaskLinkedList.First;
        // Walks past higher and equal priorities, so a new task lands behind its equals: with 100,
        // 10, 10, 1 queued, another 10 goes before the 1. Only a task of equal priority that has
        // not ended can take over the new one's callbacks.
        for (; node is not null && node.Value.TaskPriorityEnum >= task.TaskPriorityEnum; node = node.Next)
            if (node.Value.TaskPriorityEnum == task.TaskPriorityEnum && !node.Value.IsOver && node.Value.IsSame(task))
            {
                node.Value.AddCompleteCallback(task);
                UnityWebRequestDownloadTask.RecycleUnityWebRequestDownloadTask(task);
                return;
            }
        if (node is null)
            AllDownloadTaskLinkedList.AddLast(task);
        else
            AllDownloadTaskLinkedList.AddBefore(node, task);
    }

    private void StartWaitingTaskTask()
    {
        foreach (var task in AllDownloadTaskLinkedList)
        {
            // The list is sorted, so free places go to the most wanted tasks first. Running ones
            // are not interrupted for them.
            if (CurDownloadingTaskCount >= MaxDownloadTaskCount)
                return;
            if (task.TaskState != TaskStateEum.Initialed)
                continue;
            task.StartDownloadTask();
            CurDownloadingTaskCount++;
        }
    }
}

namespace Corvane;

/// <summary>Who waits for which address, so that each is fetched once for all.</summary>
internal sealed class WaitingCallbacks<T> where T : Delegate
{
    private readonly Dictionary<string, List<T>> mAllRegisterCallbackInfors = [];

    /// <summary>Adds a callback, once. True for the first of an address: that one has to fetch it.</summary>
    public bool Register(string url, T? callback)
    {
        if (callback is null)
            return false;
        if (!mAllRegisterCallbackInfors.TryGetValue(url, out var callbacks))
        {
            mAllRegisterCallbackInfors[url] = [callback];
            return true;
        }
        if (!callbacks.Contains(callback))
            callbacks.Add(callback);
        return false;
    }

    public bool IsWaitedFor(string url) => mAllRegisterCallbackInfors.ContainsKey(url);

    /// <summary>Answers all who wait, the last one first. What they ask for meanwhile is a new request.</summary>
    public void Answer(string url, Action<T> call)
    {
        if (!mAllRegisterCallbackInfors.Remove(url, out var callbacks))
            return;
        for (var index = callbacks.Count - 1; index >= 0; index--)
        {
            try
            {
                call(callbacks[index]);
            }
            catch (Exception exception)
            {
                Debug.LogError("Exception after the download of {0}: {1}", url, exception);
            }
        }
    }
}

namespace Corvane.UI;

/// <summary>What pages want to happen when the player comes back to them, by the path of their template.</summary>
public static class UIBackPageHelper
{
    private static readonly Dictionary<string, BackPageProcessInfor> mAllRegistBackPageProcess = [];

    /// <summary>Keeps a callback with a copy of the parameters, in place of an earlier one.</summary>
    public static void RegisterBackPageProcess(string pageIdentity, IEnumerable<KeyValuePair<string, object?>> parameters,
        Action<UIBaseChangePage, Dictionary<string, object?>>? process)
    {
        if (!string.IsNullOrEmpty(pageIdentity))
            mAllRegistBackPageProcess[pageIdentity] = new(pageIdentity, new(parameters), process);
        else
            ApplicationManager.LogDebugError("参数异常，无法注册页面回调");
    }

    public static void RegisterBackPageProcess(string pageIdentity, string keyParameter, object? valueParameter,
        Action<UIBaseChangePage, Dictionary<string, object?>>? process) =>
        RegisterBackPageProcess(pageIdentity, [new(keyParameter, valueParameter)], process);

    public static void UnRegisterBackPageProcess(string pageIdentity) => mAllRegistBackPageProcess.Remove(pageIdentity);

    /// <summary>The player came back to this page.</summary>
    public static void TriggerBackPageProcess(string pageIdentity, UIBaseChangePage changePage)
    {
        if (mAllRegistBackPageProcess.TryGetValue(pageIdentity, out var record))
            record.mProcess?.Invoke(changePage, record.mProcessParameters);
    }

    private sealed record BackPageProcessInfor(string mPageIdentity, Dictionary<string, object?> mProcessParameters,
        Action<UIBaseChangePage, Dictionary<string, object?>>? mProcess);
}

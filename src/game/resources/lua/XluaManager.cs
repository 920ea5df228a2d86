using System.Text;

namespace Corvane;

/// <summary>Owns the app's one Lua interpreter, and runs the downloaded script that mends the app.</summary>
public sealed class XluaManager : Single<XluaManager>, IUpdateCountTick
{
    private LuaEnv? _LuaEngine;
    private int curUpdateCount;

    /// <summary>The name of the script's file, which lies beside the bundles.</summary>
    public static string PrebugFixFileName => MD5Helper.GetStingMD5("preBugFix_lua.txt");

    /// <summary>Made when the first script runs.</summary>
    public LuaEnv LuaEngine => _LuaEngine ??= new(CustomerLuaLoader);

    public uint TickPerUpdateCount { get; set; } = 10;

    private static string ScriptFile => Path.Combine(ConstDefine.S_LocalAssetBundleTopDirectoryPath, PrebugFixFileName);

    public void UpdateTick(float currentTime)
    {
        if (CheckIfNeedUpdateTick())
            _LuaEngine?.Tick();
    }

    /// <summary>Counts a frame: the first and the last of each count tick.</summary>
    public bool CheckIfNeedUpdateTick()
    {
        if (curUpdateCount++ == 0)
            return true;
        if (curUpdateCount < TickPerUpdateCount)
            return false;
        curUpdateCount = 0;
        return true;
    }

    /// <summary>
    /// Runs the script if there is one under the seal. What it has done before a failure stays done; what an earlier one has replaced
    /// in the app is itself again.
    /// </summary>
    public void DoLoadLocalBugFix()
    {
        LuaPatch.Clear();
        LuaMessages.Clear();
        if (!Directory.Exists(ConstDefine.S_LocalAssetBundleTopDirectoryPath))
            return;
        var script = QuickDataProcessor.EncryptionToString(ScriptFile);
        if (script.Length == 0 || !PackageTrial.TryUse())
            return;
        try
        {
            LuaEngine.DoString(script, "chunk");
        }
        catch (Exception error)
        {
            Debug.LogError($"A script has failed: {error.Message}");
        }
    }

    /// <summary>Deletes that script, which was made for a newer app.</summary>
    public void DeleteLocalXluaFile()
    {
        if (File.Exists(ScriptFile))
            File.Delete(ScriptFile);
    }

    public override void DisposeInstance()
    {
        LuaPatch.Clear();
        LuaMessages.Clear();
        PackageTrial.Forget();
        _LuaEngine?.Dispose();
        base.DisposeInstance();
    }

    /// <summary>The text of a module; one that can't be loaded is empty.</summary>
    private static byte[] CustomerLuaLoader(string path) =>
        Encoding.UTF8.GetBytes(ResourcesManagerUtility.LoadAssetSync<TextAsset>(path, null, null)?.mLoadAssetInstance?.Text ?? "");
}

using Corvane;
using Engine;
using Engine.Tests;
using Qel.Brenlo;

namespace Game.Tests;

/// <summary>A world with the app's stored values in a folder of its own, and a phone that gives the answers set here.</summary>
public abstract class AppWorld : World, IDeviceLayer
{
    private readonly string mFolder = Directory.CreateTempSubdirectory("brenlo").FullName;

    protected AppWorld()
    {
        UnityActivity.current = this;
        // What other tests left; changed twice it is the same everywhere.
        LanguageController.UpdateCurrentLanguage(LanguageType.en_US);
        LanguageController.UpdateCurrentLanguage(LanguageType.zh_CN);
        Restart();
    }

    /// <summary>What the phone answers, by method.</summary>
    protected Dictionary<string, object?> Answers { get; } = [];

    /// <summary>The calls that reached the phone.</summary>
    protected List<string> Calls { get; } = [];

    public object? Call(string method, params object?[] arguments)
    {
        Calls.Add($"{method}({string.Join(", ", arguments)})");
        return Answers.GetValueOrDefault(method);
    }

    public object? CallClass(string className, string method, params object?[] arguments) => Call(method, arguments);

    /// <summary>Lets the app find what it has stored, as after a new start.</summary>
    protected void Restart()
    {
        LeaveFolder();
        Host.DataFolder = Host.CacheFolder = mFolder;
    }

    public override void Dispose()
    {
        LeaveFolder();
        Directory.Delete(mFolder, true);
        UnityActivity.current = null;
        ApplicationManager.mIsDebugLog = true;
        base.Dispose();
    }

    private static void LeaveFolder()
    {
        PlayerPrefsManager.S_Instance.DisposeInstance();
        Host.DataFolder = "";
        Preferences.DeleteAll();
    }
}

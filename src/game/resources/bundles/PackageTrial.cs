using Qel.Brenlo;

namespace Corvane;

/// <summary>
/// Keeps a broken package from locking players out. A start that uses what was downloaded and does not reach the home page is held against
/// it: the next start does without, and after the second one all do, until another package comes.
/// </summary>
internal static class PackageTrial
{
    private const int S_Most = 2;

    /// <summary>What this start has decided, and about which package.</summary>
    private static (string Package, bool MayUse) s_Decision = ("", false);
    private static bool s_IsOpen;

    /// <summary>Whether this start may use what lies in the local store: its assets and its script.</summary>
    public static bool MayUse()
    {
        var name = MD5Helper.GetStingMD5(PackageSeal.DigestsOfStore());
        if (s_Decision.Package != name)
            s_Decision = (name, Decide(name));
        return s_Decision.MayUse;
    }

    /// <summary>The start has reached the home page.</summary>
    public static void Pass()
    {
        if (s_IsOpen)
            Write(s_Decision.Package, 0, isRunning: false);
        s_IsOpen = false;
    }

    /// <summary>Forgets what this start has decided, as a new one does.</summary>
    public static void Forget()
    {
        s_Decision = ("", false);
        s_IsOpen = false;
    }

    private static bool Decide(string name)
    {
        var (failures, isRunning) = Read(name);
        var mayUse = !isRunning && failures < S_Most;
        Write(name, isRunning ? failures + 1 : failures, mayUse);
        s_IsOpen = mayUse;
        if (!mayUse)
            Debug.LogError("The downloaded package is left out: the last start with it did not reach the home page.");
        return mayUse;
    }

    private static (int Failures, bool IsRunning) Read(string name)
    {
        var words = PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.PackageTrial, "").Split(' ');
        if (words is not [var package, var failures, var state] || package != name)
            return (0, false);
        return (int.Parse(failures, null), state == "running");
    }

    /// <summary>At once, since a broken package may end the app.</summary>
    private static void Write(string name, int failures, bool isRunning)
    {
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.PackageTrial, $"{name} {failures} {(isRunning ? "running" : "ended")}");
        PlayerPrefsManager.Save();
    }
}

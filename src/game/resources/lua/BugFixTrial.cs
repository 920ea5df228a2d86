using Qel.Brenlo;

namespace Corvane;

/// <summary>
/// Keeps a broken fix from locking players out. A start that runs the downloaded script and does not reach the home page is held against
/// it:
/// the next start does without, and after the second one all do, until another script comes.
/// </summary>
internal static class BugFixTrial
{
    private const int S_Most = 2;

    /// <summary>What this start has decided, and about which script.</summary>
    private static (string Script, bool MayRun) s_Decision = ("", false);
    private static bool s_IsOpen;

    /// <summary>Whether this start may run the script.</summary>
    public static bool MayRun(string script)
    {
        var name = MD5Helper.GetStingMD5(script);
        if (s_Decision.Script != name)
            s_Decision = (name, Decide(name));
        return s_Decision.MayRun;
    }

    /// <summary>The start has reached the home page.</summary>
    public static void Pass()
    {
        if (s_IsOpen)
            Write(s_Decision.Script, 0, isRunning: false);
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
        var mayRun = !isRunning && failures < S_Most;
        Write(name, isRunning ? failures + 1 : failures, mayRun);
        s_IsOpen = mayRun;
        if (!mayRun)
            Debug.LogError("The downloaded script is left out: the last start with it did not reach the home page.");
        return mayRun;
    }

    private static (int Failures, bool IsRunning) Read(string name)
    {
        var words = PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.BugFixTrial, "").Split(' ');
        if (words is not [var script, var failures, var state] || script != name)
            return (0, false);
        return (int.Parse(failures, null), state == "running");
    }

    /// <summary>At once, since a broken script may end the app.</summary>
    private static void Write(string name, int failures, bool isRunning)
    {
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.BugFixTrial, $"{name} {failures} {(isRunning ? "running" : "ended")}");
        PlayerPrefsManager.Save();
    }
}

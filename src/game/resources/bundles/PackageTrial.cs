using Qel.Brenlo;

namespace Corvane;

/// <summary>
/// Keeps a broken package from locking players out. After a start that used it and led nowhere it is left out for one start, then for
/// three, then for seven. In between it gets another chance, but only once the server has offered no newer one. A start is good when the
/// home page comes, or the choice of logins where nobody is signed in, and a page opens from there if the player wants one.
/// </summary>
internal static class PackageTrial
{
    private const int S_MostFailures = 5;

    /// <summary>What this start has decided, and about which package.</summary>
    private static (string Package, Verdict Verdict) s_Decision = ("", Verdict.LeftOut);

    /// <summary>How often the package had failed when it got another chance.</summary>
    private static int s_Failures;

    /// <summary>Whether a page has opened from the home page.</summary>
    private static bool s_IsProven;

    private enum Verdict
    {
        LeftOut,
        Waits,
        Used,
    }

    /// <summary>Decides whether this start uses what lies in the local store, its assets and its script, and notes it.</summary>
    public static bool TryUse()
    {
        var name = MD5Helper.GetStingMD5(PackageSeal.DigestsOfStore());
        if (s_Decision.Package != name)
            s_Decision = (name, Decide(name));
        return s_Decision.Verdict == Verdict.Used;
    }

    /// <summary>The server has no newer package, so one that failed before gets its chance. True if the store has such a one.</summary>
    public static bool Admit()
    {
        if (s_Decision.Verdict != Verdict.Waits)
            return false;
        s_Decision.Verdict = Verdict.Used;
        s_Failures = Read(s_Decision.Package).Failures;
        Write(s_Decision.Package, s_Failures, skips: 0, isRunning: true);
        return true;
    }

    /// <summary>The start has reached the home page, or the choice of logins.</summary>
    public static void Pass()
    {
        if (s_Decision.Verdict == Verdict.Used)
            Write(s_Decision.Package, failures: 0, skips: 0, isRunning: false);
    }

    /// <summary>A page has opened from the home page, so that the package doesn't keep the player there.</summary>
    public static void Prove()
    {
        if (s_IsProven)
            return;
        s_IsProven = true;
        Pass();
    }

    /// <summary>The script has opened nothing in place of a page. As long as no other one opens either, the start is a failure.</summary>
    public static void Doubt()
    {
        if (s_Decision.Verdict == Verdict.Used && !s_IsProven)
            Write(s_Decision.Package, s_Failures, skips: 0, isRunning: true);
    }

    /// <summary>Forgets what this start has decided, as a new one does.</summary>
    public static void Forget()
    {
        s_Decision = ("", Verdict.LeftOut);
        s_Failures = 0;
        s_IsProven = false;
    }

    private static Verdict Decide(string name)
    {
        var (failures, skips, isRunning) = Read(name);
        if (isRunning)
        {
            failures = Math.Min(failures + 1, S_MostFailures);
            skips = (1 << failures) - 1;
        }
        if (skips > 0)
        {
            Write(name, failures, skips - 1, isRunning: false);
            Debug.LogError("The downloaded package is left out: a start with it did not reach the home page, or no other one.");
            return Verdict.LeftOut;
        }
        if (failures > 0)
            return Verdict.Waits;
        Write(name, failures, skips, isRunning: true);
        return Verdict.Used;
    }

    /// <summary>How often it has failed, for how many starts it is still left out, and whether the last one is not over yet.</summary>
    private static (int Failures, int Skips, bool IsRunning) Read(string name)
    {
        var words = PlayerPrefsManager.GetString(PlayerPrefsKeyDefine.PackageTrial, "").Split(' ');
        if (words is not [var package, var failures, var skips, var state] || package != name)
            return (0, 0, false);
        return (int.Parse(failures, null), int.Parse(skips, null), state == "running");
    }

    /// <summary>At once, since a broken package may end the app.</summary>
    private static void Write(string name, int failures, int skips, bool isRunning)
    {
        PlayerPrefsManager.SetString(PlayerPrefsKeyDefine.PackageTrial, $"{name} {failures} {skips} {(isRunning ? "running" : "ended")}");
        PlayerPrefsManager.Save();
    }
}

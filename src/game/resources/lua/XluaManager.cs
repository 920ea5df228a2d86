namespace Corvane;

/// <summary>Runs the app's scripts.</summary>
public sealed class XluaManager : Single<XluaManager>, IUpdateTick
{
    public void UpdateTick(float currentTime) { }

    /// <summary>Runs the downloaded script that mends the app, if there is one.</summary>
    public void DoLoadLocalBugFix() { }

    /// <summary>Deletes that script, which was made for a newer app.</summary>
    public void DeleteLocalXluaFile() { }

    /// <summary>Runs a text as a script under a name for its errors.</summary>
    public void DoString(string chunk, string chunkName) { }
}

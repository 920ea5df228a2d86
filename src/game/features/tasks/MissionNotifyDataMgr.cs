namespace Qel.Brenlo;

/// <summary>What a partner's app handed over when it sent the player here to sign in.</summary>
public sealed class MissionNotifyDataMgr : Single<MissionNotifyDataMgr>
{
    public MissionNotifyDataMgr() => PlayerEnd.Resets(this);

    /// <summary>Goes to the server with the next sign-in.</summary>
    public string mToSignCallbackUrl { get; private set; } = "";

    /// <summary>The way back to that app.</summary>
    public string mReturnCallbackUrl { get; private set; } = "";

    /// <summary>Reads both from the partner's JSON; anything else clears them.</summary>
    public void SetToSignCallbackUrl(string? url)
    {
        var call = SerializeManager.DeserializeObject<DoubleSignCalllnfor>(url);
        mToSignCallbackUrl = call?.signUrl ?? "";
        mReturnCallbackUrl = call?.returnUrl ?? "";
    }
}

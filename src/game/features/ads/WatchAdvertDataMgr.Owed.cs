namespace Qel.Brenlo;

/// <summary>
/// A video that was watched to its end is owed its reward: until the request for it is answered, the same reward costs no second one,
/// also after a new start.
/// </summary>
public sealed partial class WatchAdvertDataMgr
{
    /// <summary>So long the server knows whether it has paid a video.</summary>
    private const int S_OwedDays = 7;

    /// <summary>The last request for a reward.</summary>
    private Inquiry? mClaim;

    /// <summary>Sends the request that the last video pays for.</summary>
    /// <param name="isRepeated">It was sent long before. What the server answers to that tells the balances of then.</param>
    public void Claim(Action request, bool isRepeated = false)
    {
        var owed = OwedKey(mCurrentType);
        mClaim = new Inquiry((claim, error) =>
        {
            // The request may have been sent once more meanwhile.
            if (claim == mClaim)
                Tell(error.message);
        }, _ =>
        {
            PlayerPrefsManager.DeleteKey(owed);
            if (isRepeated)
                AccountModuleManager.RequestUserCenter(isShowMask: false);
        });
        mClaim.Send(request);
        // The game may end before the answer comes.
        if (mClaim.IsUnderWay)
            PlayerPrefsManager.SetLong(owed, AdRewardManager.S_Instance.WatchId);
    }

    /// <summary>Notes that the last video has not been paid. Whoever asks a room for the reward says so himself.</summary>
    public void Owe(WatchType purpose) => PlayerPrefsManager.SetLong(OwedKey(purpose), AdRewardManager.S_Instance.WatchId);

    /// <summary>Finds a video that was watched for this and has not been paid, by the name under which the server knows it.</summary>
    public bool TakeOwed(WatchType purpose, out long video)
    {
        video = PlayerPrefsManager.GetLong(OwedKey(purpose), 0);
        PlayerPrefsManager.DeleteKey(OwedKey(purpose));
        return video > DateTime_Ex.ToTimestamp_Millisecond(DateTime_Ex.UtcNow.AddDays(-S_OwedDays));
    }

    private static string OwedKey(WatchType purpose) => string.Format(PlayerPrefsKeyDefine.OwedVideo, OauthDataMgr.Uid, purpose);
}

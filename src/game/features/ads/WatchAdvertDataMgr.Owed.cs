namespace Qel.Brenlo;

/// <summary>
/// A video that was watched to its end is owed its reward: as long as the request for it fails, the same reward costs no second one.
/// </summary>
public sealed partial class WatchAdvertDataMgr
{
    /// <summary>What each of them was watched for, with the name by which the server knows it.</summary>
    private readonly Dictionary<WatchType, long> mOwed = [];

    /// <summary>The last request for a reward.</summary>
    private Inquiry? mClaim;

    /// <summary>Sends the request that the last video pays for.</summary>
    public void Claim(Action request)
    {
        var purpose = mCurrentType;
        var video = AdRewardManager.S_Instance.WatchId;
        mClaim = new Inquiry((claim, error) =>
        {
            // The request may have been sent once more meanwhile.
            if (claim != mClaim)
                return;
            mOwed[purpose] = video;
            Tell(error.message);
        }, static _ => { });
        mClaim.Send(request);
    }

    /// <summary>Notes that the last video has not been paid. Whoever asks a room for the reward says so himself.</summary>
    public void Owe(WatchType purpose) => mOwed[purpose] = AdRewardManager.S_Instance.WatchId;

    /// <summary>Finds a video that was watched for this and has not been paid.</summary>
    public bool TakeOwed(WatchType purpose, out long video) => mOwed.Remove(purpose, out video);
}

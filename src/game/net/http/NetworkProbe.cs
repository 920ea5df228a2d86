namespace Qel.Brenlo;

/// <summary>Looks every few seconds whether the servers can be reached again, for whoever steps it once a frame.</summary>
internal sealed class NetworkProbe
{
    private const int S_TimeOut = 5;

    private readonly float mInterval;
    private float mNextLook;
    private WebRequest? mLook;

    public NetworkProbe(float interval)
    {
        mInterval = interval;
        mNextLook = Clock.RealTime + interval;
    }

    /// <summary>Whether a request failed for want of a network, and not because a server refused it.</summary>
    public static bool IsMissing(HttpErrorResponse error) => error.code is 0 or UnityNetworkManager.Late;

    /// <summary>Looks again if it is time; true once a server has answered. Any answer will do, even that there is no such page.</summary>
    public bool Look()
    {
        if (mLook is { IsDone: true } look)
        {
            if (!look.NetworkError)
                return true;
            mLook = null;
            mNextLook = Clock.RealTime + mInterval;
        }
        if (mLook is null && Clock.RealTime >= mNextLook)
        {
            mLook = new WebRequest("HEAD", HttpProtocolUrls.PreServeTraderHostUrl) { TimeoutSeconds = S_TimeOut };
            mLook.Send();
        }
        return false;
    }
}

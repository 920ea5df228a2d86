using Corvane;

namespace Qel.Brenlo;

/// <summary>Where another app wants the player to sign in.</summary>
public sealed class MissionNotifyDataMgr : Single<MissionNotifyDataMgr>
{
    public void SetToSignCallbackUrl(string url) { }
}

using System.Collections;
using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>The adverts that the server sends.</summary>
public sealed class AdvertDataMgr : Single<AdvertDataMgr>
{
    /// <summary>The start-up advert whose turn it is, if it can be shown now.</summary>
    public AdvertResponseModel? GetNextStartupAdvertConfigure(out int nextIndex)
    {
        nextIndex = -1;
        return null;
    }

    /// <summary>Steps that report shown adverts every minute.</summary>
    public IEnumerator LoopUploadAdverNew()
    {
        yield break;
    }
}

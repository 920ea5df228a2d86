using System.Collections;
using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>The adverts that the server sends.</summary>
public sealed class AdvertDataMgr : Single<AdvertDataMgr>
{
    /// <summary>The networks whose videos the app may play, the best first.</summary>
    public static List<AdvertResponseModel> mHomeTriggerAdModeles { get; } = [];

    /// <summary>The start-up advert whose turn it is, if it can be shown now.</summary>
    public AdvertResponseModel? GetNextStartupAdvertConfigure(out int nextIndex)
    {
        nextIndex = -1;
        return null;
    }

    /// <summary>Takes the next advert of a place.</summary>
    public AdvertResponseModel? GetNextAdvertConfigureModel(AdvertLocation location) => null;

    /// <summary>Has a picture advert pop up on the home page.</summary>
    public void AddAdvertPopWindowByConfigure(AdvertResponseModel? advert) { }

    /// <summary>Reports what a player did with an advert, or with a button that might have led to one.</summary>
    public void UploadAdverNewInfo(int pageCode, int areaCode, int positionCode, int advertId, AdvertTrackActionType actionType, AdvertTrackAdvertType advertType) { }

    /// <summary>Steps that report shown adverts every minute.</summary>
    public IEnumerator LoopUploadAdverNew()
    {
        yield break;
    }
}

namespace Qel.Protocol;

/// <summary>What happened to an advert; the app sends a list of these.</summary>
public class TrackNewRequestItem
{
    public int pageCode { get; set; }
    public int areaCode { get; set; }
    public int positionCode { get; set; }
    public int advertId { get; set; }
    public long triggerTime { get; set; } // seconds
    public AdvertTrackActionType actionType { get; set; }
    public AdvertTrackAdvertType advertType { get; set; }
}

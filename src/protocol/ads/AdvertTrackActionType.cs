namespace Qel.Protocol;

/// <summary>What a tracking record tells.</summary>
public enum AdvertTrackActionType
{
    ClickButton = 1,
    TriggerAdvert = 2,
    ClickAdvert = 3,
}

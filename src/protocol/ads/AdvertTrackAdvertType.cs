namespace Qel.Protocol;

/// <summary>Whose advert a tracking record is about.</summary>
public enum AdvertTrackAdvertType
{
    None = 0,
    Customize = 1, // our own
    Third = 2, // a network's
}

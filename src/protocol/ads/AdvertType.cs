namespace Qel.Protocol;

/// <summary>The kinds of adverts; from Google on, the networks whose videos the app plays.</summary>
public enum AdvertType
{
    None = 0,
    Picture = 1,
    CustomerVideo = 3, // from our own server
    Google = 4,
    FaceBook = 5,
    Unity = 6,
    Vungle = 7,
    AdColony = 8,
    InMobi = 9,
    TapJoy = 10,
    Mopub = 11,
    Appodeal = 12,
    Pangle = 13,
}

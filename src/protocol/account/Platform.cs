namespace Qel.Protocol;

/// <summary>The platforms that a record is for.</summary>
public enum Platform
{
    ALL = 0,
    IOS = 1,
    ANDROID = 2,
    H5 = 3,
    WEB = 4,
}

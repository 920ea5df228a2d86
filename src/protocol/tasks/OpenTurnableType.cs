namespace Qel.Protocol;

/// <summary>How a spin of the home wheel was earned.</summary>
public enum OpenTurnableType
{
    Online = 1,
    Free = 2,
    Advert = 3,
}

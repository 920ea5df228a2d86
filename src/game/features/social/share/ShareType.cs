namespace Qel.Brenlo;

/// <summary>What a share is for.</summary>
public enum ShareType
{
    CommonShare = 1,
    DoublePrizeShare = 2,
}

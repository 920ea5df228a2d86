namespace Qel.Brenlo;

/// <summary>What a rewarded video is watched for.</summary>
public enum WatchType
{
    None = 0,
}

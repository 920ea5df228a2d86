namespace Qel.Protocol;

/// <summary>What a chest is opened with: a video once its time has come, coins or keys.</summary>
public enum BoxOpenType
{
    BoxTime = 1,
    BoxCoin = 2,
    BoxKey = 3,
}

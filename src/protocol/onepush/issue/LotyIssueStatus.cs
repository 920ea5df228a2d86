namespace Qel.Protocol;

/// <summary>The state of an issue.</summary>
public enum LotyIssueStatus
{
    Normal = 1, // on sale
    Close = 2, // sold out, waits for its draw
    Reward = 3, // drawn
    Cancel = 4,
    WaitUse = 6, // not on sale yet
}

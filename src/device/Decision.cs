namespace Device;

/// <summary>What somebody with a phone in the hand decides, or what happens to him.</summary>
public enum Decision
{
    Yes,
    No,

    /// <summary>The phone can't do it.</summary>
    Fail,
}

namespace Qel.Brenlo;

/// <summary>What a ball does when it is tapped: nothing, tell its owner, or turn on or off and then tell.</summary>
public enum PickInputNumberType
{
    OnlyText = 0,
    SimpleButton = 1,
    SwitchButton = 2,
}

namespace Qel.Protocol;

/// <summary>Only an option in its default state can be chosen.</summary>
public enum MarcketSelectionState
{
    SelectionState_Default = 0,
    SelectionState_Suspended = 2,
    SelectionState_Stopped = 7,
}

namespace Qel.Brenlo;

/// <summary>The two lists of the inbox.</summary>
public enum InBoxViewMenuEnum
{
    None = 0,
    Message = 1,
    Notice = 2,
}

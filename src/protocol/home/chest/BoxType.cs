namespace Qel.Protocol;

/// <summary>The two chests of the home page.</summary>
public enum BoxType
{
    General = 1,
    Special = 2,
}

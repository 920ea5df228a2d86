namespace Qel.Protocol;

/// <summary>The classes of things on offer.</summary>
public enum BusiItemType
{
    Virtual = 1,
    Material = 2,
    Prop = 3,
}

namespace Corvane;

public static class EnumUtility
{
    /// <summary>All values of an enumeration in their order, the negative ones last.</summary>
    public static List<T> GetEnumValue<T>() where T : struct, Enum => [.. Enum.GetValues<T>()];
}

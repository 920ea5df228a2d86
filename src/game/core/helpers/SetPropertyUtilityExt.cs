/*
 * Compares before writing through the ref, so on false the caller's field is untouched.
 */
namespace Corvane;

/// <summary>Sets a value and says whether it changed.</summary>
public static class SetPropertyUtilityExt
{
    public static bool SetClass<T>(ref T? currentValue, T? newValue) where T : class
    {
        // Two nulls count as equal; a type overriding Equals, such as string, keeps its old
        // instance when the contents match.
        if (Equals(currentValue, newValue))
            return false;
        currentValue = newValue;
        return true;
    }

    public static bool SetColor(ref Color currentValue, Color newValue)
    {
        if (currentValue == newValue)
            return false;
        currentValue = newValue;
        return true;
    }
}

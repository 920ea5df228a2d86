using System.Globalization;
using Engine;

/// <summary>The app's log.</summary>
public static class Debug
{
    public static void LogError(string message, params object?[] arguments) =>
        Log.Error(arguments.Length == 0 ? message : string.Format(CultureInfo.InvariantCulture, message, arguments));
}

/*
 * Checks how log lines are formatted, coloured and filtered by level, by capturing them in a list
 * through the log sink.
 */
using Engine.Tests;

namespace Game.Tests.Core;

public class DebugTests : World
{
    [Fact]
    public void Lines_are_filled_coloured_and_filtered()
    {
        var lines = new List<string>();
        Log.Sink = (level, line) => lines.Add($"{level}: {line}");

        Debug.Log("{0}");
        Debug.Log("{0} of {1}", 1, 2);
        Debug.LogInfor("abc");
        Debug.LogError("{\"json\"}", 5);
        // Dropped at the starting level, although plain and error lines pass; a warning appears
        // below once the level is Warning.
        Debug.LogWarning("dropped");
        Debug.S_LogLevel = Debug.LogLevel.Error;
        Debug.Log("dropped");
        Debug.LogEditorError("always");
        Debug.S_LogLevel = Debug.LogLevel.Warning;
        Debug.LogWarning("written");
        // The level is static, so it is set again for later tests.
        Debug.S_LogLevel = Debug.LogLevel.EditorLog;

        Assert.Equal(
            [
                "Info: {0}",
                "Info: 1 of 2",
                "Info: <color=#5EAB15FF> abc</color>",
                "Error: {\"json\"} 5",
                "Error: [EditorOnly] <color=#37D1D8F8> always</color>",
                "Warning: written",
            ],
            lines);
    }
}

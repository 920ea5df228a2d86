using System.Globalization;

/// <summary>The app's log: one threshold for all lines, and colours for two kinds of them.</summary>
public static class Debug
{
    /// <summary>How much a line matters.</summary>
    public enum LogLevel
    {
        Warning = -1,
        Assert = 0,
        EditorLog = 1,
        Log = 2,
        Infor = 3,
        Exception = 4,
        Error = 10,
    }

    public enum DebugVersionEnum
    {
        Debug = 0,
        Release = 1,
    }

    /// <summary>The colours of information lines and of lines for developers.</summary>
    public sealed record LogColorDefine(string mInforLevelColor = "#5EAB15FF", string mEditorInforLevelColor = "#37D1D8F8");

    /// <summary>Lines below this level are dropped.</summary>
    public static LogLevel S_LogLevel { get; set; } = LogLevel.EditorLog;

    public static DebugVersionEnum S_DebugVersion { get; set; } = DebugVersionEnum.Debug;

    public static LogColorDefine S_LogColorDefine { get; } = new();

    /// <summary>A plain line. Placeholders are filled only when there are arguments, so that a text with braces stays as it is.</summary>
    public static void Log(object? message, params object?[] arguments)
    {
        if (S_LogLevel <= LogLevel.Log)
            Engine.Log.Info(Fill(message, arguments));
    }

    public static void LogFormat(string format, params object?[] arguments) => Log(format, arguments);

    /// <summary>A coloured line.</summary>
    public static void LogInfor(object? message, params object?[] arguments)
    {
        if (S_LogLevel <= LogLevel.Infor)
            Engine.Log.Info($"<color={S_LogColorDefine.mInforLevelColor}> {Fill(message, arguments)}</color>");
    }

    public static void LogError(object? message, params object?[] arguments)
    {
        if (S_LogLevel <= LogLevel.Error)
            Engine.Log.Error(Fill(message, arguments));
    }

    public static void LogErrorFormat(string format, params object?[] arguments) => LogError(format, arguments);

    public static void LogWarning(object? message)
    {
        if (S_LogLevel <= LogLevel.Warning)
            Engine.Log.Warning(Fill(message, []));
    }

    /// <summary>A warning about a thing of the scene.</summary>
    public static void LogWarning(object? message, Engine.EngineObject context)
    {
        if (S_LogLevel <= LogLevel.Warning)
            Engine.Log.Warning($"{message} ({context.Name})");
    }

    public static void LogWarningFormat(string format, params object?[] arguments)
    {
        if (S_LogLevel <= LogLevel.Warning)
            Engine.Log.Warning(Fill(format, arguments));
    }

    /// <summary>An error for developers, written whatever the threshold is.</summary>
    public static void LogEditorError(object? message, params object?[] arguments) =>
        Engine.Log.Error($"[EditorOnly] <color={S_LogColorDefine.mEditorInforLevelColor}> {Fill(message, arguments)}</color>");

    private static string Fill(object? message, object?[] arguments)
    {
        var text = message?.ToString() ?? "";
        if (arguments.Length == 0)
            return text;
        try
        {
            return string.Format(CultureInfo.InvariantCulture, text, arguments);
        }
        catch (FormatException)
        {
            return $"{text} {string.Join(", ", arguments)}";
        }
    }
}

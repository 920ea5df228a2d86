namespace Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}

/// <summary>Takes lines from any thread and hands them to one sink.</summary>
public static class Log
{
    /// <summary>Where the lines go; the console at first.</summary>
    public static Action<LogLevel, string> Sink { get; set; } = static (level, line) =>
        (level == LogLevel.Error ? Console.Error : Console.Out).WriteLine($"{level}: {line}");

    public static void Info(string line) => Sink(LogLevel.Info, line);
    public static void Warning(string line) => Sink(LogLevel.Warning, line);
    public static void Error(string line) => Sink(LogLevel.Error, line);
}

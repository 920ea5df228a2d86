using System.Text.Json.Serialization;

namespace Qel.Protocol;

/// <summary>An envelope that says by a code whether its request did what was asked for.</summary>
public interface ICodedReply
{
    int code { get; }
}

/// <summary>The envelope of an HTTP reply. Many requests have a named one: see the Replies.cs of their feature.</summary>
public class Reply<T> : ICodedReply
{
    public int code { get; set; } // 200 = success
    public string? message { get; set; }
    public T? data { get; set; }
}

/// <summary>An envelope whose data is there even when the reply leaves it out: an empty list or a new record.</summary>
public abstract class FilledReply<T> : ICodedReply where T : class, new()
{
    public int code { get; set; } // 200 = success
    public string? message { get; set; }
    public T data { get; set => field = value ?? new T(); } = new();
}

/// <summary>An envelope without a result code: it succeeded when there is data.</summary>
public abstract class DataReply<T>
{
    public T? data { get; set; }
}

/// <summary>An envelope with a second text for the user.</summary>
public abstract class ErrorReply<T> : Reply<T>
{
    [JsonPropertyOrder(1)]
    public string? error { get; set; }
}

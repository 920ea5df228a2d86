/*
 * Names two envelopes: one with string data, one without data or ICodedReply.
 */
namespace Qel.Protocol;

public class ResponseModelOfString : Reply<string>;

public class ResponseModelOfObject
{
    public int code { get; set; } // 200 = success
    public string? message { get; set; }
}

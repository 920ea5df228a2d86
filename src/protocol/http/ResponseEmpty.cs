namespace Qel.Protocol;

/// <summary>The reply of requests that return nothing.</summary>
public class ResponseEmpty : ErrorReply<ResponseEmptyData>;

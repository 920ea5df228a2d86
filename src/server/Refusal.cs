namespace Server;

/// <summary>
/// Ends a request with a text for the player, given as a key: <c>throw new Refusal("@InsufficientCoins")</c>. Nothing
/// that the request has stored until then stays.
/// </summary>
internal sealed class Refusal(string text, params object[] values) : Exception(text)
{
    /// <summary>Fills the holes of the text.</summary>
    public object[] Values => values;

    /// <summary>What the app tells refusals apart by.</summary>
    public int Code { get; init; } = 400;

    /// <summary>
    /// The HTTP status: the app shows the text of anything but 200. A few requests want 200 and another code instead, in
    /// an ordinary reply, with <see cref="Answer"/> as its data.
    /// </summary>
    public int Status { get; init; } = 400;

    /// <summary>The data of a refusal with status 200.</summary>
    public object? Answer { get; init; }

    /// <summary>What the request has stored stays all the same, as a wrong try that counts.</summary>
    public bool Keeps { get; init; }

    public static Refusal Unauthorized => new("@Server_SignInAgain") { Code = 401, Status = 401 };

    /// <summary>Makes the app ask for its version and offer nothing but the upgrade.</summary>
    public static Refusal Outdated => new("@Server_Upgrade") { Code = 505, Status = 505 };

    public static Refusal TooOften => new("@Server_TooOften") { Code = 429, Status = 429 };

    /// <summary>For what the app never sends and players need not understand: the status says it all.</summary>
    public static Refusal Plain(int status) => new("@SystemBusy") { Code = status, Status = status };

    public static Refusal Malformed(string name) => new("@SystemBusy") { Field = name };

    /// <summary>The field that was missing or made no sense; for those who make the app.</summary>
    public string? Field { get; private init; }
}

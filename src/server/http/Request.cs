namespace Server;

/// <summary>One HTTP request that has passed all checks.</summary>
internal sealed class Request(
    Services services, SignedFields fields, Player? player, Language language, string token, SlowWork slowWork) : Fields
{
    /// <summary>Who asks. The few requests that need no sign-in refuse here when nobody is signed in.</summary>
    public Player Player => player ?? throw Refusal.Unauthorized;

    /// <summary>Who asks, if anybody is signed in.</summary>
    public Player? KnownPlayer => player;

    /// <summary>Who asks, if he has an account that lasts; guests are refused.</summary>
    public Player Member => Player is { IsGuest: false } member ? member : throw new Refusal("@Server_NotForGuests");

    /// <summary>The language that the answer is read in.</summary>
    public Language Language => language;

    /// <summary>The device that asks.</summary>
    public string Device => fields.Device;

    public string AppVersion => fields.AppVersion;

    /// <summary>The token that came with the request, without its type.</summary>
    public string Token => token;

    /// <summary>The number of an order; empty for what is none.</summary>
    public string Order => Text("order");

    /// <summary>Pictures sent along, as they came: look before you trust them.</summary>
    public IReadOnlyList<byte[]> Files => fields.Files;

    /// <summary>A text in the reader's language.</summary>
    public string Say(string key, params object[] values) => services.Texts.Say(language, key, values);

    /// <summary>
    /// Hashes, decodes or draws while the database is free for others. What the handler has stored so far is undone, and it runs again
    /// when the result is there: so it changes nothing but the database before it asks, and the work itself never refuses.
    /// </summary>
    public T Aside<T>(string name, Func<T> work) => slowWork.Result(name, work);

    protected override string? Find(string name) => fields.Find(name);
}

using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Qel.Protocol.Json;

/// <summary>The one JSON form that app and server share.</summary>
public static class ProtocolJson
{
    /// <summary>Every record by generated code, one context a feature. Records missing here would cost reflection at start-up.</summary>
    public static IJsonTypeInfoResolver Records { get; } = JsonTypeInfoResolver.Combine(
        HttpJson.Default,
        SocketJson.Default,
        AccountJson.Default,
        HomeJson.Default,
        AdsJson.Default,
        MatchJson.Default,
        TasksJson.Default,
        WalletJson.Default,
        OnePushJson.Default,
        LotteryJson.Default,
        LeaguesJson.Default,
        MiniGamesJson.Default,
        SocialJson.Default);

    /// <summary>Names are written as declared and read in any letter case. Types of other libraries go by reflection.</summary>
    public static JsonSerializerOptions Options { get; } = Create();

    private static JsonSerializerOptions Create()
    {
        var resolver = JsonTypeInfoResolver.Combine(Records, new DefaultJsonTypeInfoResolver());
        var options = new JsonSerializerOptions
        {
            TypeInfoResolver = resolver.WithAddedModifier(KeepDefaultsOverNull),
            PropertyNameCaseInsensitive = true,
            IncludeFields = true,
            NumberHandling = JsonNumberHandling.AllowReadingFromString,
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        };
        options.MakeReadOnly();
        return options;
    }

    // A member declared as never null keeps what its constructor gave it, so that readers can trust the declaration.
    private static void KeepDefaultsOverNull(JsonTypeInfo type)
    {
        foreach (var property in type.Properties)
            if (property is { IsSetNullable: false, Set: { } set } && !property.PropertyType.IsValueType)
                property.Set = (record, value) => { if (value is not null) set(record, value); };
    }
}

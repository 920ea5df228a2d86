/*
 * Converts the row a SQLite reader stands on into the type that the caller asks for. Read takes a
 * single value straight from the first column; for a tuple or record it writes the columns as a
 * JSON object and lets the deserializer build the value, with Flag turning numbers into booleans.
 * It does not advance the reader, so the caller has to stand on a row already.
 */
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;
using Microsoft.Data.Sqlite;
using Qel.Protocol.Json;

namespace Server;

/// <summary>Turns the row that a reader stands on into a value, a tuple or a record.</summary>
internal static class Row
{
    /// <summary>
    /// A copy, so that adding Flag leaves the shared protocol options as they are.
    /// </summary>
    private static readonly JsonSerializerOptions Options = new(ProtocolJson.Options) { Converters = { new Flag() } };

    public static T Read<T>(SqliteDataReader reader)
    {
        // The type code looks through Nullable and enums, so long? and an enum are single values
        // too. A null column gives the default: null for long?, but 0 for long.
        if (typeof(T) == typeof(byte[]) || Type.GetTypeCode(Nullable.GetUnderlyingType(typeof(T)) ?? typeof(T)) != TypeCode.Object)
            return reader.IsDBNull(0) ? default! : reader.GetFieldValue<T>(0);

        // Records are read as all other records of the server are, by their names.
        var isTuple = typeof(T).IsAssignableTo(typeof(ITuple));
        var json = new MemoryStream();
        using (var writer = new Utf8JsonWriter(json))
        {
            writer.WriteStartObject();
            for (var i = 0; i < reader.FieldCount; i++)
                Write(writer, isTuple ? $"Item{i + 1}" : reader.GetName(i), reader.GetValue(i));
            writer.WriteEndObject();
        }
        // GetBuffer also returns the unused end of the array, which is not JSON, hence the cut to
        // Length. The writer has to be disposed by now, since only that flushes its last bytes
        // into the stream.
        return JsonSerializer.Deserialize<T>(json.GetBuffer().AsSpan(0, (int)json.Length), Options)!;
    }

    private static void Write(Utf8JsonWriter writer, string name, object value)
    {
        // A null column matches no case and is left out of the object, so its member gets the
        // default instead of a JSON null.
        switch (value)
        {
            case long number: writer.WriteNumber(name, number); break;
            case double number: writer.WriteNumber(name, number); break;
            case string text: writer.WriteString(name, text); break;
            case byte[] bytes: writer.WriteBase64String(name, bytes); break;
        }
    }

    // The database keeps yes and no as 1 and 0.
    private sealed class Flag : JsonConverter<bool>
    {
        public override bool Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => reader.GetInt64() != 0;

        public override void Write(Utf8JsonWriter writer, bool value, JsonSerializerOptions options) =>
            writer.WriteNumberValue(value ? 1 : 0);
    }
}

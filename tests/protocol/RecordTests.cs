using System.Collections;
using System.Text.Json;
using System.Text.Json.Nodes;
using Corvane;
using Qel.Protocol.Json;

namespace Protocol.Tests;

/// <summary>Every record of the library, found by reflection: a new one is checked without a line here.</summary>
public class RecordTests
{
    // Tools live in namespaces of their own; what stands directly in Qel.Protocol (or in none) travels.
    public static TheoryData<Type> Records => new(typeof(ProtocolJson).Assembly.GetExportedTypes()
        .Where(type => type is { IsClass: true, IsAbstract: false, IsGenericType: false, Namespace: "Qel.Protocol" or null }));

    [Theory, MemberData(nameof(Records))]
    public void Record_survives_text_and_back(Type type)
    {
        var isListed = ProtocolJson.Records.GetTypeInfo(type, new JsonSerializerOptions()) is not null;
        Assert.True(isListed, $"add {type.Name} to the context of its folder");

        var text = SerializeManager.SerializeObject(Fill(type, 0));
        var members = JsonNode.Parse(text!)!.AsObject().Select(member => member.Key);
        var properties = type.GetProperties().Where(property => property.CanWrite).Select(property => property.Name);
        Assert.Equal(properties.Order(StringComparer.Ordinal), members.Order(StringComparer.Ordinal));

        // Another letter case finds the same members; an empty object leaves what the constructor gave.
        Assert.Equal(text, ThereAndBack(text!));
        Assert.Equal(text, ThereAndBack(UpperCaseNames(JsonNode.Parse(text!))!.ToJsonString()));
        Assert.Equal(SerializeManager.SerializeObject(Activator.CreateInstance(type)), ThereAndBack("{}"));

        string? ThereAndBack(string json) => SerializeManager.SerializeObject(SerializeManager.DeserializeObject(json, type));
    }

    // A value that differs from every default, down to records inside records; absent where it gets too deep.
    private static object? Fill(Type type, int depth)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string))
            return "text";
        if (type == typeof(bool))
            return true;
        if (type.IsEnum)
            return Enum.ToObject(type, 3);
        if (type.IsPrimitive)
            return Convert.ChangeType(7, type);
        if (depth > 6)
            return null;
        if (type.IsArray)
        {
            var array = Array.CreateInstance(type.GetElementType()!, 1);
            array.SetValue(Fill(type.GetElementType()!, depth + 1), 0);
            return array;
        }

        var value = Activator.CreateInstance(type)!;
        if (value is IList list)
        {
            if (Fill(type.GetGenericArguments()[0], depth + 1) is { } element)
                list.Add(element);
        }
        else if (value is not IDictionary)
            foreach (var property in type.GetProperties().Where(property => property.CanWrite))
                if (Fill(property.PropertyType, depth + 1) is { } content)
                    property.SetValue(value, content);
        return value;
    }

    private static JsonNode? UpperCaseNames(JsonNode? node) => node switch
    {
        JsonObject record => new JsonObject(
            record.Select(member => KeyValuePair.Create(member.Key.ToUpperInvariant(), UpperCaseNames(member.Value)))),
        JsonArray list => new JsonArray([.. list.Select(UpperCaseNames)]),
        _ => node?.DeepClone(),
    };
}

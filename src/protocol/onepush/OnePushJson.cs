using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(int))]
partial class OnePushJson : JsonSerializerContext;

using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(RuleResponseModel))]
partial class LeaguesJson : JsonSerializerContext;

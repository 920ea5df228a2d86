using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(HttpErrorResponse))]
[JsonSerializable(typeof(ResponseEmpty))]
[JsonSerializable(typeof(ResponseModelOfObject))]
[JsonSerializable(typeof(ResponseModelOfString))]
internal partial class HttpJson : JsonSerializerContext;

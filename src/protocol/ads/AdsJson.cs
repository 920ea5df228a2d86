using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(AdvertClickValueModel))]
[JsonSerializable(typeof(ResponseModelOfAdvertDrawResponse))]
[JsonSerializable(typeof(ResponseModelOfAdvertReceiveResponse))]
[JsonSerializable(typeof(ResponseModelOfAfterWatchResponse))]
[JsonSerializable(typeof(ResponseModelOfListOfAdvertResponseModel))]
[JsonSerializable(typeof(ResponseModelOfWatchAdvertResponse))]
[JsonSerializable(typeof(TrackNewRequestItem))]
[JsonSerializable(typeof(TrackNewRequestModel))]
internal partial class AdsJson : JsonSerializerContext;

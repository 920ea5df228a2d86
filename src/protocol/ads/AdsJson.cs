using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(AdvertClickValueModel))]
[JsonSerializable(typeof(AdvertDrawResponse))]
[JsonSerializable(typeof(AdvertReceiveResponse))]
[JsonSerializable(typeof(AdvertResponseModel))]
[JsonSerializable(typeof(AfterWatchResponse))]
[JsonSerializable(typeof(TrackNewRequestItem))]
[JsonSerializable(typeof(TrackNewRequestModel))]
[JsonSerializable(typeof(WatchAdvertResponse))]
partial class AdsJson : JsonSerializerContext;

using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(Ball5TipsResponse))]
[JsonSerializable(typeof(IssueOrderViewModel))]
[JsonSerializable(typeof(LotteryConfigModel))]
[JsonSerializable(typeof(LotyCheckResponse))]
[JsonSerializable(typeof(LotyIssueResponse))]
[JsonSerializable(typeof(LotyMultiDrawResponse))]
[JsonSerializable(typeof(LotyOrderResponse))]
[JsonSerializable(typeof(LotyProOrderModel))]
[JsonSerializable(typeof(LotyProjectResponse))]
[JsonSerializable(typeof(LotySimpleIssueModel))]
partial class LotteryJson : JsonSerializerContext;

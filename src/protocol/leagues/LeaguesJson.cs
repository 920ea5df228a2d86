using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(ResponseEntryNFLModel))]
[JsonSerializable(typeof(ResponseEntryVirtualCupModel))]
[JsonSerializable(typeof(ResponseNFLOtherPlayerBetModel))]
[JsonSerializable(typeof(ResponseNFLPlayerListModel))]
[JsonSerializable(typeof(ResponseNFLWinModel))]
[JsonSerializable(typeof(ResponseVirtualCupOtherPlayerBetModel))]
[JsonSerializable(typeof(ResponseVirtualCupPlayerListModel))]
[JsonSerializable(typeof(ResponseVirtualCupWinModel))]
[JsonSerializable(typeof(RuleResponseModel))]
[JsonSerializable(typeof(SimulateCupIssueHistory))]
[JsonSerializable(typeof(SimulateNFLIssueHistory))]
partial class LeaguesJson : JsonSerializerContext;

using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(ResponseEntryNFLModel))]
[JsonSerializable(typeof(ResponseEntryVirtualCupModel))]
[JsonSerializable(typeof(ResponseModelOfListOfSimulateCupIssueHistory))]
[JsonSerializable(typeof(ResponseModelOfRuleResponseModel))]
[JsonSerializable(typeof(ResponseNFLOtherPlayerBetModel))]
[JsonSerializable(typeof(ResponseNFLPlayerListModel))]
[JsonSerializable(typeof(ResponseNFLWinModel))]
[JsonSerializable(typeof(ResponseVirtualCupOtherPlayerBetModel))]
[JsonSerializable(typeof(ResponseVirtualCupPlayerListModel))]
[JsonSerializable(typeof(ResponseVirtualCupWinModel))]
[JsonSerializable(typeof(SimulateNFLIssueHistory))]
internal partial class LeaguesJson : JsonSerializerContext;

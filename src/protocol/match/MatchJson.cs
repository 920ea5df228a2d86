using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(JackpotGetResponse))]
[JsonSerializable(typeof(JackpotResponseJackpotResponse))]
[JsonSerializable(typeof(MatchAllOrderListResponse))]
[JsonSerializable(typeof(MatchAllOrderNumResponse))]
[JsonSerializable(typeof(MatchAwards))]
[JsonSerializable(typeof(MatchBetModelResponce))]
[JsonSerializable(typeof(MatchBetResponse))]
[JsonSerializable(typeof(MatchLineupInfo))]
[JsonSerializable(typeof(MatchLiveCaseModel))]
[JsonSerializable(typeof(MatchModelMyTradeInfor))]
[JsonSerializable(typeof(MatchPrimaryCaseInfo))]
[JsonSerializable(typeof(MatchPrimaryStatInfo))]
[JsonSerializable(typeof(MatchProjectListResponse))]
[JsonSerializable(typeof(MatchRankInfoList))]
[JsonSerializable(typeof(MatchValue))]
partial class MatchJson : JsonSerializerContext;

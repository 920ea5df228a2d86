using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(MatchBetModelResponce))]
[JsonSerializable(typeof(List<MatchBetContent>))]
[JsonSerializable(typeof(MatchCasesPush))]
[JsonSerializable(typeof(MatchListResponse))]
[JsonSerializable(typeof(MatchLiveCaseModel))]
[JsonSerializable(typeof(MatchMarketsResponse))]
[JsonSerializable(typeof(MatchRunningResponse))]
[JsonSerializable(typeof(MatchValue))]
[JsonSerializable(typeof(ResponseModelOfBall5AwardResponse))]
[JsonSerializable(typeof(ResponseModelOfJackpotGetResponse))]
[JsonSerializable(typeof(ResponseModelOfJackpotResponse))]
[JsonSerializable(typeof(ResponseModelOfListOfMatchProjectListResponse))]
[JsonSerializable(typeof(ResponseModelOfMatchAllOrderListResponse))]
[JsonSerializable(typeof(ResponseModelOfMatchAllOrderNumResponse))]
[JsonSerializable(typeof(ResponseModelOfMatchBetResponse))]
[JsonSerializable(typeof(ResponseModelOfMatchLineupInfo))]
[JsonSerializable(typeof(ResponseModelOfMatchPrimaryCaseInfo))]
[JsonSerializable(typeof(ResponseModelOfMatchPrimaryStatInfo))]
[JsonSerializable(typeof(ResponseModelOfMatchRankInfoList))]
[JsonSerializable(typeof(ResponseModelOfMyTradeMatch))]
internal partial class MatchJson : JsonSerializerContext;

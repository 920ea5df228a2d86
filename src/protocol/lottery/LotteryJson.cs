using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(LotyProOrderModel))]
[JsonSerializable(typeof(ResponseModelGetLottoCheckNums))]
[JsonSerializable(typeof(ResponseModelGetLottoHistory))]
[JsonSerializable(typeof(ResponseModelGetLottoIssue))]
[JsonSerializable(typeof(ResponseModelGetLottoProjects))]
[JsonSerializable(typeof(ResponseModelGetLottoRule))]
[JsonSerializable(typeof(ResponseModelOfBall5TipsResponse))]
[JsonSerializable(typeof(ResponseModelOfListOfIssueOrderViewModel))]
[JsonSerializable(typeof(ResponseModelOfListOfLotteryConfigModel))]
[JsonSerializable(typeof(ResponseModelOfListOfLotyMultiDrawResponse))]
[JsonSerializable(typeof(ResponseModelOfListOfLotyProOrderViewModel))]
[JsonSerializable(typeof(ResponseModelOfListOfLotyProjectResponse))]
[JsonSerializable(typeof(ResponseModelOfListOfLotySimpleIssueModel))]
[JsonSerializable(typeof(ResponseModelOfLotyCheckResponse))]
[JsonSerializable(typeof(ResponseModelOfLotyIssueResponse))]
[JsonSerializable(typeof(ResponseModelOfLotyOrderResponse))]
internal partial class LotteryJson : JsonSerializerContext;

using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(ResponseModelOfListOfSuperprizeNotifyResponse))]
[JsonSerializable(typeof(ResponseModelOfListOfTreasureHistoryResponse))]
[JsonSerializable(typeof(ResponseModelOfListOfTreasureProjectResponse))]
[JsonSerializable(typeof(ResponseModelOfTreasureGoodsResponse))]
[JsonSerializable(typeof(ResponseModelOfTreasureOpenDetailResponse))]
[JsonSerializable(typeof(ResponseModelOfTreasureRuleModel))]
[JsonSerializable(typeof(TreasureAwardModel))]
[JsonSerializable(typeof(TreasureBarrageResponse))]
[JsonSerializable(typeof(TreasureBookResponse))]
[JsonSerializable(typeof(TreasureBuyFreeResponse))]
[JsonSerializable(typeof(TreasureBuyResponse))]
[JsonSerializable(typeof(TreasureDetailResponse))]
[JsonSerializable(typeof(TreasureEntranceIsOpenModel))]
[JsonSerializable(typeof(TreasureFrozenResponse))]
[JsonSerializable(typeof(TreasureOtherUserBuyResponse))]
[JsonSerializable(typeof(TreasureProductListResponse))]
[JsonSerializable(typeof(TreasureStateChangeResponse))]
[JsonSerializable(typeof(TreasureUserBookNotify))]
[JsonSerializable(typeof(TreasureUserBuyResponse))]
internal partial class OnePushJson : JsonSerializerContext;

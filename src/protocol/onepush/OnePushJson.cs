using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(SuperprizeNotifyResponse))]
[JsonSerializable(typeof(TreasureAwardModel))]
[JsonSerializable(typeof(TreasureBarrageResponse))]
[JsonSerializable(typeof(TreasureBookResponse))]
[JsonSerializable(typeof(TreasureBuyFreeResponse))]
[JsonSerializable(typeof(TreasureBuyResponse))]
[JsonSerializable(typeof(TreasureDetailResponse))]
[JsonSerializable(typeof(TreasureEntranceIsOpenModel))]
[JsonSerializable(typeof(TreasureFrozenResponse))]
[JsonSerializable(typeof(TreasureGoodsResponse))]
[JsonSerializable(typeof(TreasureHistoryResponse))]
[JsonSerializable(typeof(TreasureOpenDetailResponse))]
[JsonSerializable(typeof(TreasureOtherUserBuyResponse))]
[JsonSerializable(typeof(TreasureProductListResponse))]
[JsonSerializable(typeof(TreasureProjectResponse))]
[JsonSerializable(typeof(TreasureRuleModel))]
[JsonSerializable(typeof(TreasureStateChangeResponse))]
[JsonSerializable(typeof(TreasureUserBookNotify))]
[JsonSerializable(typeof(TreasureUserBuyResponse))]
partial class OnePushJson : JsonSerializerContext;

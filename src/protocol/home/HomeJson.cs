using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(AppJumpParameter))]
[JsonSerializable(typeof(ClickValue))]
[JsonSerializable(typeof(ResponseModelOfCommonIndexModel))]
[JsonSerializable(typeof(ResponseModelOfCommonTime))]
[JsonSerializable(typeof(ResponseModelOfCommonVersionInfo))]
[JsonSerializable(typeof(ResponseModelOfConfigHosts))]
[JsonSerializable(typeof(ResponseModelOfGameLockInfoResponse))]
[JsonSerializable(typeof(ResponseModelOfGameUnlockResponse))]
[JsonSerializable(typeof(ResponseModelOfGuideResponseModel))]
[JsonSerializable(typeof(ResponseModelOfLoginTipsResponse))]
[JsonSerializable(typeof(ResponseModelOfLuckDrawResponse))]
[JsonSerializable(typeof(ResponseModelOfPartyResponseModel))]
[JsonSerializable(typeof(ResponseModelOfTreasureBoxResponse))]
internal partial class HomeJson : JsonSerializerContext;

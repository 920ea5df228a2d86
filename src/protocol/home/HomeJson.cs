using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(AppJumpParameter))]
[JsonSerializable(typeof(ClickValue))]
[JsonSerializable(typeof(CommonIndexModel))]
[JsonSerializable(typeof(CommonTime))]
[JsonSerializable(typeof(CommonVersionInfo))]
[JsonSerializable(typeof(ConfigHostsConfigHosts))]
[JsonSerializable(typeof(GameLockInfoResponse))]
[JsonSerializable(typeof(GameUnlockResponse))]
[JsonSerializable(typeof(GuideInfo))]
[JsonSerializable(typeof(LoginTipsResponse))]
[JsonSerializable(typeof(LuckDrawResponse))]
[JsonSerializable(typeof(PartyInfo))]
[JsonSerializable(typeof(TreasureBoxResponse))]
partial class HomeJson : JsonSerializerContext;

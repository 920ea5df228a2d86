using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(ResponseEntrySicboModel))]
[JsonSerializable(typeof(ResponseModelOfSlotsRequestResponse))]
[JsonSerializable(typeof(ResponseModelOfSlotsResponse))]
[JsonSerializable(typeof(ResponseSicboBetModel))]
[JsonSerializable(typeof(ResponseSicboOtherPlayerBetModel))]
[JsonSerializable(typeof(ResponseSicboPlayerListModel))]
[JsonSerializable(typeof(ResponseSicboWinModel))]
internal partial class MiniGamesJson : JsonSerializerContext;

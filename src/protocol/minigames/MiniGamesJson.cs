using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(ResponseEntrySicboModel))]
[JsonSerializable(typeof(ResponseSicboBetModel))]
[JsonSerializable(typeof(ResponseSicboOtherPlayerBetModel))]
[JsonSerializable(typeof(ResponseSicboPlayerListModel))]
[JsonSerializable(typeof(ResponseSicboWinModel))]
[JsonSerializable(typeof(SlotsRequestResponse))]
[JsonSerializable(typeof(SlotsResponse))]
partial class MiniGamesJson : JsonSerializerContext;

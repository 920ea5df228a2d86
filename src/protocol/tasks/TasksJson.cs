using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(DoubleSignCalllnfor))]
[JsonSerializable(typeof(DoubleSignTaskInfor))]
[JsonSerializable(typeof(MissionReceiveInfo))]
[JsonSerializable(typeof(ResponseModelOfGetSubscribeInfoResponse))]
[JsonSerializable(typeof(ResponseModelOfNewMissionListResponse))]
[JsonSerializable(typeof(ResponseModelOfNewMissionWithMemberResponse))]
[JsonSerializable(typeof(ResponseModelOfReceivePrizeResponse))]
[JsonSerializable(typeof(ResponseModelOfSignResponseModel))]
[JsonSerializable(typeof(Reply<UserSubscribeResponse>))]
[JsonSerializable(typeof(ResponseModelOfUserSubscribeResponse))]
internal partial class TasksJson : JsonSerializerContext;

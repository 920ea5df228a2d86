using System.Text.Json.Serialization;

namespace Qel.Protocol.Json;

[JsonSourceGenerationOptions(GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(DoubleSignTaskInfor))]
[JsonSerializable(typeof(GetSubscribeInfoResponse))]
[JsonSerializable(typeof(MissionReceiveInfo))]
[JsonSerializable(typeof(NewMissionListResponse))]
[JsonSerializable(typeof(NewMissionWithMemberResponse))]
[JsonSerializable(typeof(SignResponseInfo))]
[JsonSerializable(typeof(UserSubscribeResponse))]
partial class TasksJson : JsonSerializerContext;

/*
 * Closes the generic replies over their payloads under plain class names, which TasksJson
 * registers for its metadata.
 */
namespace Qel.Protocol;

public class ResponseModelOfGetSubscribeInfoResponse : Reply<GetSubscribeInfoResponse>;
public class ResponseModelOfNewMissionListResponse : DataReply<NewMissionListResponse>;
public class ResponseModelOfNewMissionWithMemberResponse : DataReply<NewMissionWithMemberResponse>;
public class ResponseModelOfReceivePrizeResponse : Reply<ReceivePrizeResponse>;
public class ResponseModelOfSignResponseModel : DataReply<SignResponseInfo>;
/// <summary>
/// TasksJson registers the base Reply&lt;UserSubscribeResponse&gt; as well as this class.
/// </summary>
public class ResponseModelOfUserSubscribeResponse : Reply<UserSubscribeResponse>;

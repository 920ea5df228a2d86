/*
 * Gives each match reply a non-generic name by binding Reply or FilledReply to its payload, and
 * MatchJson lists these names for source-generated serialization. A new reply needs its own
 * JsonSerializable entry there for its metadata to be generated.
 */
namespace Qel.Protocol;

/// <summary>
/// The payload holds the wins of the other games as well, not just those of ball5.
/// </summary>
public class ResponseModelOfBall5AwardResponse : Reply<MatchAwards>;
public class ResponseModelOfJackpotGetResponse : Reply<JackpotGetResponse>;
public class ResponseModelOfJackpotResponse : Reply<JackpotResponseJackpotResponse>;
public class ResponseModelOfListOfMatchProjectListResponse : FilledReply<List<MatchProjectListResponse>>;
public class ResponseModelOfMatchAllOrderListResponse : FilledReply<MatchAllOrderListResponse>;
public class ResponseModelOfMatchAllOrderNumResponse : FilledReply<MatchAllOrderNumResponse>;
public class ResponseModelOfMatchBetResponse : Reply<MatchBetResponse>;
public class ResponseModelOfMatchLineupInfo : Reply<MatchLineupInfo>;
public class ResponseModelOfMatchPrimaryCaseInfo : Reply<MatchPrimaryCaseInfo>;
public class ResponseModelOfMatchPrimaryStatInfo : Reply<MatchPrimaryStatInfo>;
public class ResponseModelOfMatchRankInfoList : FilledReply<MatchRankInfoList>;
public class ResponseModelOfMyTradeMatch : FilledReply<List<MatchModelMyTradeInfor>>;

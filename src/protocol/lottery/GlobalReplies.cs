/*
 * Closes the generic envelopes over the lottery records, giving each reply a class that
 * LotteryJson lists. One left out there would still be read, but by the reflection fallback in
 * ProtocolJson.
 */
using Qel.Protocol;

// Like the records in them, these envelopes have no namespace.
public class ResponseModelOfBall5TipsResponse : Reply<Ball5TipsResponse>;
/// <summary>
/// Lists travel in FilledReply, single records in Reply; the leagues' list uses DataReply instead.
/// </summary>
public class ResponseModelOfListOfIssueOrderViewModel : FilledReply<List<IssueOrderViewModel>>;
public class ResponseModelOfListOfLotteryConfigModel : FilledReply<List<LotteryConfigModel>>;
public class ResponseModelOfListOfLotyMultiDrawResponse : FilledReply<List<LotyMultiDrawResponse>>;
public class ResponseModelOfListOfLotyProjectResponse : FilledReply<List<LotyProjectResponse>>;
public class ResponseModelOfListOfLotyProOrderViewModel : FilledReply<List<LotyProOrderViewModel>>;
public class ResponseModelOfListOfLotySimpleIssueModel : FilledReply<List<LotySimpleIssueModel>>;
public class ResponseModelOfLotyCheckResponse : Reply<LotyCheckResponse>;
public class ResponseModelOfLotyIssueResponse : Reply<LotyIssueResponse>;
public class ResponseModelOfLotyOrderResponse : Reply<LotyOrderResponse>;

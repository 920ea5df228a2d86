/*
 * Binds each lottery payload to an envelope, Reply or FilledReply, so that every closed generic
 * has a plain name; the classes add no members.
 */
namespace Qel.Protocol;

public class ResponseModelGetLottoCheckNums : Reply<LotyCheckResponse>;
public class ResponseModelGetLottoHistory : FilledReply<List<LotySimpleIssueModel>>;
public class ResponseModelGetLottoIssue : Reply<LotyIssueResponse>;
public class ResponseModelGetLottoProjects : FilledReply<List<LotyProjectResponse>>;
public class ResponseModelGetLottoRule : FilledReply<List<LotteryConfigModel>>;

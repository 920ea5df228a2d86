/*
 * Names two closed generic envelopes so that LeaguesJson can register them.
 */
namespace Qel.Protocol;

public class ResponseModelOfListOfSimulateCupIssueHistory : DataReply<List<SimulateCupIssueHistory>>;
public class ResponseModelOfRuleResponseModel : Reply<RuleResponseModel>;

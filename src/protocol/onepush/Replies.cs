/*
 * Closes the generic reply wrappers over the one-push payloads, giving each a plain class that
 * OnePushJson registers; a new reply needs an entry there to be serialized through it.
 */
namespace Qel.Protocol;

public class ResponseModelOfListOfSuperprizeNotifyResponse : FilledReply<List<SuperprizeNotifyResponse>>;
public class ResponseModelOfListOfTreasureHistoryResponse : Reply<List<TreasureHistoryResponse>>;
public class ResponseModelOfListOfTreasureProjectResponse : Reply<List<TreasureProjectResponse>>;
public class ResponseModelOfTreasureGoodsResponse : Reply<TreasureGoodsResponse>;
public class ResponseModelOfTreasureOpenDetailResponse : Reply<TreasureOpenDetailResponse>;
public class ResponseModelOfTreasureRuleModel : Reply<TreasureRuleModel>;

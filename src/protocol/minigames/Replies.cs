/*
 * Names the closed generic replies that carry slot machine data.
 */
namespace Qel.Protocol;

public class ResponseModelOfSlotsRequestResponse : DataReply<SlotsRequestResponse>;
public class ResponseModelOfSlotsResponse : Reply<SlotsResponse>;

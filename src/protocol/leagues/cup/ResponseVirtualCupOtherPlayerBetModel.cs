namespace Qel.Protocol;

/// <summary>A bet in the virtual cup's room.</summary>
public class ResponseVirtualCupOtherPlayerBetModel : LeagueBetModel;

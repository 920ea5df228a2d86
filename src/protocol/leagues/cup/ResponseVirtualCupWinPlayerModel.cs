namespace Qel.Protocol;

/// <summary>A player's win in the virtual cup.</summary>
public class ResponseVirtualCupWinPlayerModel : RoomWinPlayerModel;

namespace Qel.Protocol;

/// <summary>A player's win in sic bo.</summary>
public class ResponseSicboWinPlayerModel : RoomWinPlayerModel;

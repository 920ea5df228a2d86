namespace Qel.Protocol;

/// <summary>A player's win in an NFL, NBA or MLB room.</summary>
public class ResponseNFLWinPlayerModel : RoomWinPlayerModel;

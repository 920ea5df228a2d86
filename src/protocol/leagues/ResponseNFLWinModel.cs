namespace Qel.Protocol;

/// <summary>Push: the wins of a round in an NFL, NBA or MLB room.</summary>
public class ResponseNFLWinModel : RoomWinModel<ResponseNFLWinPlayerModel>;

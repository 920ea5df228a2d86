namespace Qel.Protocol;

/// <summary>Push: the wins of a round of the virtual cup.</summary>
public class ResponseVirtualCupWinModel : RoomWinModel<ResponseVirtualCupWinPlayerModel>;

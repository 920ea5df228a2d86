using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The lottery of five balls.</summary>
public class UISuperBallPage() : UIComingPage("@Server_Game_Ball5", "fiveball");

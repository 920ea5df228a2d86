using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The simulated American football league.</summary>
public class UINFLMainPage() : UIComingPage("@Server_Game_AmericanFootballCup", "gridiron");

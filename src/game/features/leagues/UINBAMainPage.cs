using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The simulated basketball league.</summary>
public class UINBAMainPage() : UIComingPage("@Server_Game_BasketballCup", "basketball");

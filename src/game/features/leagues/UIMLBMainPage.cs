using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The simulated baseball league.</summary>
public class UIMLBMainPage() : UIComingPage("@Server_Game_BaseballCup", "baseball");

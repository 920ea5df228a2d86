using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Loads the dice game.</summary>
public class UISicboLoadingPage() : UIComingPage("@Server_Game_SicBo", "dice");

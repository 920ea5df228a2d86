using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Loads the simulated football cup.</summary>
public class UIVirtualCupLoadingPage() : UIComingPage("@Server_Game_SuperCup", "cup");

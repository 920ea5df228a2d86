using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>One football match with its markets.</summary>
public class UIMatchMainPage() : UIComingPage("@Server_Game_Football", "football");

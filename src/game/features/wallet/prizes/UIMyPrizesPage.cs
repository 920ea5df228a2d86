using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The things that the player has won.</summary>
public class UIMyPrizesPage : UIComingPage;

using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The player's level and what the next one brings.</summary>
public class UIMyLevelPage : UIComingPage;

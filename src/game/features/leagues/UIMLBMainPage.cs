using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The simulated baseball league.</summary>
public class UIMLBMainPage : UIComingPage;

using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Explains the lottery of five balls.</summary>
public class UISuperBallHelpPopWindow : UIComingPopWindow;

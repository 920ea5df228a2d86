using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Sends a message to those who run the game.</summary>
public class UIFeedbackPopWindow : UIComingPopWindow;

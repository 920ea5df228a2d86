using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Takes the code of a friend.</summary>
public class UIInputInviteCodePopWindow : UIComingPopWindow;

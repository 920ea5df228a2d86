using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Links a phone number.</summary>
public class UIBindPhonePage : UIComingPage;

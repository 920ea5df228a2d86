using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Takes a new address.</summary>
public class UIAddMyAddressPage : UIComingPage;

using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Exchanges coins for things.</summary>
public class UIRedeemPage : UIComingPage;

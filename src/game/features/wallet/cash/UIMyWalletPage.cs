using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Coins, cash and vouchers.</summary>
public class UIMyWalletPage : UIComingPage
{
    /// <summary>With the flag it opens on the exchange.</summary>
    public void IsShowExchangeDiamond(bool isShow) { }
}

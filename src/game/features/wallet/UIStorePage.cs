using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Sells coins and frames for the avatar.</summary>
public class UIStorePage : UIComingPopWindow
{
    public void ShowStoreType(StoreType type) { }
}

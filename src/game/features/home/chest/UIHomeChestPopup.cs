using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>The two chests.</summary>
public class UIHomeChestPopup() : UIComingPopWindow("@HomeMenu_Chest", "chest")
{
    public static UIHomeChestPopup? ShowHomeChestView() => UIPageManager.ShowPopWindow<UIHomeChestPopup>(NameDefine.UIHomeChestPopupName, PathDefine.UIHomeChestPopupPath);
}

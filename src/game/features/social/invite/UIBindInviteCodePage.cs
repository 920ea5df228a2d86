using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Shows what the code of a friend has brought.</summary>
public class UIBindInviteCodePage : UIComingPopWindow
{
    public void ShowItemView(string title, string number, string describe, string IconPic, Action? action) { }
}

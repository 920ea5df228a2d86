using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Messages and notices.</summary>
public class UIInBoxPopWindow() : UIComingPopWindow("@inboxBtn", "mail")
{
    public void ShowInBoxView(InBoxViewMenuEnum menu) { }
}

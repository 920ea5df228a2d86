/*
 * Takes its whole behaviour as a window from the base class UIComingPopWindow.
 */
using Corvane.UI;

namespace Qel.Brenlo;

/// <summary>Messages and notices.</summary>
public class UIInBoxPopWindow : UIComingPopWindow
{
    public void ShowInBoxView(InBoxViewMenuEnum menu) { }
}

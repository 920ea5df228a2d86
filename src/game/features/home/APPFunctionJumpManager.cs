using Corvane;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Opens the page or action that a click names, and calls the phone's own functions.</summary>
public sealed class APPFunctionJumpManager : Single<APPFunctionJumpManager>
{
    public void Jump(ClickType clickType, string clickValue, AppFucJumFromEntry entry) { }

    /// <summary>Shares a screenshot that the player took.</summary>
    public void EntryShare(string path) { }

    public void HideSoftKeyBoard() => UnityActivity.current.Call("hideSoftKeyboard");

    /// <summary>Nothing to do on this platform.</summary>
    public void OcObserveScreenshot() { }
}

using Corvane.UI;
using Qel.Protocol;

namespace Qel.Brenlo;

/// <summary>Pays cash out.</summary>
public class UIWithdrawPage : UIComingPage
{
    /// <summary>Whether a tapped notification may open the past withdrawals. A guest has none and comes home instead.</summary>
    public static bool WithdrawType(ClickType click, string clickValue)
    {
        if (click != ClickType.WithdrawRecord)
            return false;
        if (!OauthDataMgr.CheckIsVisitor())
            return true;
        APPFunctionJumpManager.JumpToHomePage();
        return false;
    }

    /// <summary>Shows the past withdrawals.</summary>
    public void EntryHistory() { }
}

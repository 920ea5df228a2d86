using System.Collections;

namespace Qel.Brenlo;

/// <summary>When home asks for the player's news.</summary>
public partial class UIHomePage
{
    private bool mIsBack;

    /// <summary>Asks now, each time the game comes back, and when something is decided in which the player takes part.</summary>
    private IEnumerator FollowNews()
    {
        while (true)
        {
            AskForNews();
            mIsBack = false;
            // An open window first has to be closed: the answers would hold once more what it tells.
            do
                yield return AsyncManager.WaitFor_Second_1;
            while (UIHomeAutoPopupManager.IsWindowOpen || !(mIsBack || ForwardClock.Second >= NoticeDataMgr.NextDraw));
        }
    }

    private static void AskForNews()
    {
        NoticeMuduleManager.RequestGetCommonVersion();
        NoticeMuduleManager.RequestGetNoticeAward();
        AccountModuleManager.ReuqestLevelUpNotice();
        AccountModuleManager.RequestYesterdayADDividend();
        SubscribeModuleManager.RequestReceivePrize(true, "0");
    }
}

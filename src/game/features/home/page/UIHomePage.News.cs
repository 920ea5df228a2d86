using System.Collections;

namespace Qel.Brenlo;

/// <summary>When home asks for the player's news.</summary>
public partial class UIHomePage
{
    private bool mIsNewsDue;

    /// <summary>
    /// Asks now, each time the game comes back, at midnight, which pays dividends, and when something is decided in which the player takes
    /// part.
    /// </summary>
    private IEnumerator FollowNews()
    {
        while (true)
        {
            AskForNews();
            mIsNewsDue = false;
            // An open window first has to be closed: the answers would hold once more what it tells.
            do
                yield return AsyncManager.WaitFor_Second_1;
            while (UIHomeAutoPopupManager.IsWindowOpen || !(mIsNewsDue || ForwardClock.Second >= NoticeDataMgr.NextDraw));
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

using Corvane.UI;
using Engine;

namespace Tools;

/// <summary>Where the game tells a player what he has got. Offers, records and balances are no announcements.</summary>
internal static class Announcements
{
    /// <summary>Windows in which home brings news.</summary>
    private static readonly HashSet<string> News =
    [
        "UIMatchWinHistoryPopWindow", "UISuperBallWinPrizeInfoPopWindow", "UISuperLottoWinSignalPopWIndow",
        "UISuperPickWinSignalPopWIndow", "UISuperPickWinMultiplelPopWIndow",
        "UILevelUpPopupPage", "UILuckyConfirmPage",
    ];

    /// <summary>Windows and parts of pages that tell of something as it happens.</summary>
    private static readonly HashSet<string> Shows =
    [
        "UIGenerateTextPopWindow", "UIGeneralTipPopWindow", "UIGeneratePopupPage", "UITipsPopupPage",
        "UIMultiplePrizeConfirmPage", "UITaskReceiveDoublePopupPage", "UIHomeTurntableMultiplePrizeSharePopWindow",
        "UIUnLockTipsPopupPage", "UIGuideCompleteRewardPopwindow", "UIWithdrawDoublePopupPage",
        "UISlotYingChaoSmallWinPopWindow", "UISlotYingChaoBigWinPopWindow", "UISlotXiJiaSmallWinPopWindow",
        "UISlotXiJiaBigWinPopWindow", "UISlotYiJiaSmallWinPopWindow", "UISlotYiJiaBigWinPopWindow",
        "UICoinAnimationEffect", "selfWonText", "OrderSettlementContent",
    ];

    /// <summary>Says what a press will bring. It has gone when that is booked.</summary>
    private const string Promise = "UIHmePage_Unlocking";

    public static bool IsNews(string name) => News.Contains(name);

    public static bool IsPromise(string name) => name == Promise;

    /// <summary>All that can be seen now.</summary>
    public static IEnumerable<SceneObject> Showing() => Below(UIPageManager.mUIChangePage).Concat(Below(UIPageManager.mUIPopWindow));

    private static IEnumerable<SceneObject> Below(SceneObject node) => node.Children.Where(static child => child.Active)
        .SelectMany(static child => Shows.Contains(child.Name) || IsNews(child.Name) || IsPromise(child.Name) ? [child] : Below(child));
}

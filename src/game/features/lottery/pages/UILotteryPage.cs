using System.Collections;

namespace Qel.Brenlo;

/// <summary>The page of a lottery: the top bar with the coins, the way back, and the running of its tutorial.</summary>
public abstract class UILotteryPage(AdvertLocation adverts) : UIBaseChangePage
{
    private RoomTour? mTour;
    private Action? mAfterGuide;

    public override bool mIsOpenBackMenuBackPage { get; set; } = true;

    public override bool mIsPageBlockAnyWherePopWindow { get; set; } = true;

    /// <summary>Whether the tutorial is still to come, or runs.</summary>
    protected abstract bool IsGuiding { get; }

    /// <summary>Shows the last step of the tutorial on a window, if it waits for one.</summary>
    public void TryEndGuide(LayoutRect focusTarget, Image mask, Action close)
    {
        if (mAfterGuide is { } afterwards)
            StartCoroutine(LastGuideStep(focusTarget, mask, close + afterwards));
        mAfterGuide = null;
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIHeadInforPopup.ShowUIHeadInforPopup([HeadContentMenuEnum.Gold], static () => true)?.ShowShareButton();
    }

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        WatchAdvertModuleManager.RequestGetUIPageAdvert(adverts, false);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mTour?.Abandon();
        mTour = null;
        mAfterGuide = null;
    }

    protected override bool CheckIfCanBackMenuClose() => !IsGuiding && base.CheckIfCanBackMenuClose();

    protected override void OnBackMenuClickBackPage() => UIHeadInforPopup.BackOperate();

    /// <summary>Runs a tutorial that is told as a routine of <see cref="GuideStep"/>s and ends in <see cref="GuideSampleOrder"/>.</summary>
    protected void BeginGuide(UIGuideBase guide, IEnumerator steps)
    {
        mTour = new RoomTour(guide, this);
        StartCoroutine(steps);
    }

    /// <summary>Shows the next step with its frames on these targets, until the player taps.</summary>
    protected IEnumerator GuideStep(params LayoutRect[] targets)
    {
        var tour = mTour!;
        tour.Show();
        foreach (var (index, target) in targets.Index())
            tour.Point(target, index);
        yield return tour.Tap();
        tour.Next();
    }

    /// <summary>Opens the window of an order that was never sent. The last step runs on it, and the action follows.</summary>
    protected void GuideSampleOrder(string draw, Action afterwards)
    {
        mAfterGuide = afterwards;
        UIPurchaseTipsPopupPage.ShowPurchaseTips(Say("@collectSuccess"), draw, "", 0, BetType.None, null, false);
    }

    private IEnumerator LastGuideStep(LayoutRect focusTarget, Image mask, Action afterwards)
    {
        // A window that is announced while a step shows would be lifted above it.
        yield return mTour!.Pause(0);
        mask.Color = ColorDefine.SWhiteTransparentColor;
        yield return GuideStep(focusTarget);
        var tour = mTour;
        mTour = null;
        tour.Complete();
        afterwards();
    }
}

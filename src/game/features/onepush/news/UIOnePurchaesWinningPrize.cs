using System.Collections;
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>
/// Tells of the great prizes that others win, over all pages.
/// It is opened once and stays; while nobody is logged in it asks for nothing.
/// </summary>
public class UIOnePurchaesWinningPrize : UIBasePopWindow
{
    [Element] private SceneObject m_WinningPrizeContent = null!;

    private UILanternController mUBrocastController = null!;
    private SuperCoroutine? mLoopTreasureSuperpirzeNotify;

    /// <summary>It listens also while all windows are hidden, as they are when the player logs out.</summary>
    protected override void OnInitialed()
    {
        base.OnInitialed();
        MaxAliveAfterInActivte = -1;
        mUBrocastController = m_WinningPrizeContent.Get<UILanternController>()!;
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.ResponseSuperprizeNotity, OnResponseSuperprizeNotity);
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.OnResponse_LogOutSuccess, OnResponse_LogOutSuccess);
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.OnResponse_LoginSuccess, OnResponse_LoginSuccess);
        EventTrigger.RegisterMessageHandler((int)UIEventUsage.OnResponseRestart, OnResponseRestart);
        EventTrigger.RegisterMessageHandler<string, string>((int)UIEventUsage.NotifyAfterChangePage, OnNotifyAfterChangePage);
        FollowPage();
        OpenNotify();
    }

    protected override void OnBeforeDestroyed()
    {
        base.OnBeforeDestroyed();
        AsyncManager.StopCoroutineEx(mLoopTreasureSuperpirzeNotify);
        EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.ResponseSuperprizeNotity, OnResponseSuperprizeNotity);
        EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.OnResponse_LogOutSuccess, OnResponse_LogOutSuccess);
        EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.OnResponse_LoginSuccess, OnResponse_LoginSuccess);
        EventTrigger.UnRegisterMessageHandler((int)UIEventUsage.OnResponseRestart, OnResponseRestart);
        EventTrigger.UnRegisterMessageHandler<string, string>((int)UIEventUsage.NotifyAfterChangePage, OnNotifyAfterChangePage);
    }

    private static IEnumerator Poll()
    {
        yield return AsyncManager.WaitFor_Second_5;
        for (var poll = State.LoopTreasureSuperpirzeNotify(); poll.MoveNext();)
            yield return poll.Current;
    }

    private void OnNotifyAfterChangePage(int messageId, string previousName, string currentName) => FollowPage();

    /// <summary>The news runs over the news line of the top bar. A page that hides the bar has no room for it.</summary>
    private void FollowPage()
    {
        m_WinningPrizeContent.Active = UIHeadInforPopup.TryGetUIHeadInforPopup() is not null;
        PutInFrontOfBar();
    }

    /// <summary>The bar comes to the front whenever it is shown.</summary>
    private void PutInFrontOfBar()
    {
        if (UIHeadInforPopup.TryGetUIHeadInforPopup()?.transform is { } bar && transform!.SiblingIndex < bar.SiblingIndex)
            transform.SiblingIndex = bar.SiblingIndex;
    }

    private void OpenNotify() => mLoopTreasureSuperpirzeNotify ??= AsyncManager.StartCoroutineEx(Poll());

    private void OnResponseSuperprizeNotity(int messageId)
    {
        PutInFrontOfBar();
        mUBrocastController.ClearAllContentItem(true);
        State.SuperprizeNotifiesData.ForEach(notice => mUBrocastController.ShowMessage(notice));
    }

    private void OnResponse_LogOutSuccess(int messageId)
    {
        mUBrocastController.ClearAllContentItem(true);
        AsyncManager.StopCoroutineEx(mLoopTreasureSuperpirzeNotify);
        mLoopTreasureSuperpirzeNotify = null;
    }

    private void OnResponse_LoginSuccess(int messageId)
    {
        if (!mIsActivite)
            ShowPage();
        OpenNotify();
    }

    private void OnResponseRestart(int messageId) => mUBrocastController.ClearAllContentItem(true);
}

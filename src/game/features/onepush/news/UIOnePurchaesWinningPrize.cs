using System.Collections;
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>Tells of the great prizes that others win, over all pages. It is opened once and stays; while nobody is logged in it asks for nothing.</summary>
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
    }

    private static IEnumerator Poll()
    {
        yield return AsyncManager.WaitFor_Second_5;
        for (var poll = State.LoopTreasureSuperpirzeNotify(); poll.MoveNext();)
            yield return poll.Current;
    }

    private void OpenNotify() => mLoopTreasureSuperpirzeNotify ??= AsyncManager.StartCoroutineEx(Poll());

    private void OnResponseSuperprizeNotity(int messageId)
    {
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

/*
 * Opens the page, records the showing, hands the advert and callback to the base page and starts
 * the player. From then on UpdateCall closes the page once the seconds shown reach the advert's
 * showtime. A press on the video records a click and follows the advert's link, which closes the
 * page as well.
 */
namespace Qel.Brenlo;

/// <summary>Shows a video advert before the login page, without sound.</summary>
public class UIAdvertStartupAdpage : UIStartUpAdPage
{
    [Element] private AdvertVideo m_Video = null!;
    [Element] private NetImage m_ShareIcon = null!;
    [Element] private Text m_TimeText = null!;

    private int mLastShowSecond = -1;

    public static UIAdvertStartupAdpage? GetCustomerVideo(AdvertResponseModel advert, Action completeCallback)
    {
        var page = UIPageManager.OpenChangePage<UIAdvertStartupAdpage>();
        // Without a page the callback is not stored, so a caller that gets null has to go on by
        // itself.
        page?.ShowCustomerVideo(advert, completeCallback);
        return page;
    }

    protected override void RegisterButtonEvent()
    {
        base.RegisterButtonEvent();
        m_Video.Object.Get<Button>()!.Clicked += () =>
        {
            AdvertDataMgr.S_Instance.RecordAdvertInfor_Click(mAdvertResponseModel.id);
            Follow();
        };
    }

    protected override void OnBeforeVisible()
    {
        base.OnBeforeVisible();
        UIHeadInforPopup.HideUIHeadInforPopup();
    }

    protected override void UpdateCall()
    {
        if (m_Video.IsOver)
            Close();
        else if (mLastShowSecond != m_Video.SecondsLeft)
        {
            mLastShowSecond = m_Video.SecondsLeft;
            m_TimeText.Value = SkipCountdown.TextOf(mLastShowSecond);
        }
    }

    private void ShowCustomerVideo(AdvertResponseModel advert, Action completeCallback)
    {
        AdvertDataMgr.S_Instance.RecordAdvertInfor_Show(advert.id, false);
        Begin(advert, completeCallback);
        m_Video.InitialVideo(advert, m_ShareIcon);
        // While the video runs at least 1 second is left, so -1 makes the first update write the
        // text.
        mLastShowSecond = -1;
        RegisterUpdateCallback(UpdateCallbackUsage.Update, false);
    }
}

namespace Qel.Brenlo;

/// <summary>
/// On the part of a page that a request fills. While there is nothing to show since the request failed, it says so in place of its
/// content, with a button that asks again; once the network is back it asks by itself. After an absence of the app, and when a day begins,
/// it asks anew.
/// </summary>
public sealed class RequestedContent : Component
{
    private const string TemplatePath = "Prefabs/UI/Common/UIRequestFailedView";

    /// <summary>Seconds until it looks for the network; they double with each time that it asks in vain.</summary>
    private const float FirstWait = 2, LongestWait = 30;

    /// <summary>Seconds away from the app after which what is shown may have changed.</summary>
    private const float Absence = 60;

    private readonly List<SceneObject> mAway = [];
    private Action mRequest = static () => { };
    private Func<bool>? mIsKnown;
    private Inquiry? mInquiry;
    private SceneObject? mView;
    private NetworkProbe? mProbe;
    private float mWait = FirstWait;
    private float mLeftAt;
    private bool mIsFilled;
    private bool mIsOutdated;
    private (int, int) mState;

    /// <summary>Asks anew after an absence, where the last request alone doesn't do it.</summary>
    public Action? Refreshes { get; set; }

    /// <summary>Whether the answer that is being handed out belongs to another request, such as an earlier one that came late.</summary>
    public bool IsAnswerOfOther => Inquiry.Answering is { } answering && answering != mInquiry;

    /// <summary>An answer is outdated when an order has been settled late since, or another day has begun.</summary>
    private static (int SettledOrders, int Day) State => (Orders.SettledLate, DateTime_Ex.Now.DayOfYear);

    /// <summary>Whether it shows anything, be it from an earlier request than the last.</summary>
    private bool IsFilled => mIsFilled || mIsKnown?.Invoke() == true;

    /// <summary>Asks, in place of what was asked for before. What is known already stays if that fails.</summary>
    public void Ask(Action request, Func<bool>? isKnown, bool isQuiet = false)
    {
        mRequest = request;
        mIsKnown = isKnown;
        mWait = FirstWait;
        mIsFilled = mIsOutdated = false;
        mState = State;
        ShowContent();
        Send(isQuiet);
    }

    /// <summary>Waits for no answer any more.</summary>
    public void Forget()
    {
        mInquiry = null;
        mIsFilled = mIsOutdated = false;
        ShowContent();
    }

    protected override void OnFrame()
    {
        if (mIsOutdated || (mIsFilled && mState != State))
            Refresh();
        if (mProbe?.Look() != true)
            return;
        mWait = Math.Min(mWait * 2, LongestWait);
        Send(isQuiet: true);
    }

    protected override void OnFocus(bool gained)
    {
        if (!gained)
        {
            mLeftAt = Clock.RealTime;
            return;
        }
        if (!IsFilled || Clock.RealTime - mLeftAt < Absence)
            return;
        // What is hidden is nobody's concern until it shows again.
        mIsOutdated = !Object.ActiveInScene;
        if (!mIsOutdated)
            Refresh();
    }

    private void Refresh()
    {
        mIsOutdated = false;
        mState = State;
        if (Refreshes is not null)
            Refreshes();
        else
            Send(isQuiet: true);
    }

    /// <summary>Even if it fails at once, the view comes anew, so that the press is seen to have done something.</summary>
    private void AskAgain()
    {
        mView!.Active = false;
        Send(isQuiet: false);
    }

    private void Send(bool isQuiet)
    {
        mProbe = null;
        mInquiry = new Inquiry(OnFailed, OnAnswered) { IsQuiet = isQuiet };
        mInquiry.Send(mRequest);
    }

    private void OnAnswered(Inquiry inquiry)
    {
        if (inquiry != mInquiry)
            return;
        mIsFilled = true;
        ShowContent();
    }

    private void OnFailed(Inquiry inquiry, HttpErrorResponse error)
    {
        if (inquiry != mInquiry || !this.Alive())
            return;
        var isOffline = NetworkProbe.IsMissing(error);
        // Where nothing offers to ask again, it does so by itself after any failure.
        if (isOffline || IsFilled)
            mProbe = new NetworkProbe(mWait);
        var message = isOffline ? Say("@connectErrorFailed") : error.message;
        if (!IsFilled)
            ShowFailure(message);
        else if (!inquiry.IsQuiet && Object.ActiveInScene)
            Tell(message);
    }

    private void ShowFailure(string? message)
    {
        if (!mView.Alive())
        {
            mView = ResourcesManagerUtility.InstantiateAssetSync(TemplatePath, Object);
            if (mView?.FindBelow("onRetry")?.Get<Button>() is { } button)
                button.Clicked += AskAgain;
        }
        if (mView is null || mView.FindBelow("Message")?.Get<Text>() is not { } text)
            return;
        // The template's own text comes back whenever it is shown.
        mView.Active = true;
        text.Value = message ?? "";
        foreach (var other in Object.Children.Where(other => other != mView && other.Active).ToList())
        {
            other.Active = false;
            mAway.Add(other);
        }
    }

    private void ShowContent()
    {
        mProbe = null;
        if (mView.Alive())
            mView.Active = false;
        foreach (var other in mAway)
            if (other.Alive())
                other.Active = true;
        mAway.Clear();
    }
}

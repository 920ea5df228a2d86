namespace Qel.Brenlo;

/// <summary>
/// Says on the current page that its room can't be reached, once it has waited for a while, and offers to try again at once.
/// </summary>
public sealed class RoomNotice
{
    private const string TemplatePath = "Prefabs/UI/Common/UIRoomLostView";

    /// <summary>A line that breaks is mostly back sooner, and nobody need hear of it.</summary>
    private const float PatienceSeconds = 5;

    private float? mWaitsSince;
    private SceneObject? mView;

    /// <summary>To be called in every frame. The action tries again.</summary>
    public void Follow(bool isWaiting, Action tryAgain)
    {
        if (!isWaiting)
        {
            Hide();
            return;
        }

        // It stands on one page, and the room may have several.
        if (mView.Alive() && mView?.Parent != UIPageManager.CurUIBaseChangePage?.transform)
            Hide();
        mWaitsSince ??= Clock.RealTime;
        var isDue = Clock.RealTime - mWaitsSince > PatienceSeconds;
        if (isDue && !mView.Alive() && !UILoadingMaskPage.IsShowing)
            Show(tryAgain);
    }

    public void Hide()
    {
        mWaitsSince = null;
        ResourcesManagerUtility.Destroy(mView.OrNull());
        mView = null;
    }

    private void Show(Action tryAgain)
    {
        mView = ResourcesManagerUtility.InstantiateAssetSync(TemplatePath, UIPageManager.CurUIBaseChangePage?.transform);
        if (mView?.FindBelow("onRetry")?.Get<Button>() is { } button)
            button.Clicked += () =>
            {
                Hide();
                tryAgain();
            };
    }
}

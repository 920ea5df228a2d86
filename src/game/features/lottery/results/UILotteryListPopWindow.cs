namespace Qel.Brenlo;

/// <summary>A window whose list comes from the server page by page, and begins anew at each showing.</summary>
public abstract class UILotteryListPopWindow<T>(AdvertHomeLocation closePlace = AdvertHomeLocation.None) : UILotteryPopWindow(closePlace)
{
    [Element] private SceneObject m_Nodata = null!;

    protected Pager<T> mPager { get; private set; } = null!;

    /// <summary>Makes the pager with its requests and rows.</summary>
    protected abstract Pager<T> MakePager(RecyclingList list);

    protected override void OnInitialed()
    {
        base.OnInitialed();
        mPager = MakePager(transform!.Below<RecyclingList>().First()).WithNoData(this, m_Nodata);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        mPager.Clear();
    }
}

/*
 * Shows the description of a product as picture and text rows. ShowProductDetail stores the
 * product's id and opens the page, OnAfterVisible requests the goods for that id, and the response
 * handler replaces the rows. The rows are kept in mAllChildDetailItem so that they can be
 * destroyed before new ones are drawn and when the page is hidden.
 */
namespace Qel.Brenlo;

/// <summary>Describes a product in the pictures and texts that the server sends.</summary>
public class UIOnePushchaseProductDetailPage() : UIOnePushchaseSidePage("BackButton")
{
    /// <summary>
    /// Static because it is set before the page is opened; OnAfterVisible reads it for the request.
    /// </summary>
    private static int s_GoodsId;

    [Element] private ScrollView m_DetailContent = null!;
    [Element] private SceneObject m_Content = null!;

    private readonly List<SceneObject> mAllChildDetailItem = [];

    static UIOnePushchaseProductDetailPage() => PlayerEnd.Resets(typeof(UIOnePushchaseProductDetailPage));

    public static UIOnePushchaseProductDetailPage? ShowProductDetail(int goodsId)
    {
        s_GoodsId = goodsId;
        return UIPageManager.OpenChangePage<UIOnePushchaseProductDetailPage>();
    }

    /// <summary>It asks whenever it shows, also when the player comes back from a link.</summary>
    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        m_Content.FillFrom(static () => TreasureModuleManager.RequestGetGoods(s_GoodsId));
    }

    protected override void RegistEventMessage()
    {
        base.RegistEventMessage();
        Listen<HttpErrorResponse?, TreasureGoodsResponse?>(UIEventUsage.ResponseOnePushGetProductDetail, OnResponseOnePushGetProductDetail);
    }

    protected override void OnBeforeInVisible()
    {
        base.OnBeforeInVisible();
        DestroyRows();
    }

    private void OnResponseOnePushGetProductDetail(int messageId, HttpErrorResponse? error, TreasureGoodsResponse? goods)
    {
        if (error is not null)
        {
            Tell(error.message);
            return;
        }
        // Comes after the error check, so a failed request leaves the rows that are there.
        DestroyRows();
        // Missing goods or contents count as an empty list, which hides the scroll view and shows
        // the no-data view.
        var contents = goods?.contents ?? [];
        m_DetailContent.Object.Active = contents.Count > 0;
        ShowNoData(m_Content, contents.Count == 0);
        // Any type but Image is drawn as text. Inside the loop goods cannot be null, as there
        // would be no contents to go through.
        foreach (var content in contents)
            if (content.type == GoodsContentType.Image)
                AddRow<UIOnePushchaseProductDetailItem>()?.ShowItemView(content);
            else
                AddRow<UIOnePushchaseProductDetailTextItem>()?.ShowItemView(content, goods!.clickType, goods.clickValue);
    }

    private T? AddRow<T>() where T : Component, new()
    {
        // A row that cannot be created gives null, and the caller then skips that content.
        if (ResourcesManagerUtility.InstantiateAssetSync(PagePaths.Of(typeof(T)), m_DetailContent.Content.Object) is not { } row)
            return null;
        mAllChildDetailItem.Add(row);
        return row.GetOrAdd<T>();
    }

    private void DestroyRows()
    {
        mAllChildDetailItem.ForEach(ResourcesManagerUtility.Destroy);
        // Cleared so that the next call does not destroy the same rows again.
        mAllChildDetailItem.Clear();
    }
}

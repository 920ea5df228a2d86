/*
 * Draws a product as a row of the list and opens it on a tap. ReflushView fills the texts, the
 * progress and the state, chooses which button shows, and keeps the product in mData. The click
 * handlers that OnCreated sets up read mData when they run, so they follow the row as it is
 * reused. The list page calls ReflushView when the list binds a row, and again for existing rows
 * when their data has changed.
 */
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>A product in the list of the shop window.</summary>
public class UIOnePushchaseProductListItem : EnhancedScrollerCellView
{
    [Element("Content")] private Button m_btnContent = null!;
    [Element("Content/ProductIconbgImage/ProductIcon")] private NetImage m_netImgProductIcon = null!;
    [Element("Content/RightContent/ProductDescriptonText")] private Text m_txtProductDescriptonText = null!;
    [Element("Content/RightContent/ProcressContent")] private SceneObject m_goProcressContent = null!;
    [Element("Content/RightContent/ProcressContent/ProcessBgImage/ProgressBar")] private Image m_imgProgressBar = null!;
    [Element("Content/RightContent/ProcressContent/CurentText")] private Text m_txtCurentText = null!;
    [Element("Content/RightContent/StateConent")] private SceneObject m_goStateConent = null!;
    [Element("Content/RightContent/StateConent/StateIcon")] private Image m_imgStateIcon = null!;
    [Element("Content/RightContent/StateConent/StateText")] private Text m_txtStateText = null!;
    [Element("Content/PriceText")] private Text m_txtPriceText = null!;
    [Element("Content/JoinButton")] private Button m_btnJoinButton = null!;
    [Element("Content/ViewButton")] private Button m_btnViewButton = null!;
    [Element("Content/AdBg")] private SceneObject m_goAdBg = null!;
    [Element("Content/AdBg/AdButton")] private Button m_btnAdButton = null!;

    private TreasureProductListItemResponse? mData;

    /// <summary>Draws a product.</summary>
    public void ReflushView(TreasureProductListItemResponse? product)
    {
        // Without a product the row stays as it was, mData included, so its buttons still belong
        // to what it shows.
        if (product is null)
            return;
        // The row is drawn again whenever a unit is sold.
        if (product.icon != mData?.icon)
            ShowProduct(m_netImgProductIcon, product.icon);
        // Replaced only after the icons are compared above. The other way round both sides would
        // be equal, and a reused row would keep the picture of its former product.
        mData = product;
        m_txtProductDescriptonText.Value = QelCommon.TruncationText(m_txtProductDescriptonText, product.title ?? "", 2, out _);
        m_txtPriceText.Value = ProductViews.UnitPrice(product);
        ProductViews.ShowProcess(m_goProcressContent, m_imgProgressBar, m_txtCurentText, product);
        ProductViews.ShowState(m_goStateConent, m_imgStateIcon, m_txtStateText, product);

        // One of three shows: the ad block while the product is locked, otherwise the join button
        // for status Normal and the view button for any other status.
        var isLocked = ProductViews.IsLocked(product);
        var isSelling = product.status == LotyIssueStatus.Normal;
        m_goAdBg.Active = isLocked;
        m_btnJoinButton.Object.Active = !isLocked && isSelling;
        m_btnViewButton.Object.Active = !isLocked && !isSelling;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // dataIndex counts from 0 and is read at the click, so the third row, with index 2, is
        // reported as 3.
        m_btnContent.Clicked += () => Open(string.Format(AppsFlyerEventDefine.OnePush_SelectedX, dataIndex + 1));
        m_btnJoinButton.Clicked += () => Open(AppsFlyerEventDefine.OnePush_Selectect_Join);
        m_btnViewButton.Clicked += () => Open(AppsFlyerEventDefine.OnePush_Selectect_Join);
        m_btnAdButton.Clicked += () => ProductViews.Open(mData);
    }

    /// <summary>
    /// Traces the tap only for a product that is present and not locked, but calls
    /// ProductViews.Open either way.
    /// </summary>
    private void Open(string point)
    {
        if (mData is not null && !ProductViews.IsLocked(mData))
            Trace(point);
        ProductViews.Open(mData);
    }
}

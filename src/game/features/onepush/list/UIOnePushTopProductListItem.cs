/*
 * Fills a carousel card from a product and keeps that product for the card's buttons.
 * ShowLayoutItemView draws the pictures through ProductPictures and then calls
 * ShowOrUpdateStateView for the rest. The list page also calls ShowOrUpdateStateView by itself
 * when only numbers or states have changed, which leaves the pictures alone. OnCreated has to run
 * before either of them, since it binds the elements and builds mPictures.
 */
using System.Numerics;
using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>A featured product: a card of the shop window's carousel, with a small carousel of its own pictures.</summary>
public class UIOnePushTopProductListItem : UISimpleHorizontialDragLoopCircleItem
{
    [Element("SimpleHor_TopProductIcon")] private UISimpleHorzontialCarouselLayoutController m_tfSimpleHor_TopProductIcon = null!;
    [Element] private NoDrawingRayCast m_PictureCover = null!;
    [Element("ProductPageInfor")] private SceneObject m_goProductPageInfor = null!;
    [Element("PageinforText")] private Text m_txtPageinforText = null!;
    [Element("ProductInforContent")] private Button m_btnProductInforContent = null!;
    [Element("ProductBaseInforContent2")] private LayoutItem m_tfProductBaseInforContent2 = null!;
    [Element("ProductIdContent")] private UIGradient m_tfProductIdContent = null!;
    [Element("IssueNumberText")] private Text m_txtIssueNumberText = null!;
    [Element("ProductIdText")] private Text m_txtProductIdText = null!;
    [Element("StateConent")] private SceneObject m_goStateConent = null!;
    [Element("StateIcon")] private Image m_imgStateIcon = null!;
    [Element("StateText")] private Text m_txtStateText = null!;
    [Element("ProgressContent")] private SceneObject m_goProgressContent = null!;
    [Element("ProgressBar")] private Image m_imgProgressBar = null!;
    [Element("CurrentText")] private Text m_txtCurrentText = null!;
    [Element("JoinButton")] private Button m_btnJoinButton = null!;
    [Element("JoinButtonText")] private Text m_txtJoinButtonText = null!;
    [Element("MoneyText")] private Text m_txtMoneyText = null!;
    [Element("AdButton")] private Button m_btnAdButton = null!;

    private ProductPictures mPictures = null!;
    private TreasureProductListItemResponse? TopProductInfor;

    public override void ShowLayoutItemView(object? content)
    {
        var product = content as TreasureProductListItemResponse;
        // A null product gives null pictures, which ProductPictures turns into an empty list.
        mPictures.UpdateBannerIcons(product?.banner, isRefill: false);
        ShowOrUpdateStateView(product);
    }

    /// <summary>Draws all but the pictures.</summary>
    public void ShowOrUpdateStateView(TreasureProductListItemResponse? product)
    {
        // Stored before the null check, so that a card drawn without a product does not go on
        // opening the previous one.
        TopProductInfor = product;
        // With exactly one featured product the argument is true and the picture cover goes off.
        // With none, with two or more, or before there is a response (null == 1 is false), it
        // stays on.
        SetItemDragEvnt(State.TreasureProductListResponse?.Top?.Count == 1);
        if (product is null)
            return;
        // The heading is drawn first because it returns the height that the block around it takes
        // on the next line.
        var height = IssueHeading.Show(m_txtProductIdText, m_tfProductIdContent, m_txtIssueNumberText,
            product.title ?? "", product.issue, product.status == LotyIssueStatus.Cancel);
        m_tfProductBaseInforContent2.Preferred = new Vector2(-1, height);
        // One of these two buttons shows at a time. Once selling has ended the join button stays,
        // and only its text changes to the one for viewing.
        m_btnAdButton.Object.Active = ProductViews.IsLocked(product);
        m_btnJoinButton.Object.Active = !ProductViews.IsLocked(product);
        m_txtMoneyText.Value = ProductViews.UnitPrice(product);
        var isSelling = product.status == LotyIssueStatus.Normal;
        m_txtJoinButtonText.Value = Say(isSelling ? "@OnePushcha_ProductListItemJoin" : "@OnePushcha_ProductListItemView");
        ProductViews.ShowProcess(m_goProgressContent, m_imgProgressBar, m_txtCurrentText, product);
        ProductViews.ShowState(m_goStateConent, m_imgStateIcon, m_txtStateText, product);
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        mPictures = new(m_tfSimpleHor_TopProductIcon, m_goProductPageInfor, m_txtPageinforText);
        // The handler reads TopProductInfor at the click, not here, so a card that has since been
        // drawn for another product opens that one.
        foreach (var button in new[] { m_btnProductInforContent, m_btnJoinButton, m_btnAdButton })
            button.Clicked += () => ProductViews.Open(TopProductInfor);
    }

    /// <summary>A drag on the pictures turns them only where there is no other card to turn to.</summary>
    private void SetItemDragEvnt(bool isEnabled) => m_PictureCover.Enabled = !isEnabled;
}

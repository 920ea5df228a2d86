/*
 * Gives the shop's products a common look and a common way in. The Show methods each fill a block
 * from the product's status, and switch it off where the status does not fit. Open is the entry
 * for clicks: a locked product leads to a video, any other to its issue.
 */
using static Qel.Brenlo.AdvertGate;

namespace Qel.Brenlo;

/// <summary>What the cards and the rows of the shop window have in common.</summary>
internal static class ProductViews
{
    public static bool IsLocked(TreasureProductListItemResponse product) => product.isOpenStatus == 0;

    public static string UnitPrice(TreasureProductListItemResponse product) =>
        $"<size=24>$ </size><size=36>{QelCommon.HandleCurrencyDisplay(product.unitPrice, 2)}</size>";

    /// <summary>How far a sale has come.</summary>
    public static void ShowProcess(SceneObject block, Image bar, Text remaining, TreasureProductListItemResponse product)
    {
        block.Active = product.status == LotyIssueStatus.Normal;
        // The bar and the text are written even while the block is hidden. With 200 units and 50
        // left the bar stands at 0.75; a total of 0 gives 0.
        bar.FillAmount = UIOnePushchaseProgressWidget.Sold(product.totalUnit, product.leftUnit);
        remaining.Value = UIOnePushchaseProgressWidget.Remaining(product.leftUnit);
    }

    /// <summary>That a sale is coming, or that its draw is; nothing in any other state.</summary>
    public static void ShowState(SceneObject block, Image icon, Text text, TreasureProductListItemResponse product)
    {
        block.Active = product.status is LotyIssueStatus.Close or LotyIssueStatus.WaitUse;
        // Any status but Close takes the second look, which is harmless for the others because
        // their block was switched off above.
        var (sprite, words, color) = product.status == LotyIssueStatus.Close
            ? (SpritePathDefine.OnePushchaseListItemDrawingSpritePath, "@OnePushcha_ProductListItemDrawing", "EE9831FF")
            : (SpritePathDefine.OnePushchaseListItemPresellSpritePath, "@OnePushcha_ProductListItemPreorder", "79DB90");
        icon.ShowSprite(sprite);
        text.Value = Say(words);
        text.Color = ColorExpand.HtmToColor(color);
    }

    /// <summary>Opens the product's issue, or plays the video that unlocks it.</summary>
    public static void Open(TreasureProductListItemResponse? product)
    {
        // A click without a product does nothing.
        if (product is null)
            return;
        if (IsLocked(product))
            OnAdUnlockClick(product);
        else
            OnJoinClick(product);
    }

    private static void OnAdUnlockClick(TreasureProductListItemResponse product)
    {
        // The call that plays the video is not given the product, so its id has to be stored
        // before.
        WatchAdvertDataMgr.S_Instance.mWatchPubId = product.pubId;
        APPFunctionJumpManager.S_Instance.PlayVideoAd(WatchType.TreasureUnlockPub, true, 0);
    }

    private static void OnJoinClick(TreasureProductListItemResponse product)
    {
        // The jump's data is built before AfterDraw, so the jump, which runs as its callback, goes
        // to the issue that was clicked.
        var issue = TreasureDataMgr.GetJsonData(product.issueId, product.pubId);
        AfterDraw(AdvertHomeLocation.TreasureListJoin, () => APPFunctionJumpManager.JumpTo(ClickType.Treasure, issue));
    }
}

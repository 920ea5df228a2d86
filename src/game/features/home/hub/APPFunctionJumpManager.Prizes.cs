/*
 * Turns the reward records of the features into UIShowPrizeInfor values and hands them to
 * UIMultiplePrizeConfirmPage. The list overloads that open the page convert with Prizes and then
 * meet in the overload that takes finished prizes, while the single-prize overloads call the page
 * directly. The converter picked for a record fixes the unit of its amount: Amount takes dollars,
 * AmountOfCents takes cents, and GetNumberStringByType takes either and also writes days. Picking
 * the wrong one shows a cash sum a hundred times too large or too small. No state is kept here
 * between calls.
 */
namespace Qel.Brenlo;

/// <summary>
/// Shows what the player has got. Each feature hands in its own records; here they become prizes with a picture and an amount.
/// </summary>
public sealed partial class APPFunctionJumpManager
{
    /// <summary>
    /// Divides amounts held as double, so fractions survive: 150 / 100 gives 1.5, not 1.
    /// </summary>
    private const int S_Cents = 100;

    /// <summary>The action runs when the player closes the window. The place is where a video may play before that.</summary>
    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(
        string imagePath, string title, BusiType itemId, Action? confirmAction, string desc2, bool isShowShare,
        AdvertHomeLocation advertHomeLocation)
    {
        // The title goes into the position where the converters below put the amount text, so the
        // caller has to pass it ready to show; nothing here formats it.
        var prize = new UIShowPrizeInfor(imagePath, itemId, title, desc2, BusiItemProType.None);
        return UIMultiplePrizeConfirmPage.ShowMultiplePrizeView(prize, isShowShare, confirmAction, null, true, advertHomeLocation);
    }

    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(
        ItemNumModel? model, Action? confirmAction, string desc2, bool isShowShare, AdvertHomeLocation advertHomeLocation)
    {
        var prize = GetUIShowPrizeInfor_ItemNumModel(model);
        // The converter returns null for a null model, and null is then passed on to the page. The
        // description is set on a copy, because the converter leaves it empty.
        if (prize is not null)
            prize = prize with { mDesc2 = desc2 };
        return UIMultiplePrizeConfirmPage.ShowMultiplePrizeView(prize, isShowShare, confirmAction, null, true, advertHomeLocation);
    }

    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(
        List<UIShowPrizeInfor>? prizeInfors, bool isShowShare, Action? confirmAction,
        AdvertHomeLocation advertHomeLocation, bool isDouble) =>
        UIMultiplePrizeConfirmPage.ShowMultiplePrizeView(
            prizeInfors, isShowShare, confirmAction, null, true, advertHomeLocation, isDouble);

    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(
        List<ItemModelInfo>? model, Action? confirmAction, bool isShowShare, AdvertHomeLocation advertHomeLocation, bool isDouble)
    {
        // Passing true treats cash in these records as cents, so a Dollar item with 150 becomes
        // 1.5 dollars. Other types keep their number.
        var prizes = Prizes(model, item => GetUIShowPrizeInfor_ItemNumModel(item, true));
        return EntryMultiplePrize(prizes, isShowShare, confirmAction, advertHomeLocation, isDouble);
    }

    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(List<ItemNumModel>? model, Action? confirmAction, bool isShowShare)
    {
        // This converter takes cash as whole dollars, unlike the one for ItemModelInfo above, so
        // the two record types can't be swapped without changing the sum.
        var prizes = Prizes(model, GetUIShowPrizeInfor_ItemNumModel);
        return EntryMultiplePrize(prizes, isShowShare, confirmAction, AdvertHomeLocation.None, false);
    }

    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(List<SubscribePrizeResponse>? model, Action? confirmAction, bool isShowShare)
    {
        var prizes = Prizes(model, UIShowPrizeInfor_SubscribePrize);
        return EntryMultiplePrize(prizes, isShowShare, confirmAction, AdvertHomeLocation.None, false);
    }

    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(List<SignGiftInfo>? model, bool isShowShare, Action? confirmAction)
    {
        var prizes = Prizes(model, gift => GetUIShowPrizeInfor_SignGiftInfo(gift, true));
        return EntryMultiplePrize(prizes, isShowShare, confirmAction, AdvertHomeLocation.None, false);
    }

    /// <summary>Only turns the records into prizes.</summary>
    public List<UIShowPrizeInfor> EntryMultiplePrize(List<GameLockPrizeItem>? model) => Prizes(model, UIShowPrizeInfor_GameLockPrizeItem);

    /// <summary>
    /// Uses Amount, so a Dollar number of 5 stays 5 dollars. VIP and AvatarFrame come out as a bare
    /// number without a word for days.
    /// </summary>
    public UIShowPrizeInfor? GetUIShowPrizeInfor_ItemNumModel(ItemNumModel? model) =>
        model is null ? null : Prize(model.ItemPic, model.ItemId, Amount(model.ItemId, model.ItemNum));

    public UIShowPrizeInfor? UIShowPrizeInfor_GameLockPrizeItem(GameLockPrizeItem? model)
    {
        if (model is null)
            return null;
        var type = (BusiType)model.itemId;
        // Cash is hidden from visitors in this converter itself, because AmountOfCents makes no
        // such check. Other types show their amount to visitors too.
        var isHidden = type == BusiType.Dollar && OauthDataMgr.CheckIsVisitor();
        return Prize(model.itemPic, type, isHidden ? " -- " : AmountOfCents(type, model.itemNum));
    }

    public UIShowPrizeInfor? UIShowPrizeInfor_SubscribePrize(SubscribePrizeResponse? model) =>
        model is null ? null : Prize(model.itemPic, (BusiType)model.itemId, AmountOfCents((BusiType)model.itemId, model.itemNum));

    /// <summary>
    /// Same item fields as ItemNumModel, but cash is in cents here: 250 becomes 2.5 dollars before
    /// formatting.
    /// </summary>
    public UIShowPrizeInfor? GetUIShowPrizeInfor_MissionViewItemModel(MissionViewItemModel? model) =>
        model is null ? null : Prize(model.ItemPic, model.ItemId, AmountOfCents(model.ItemId, model.ItemNum));

    /// <summary>With dealDollar, here and below, cash is sent in cents.</summary>
    public UIShowPrizeInfor? GetUIShowPrizeInfor_ItemNumModel(ItemModelInfo? model, bool dealDollar)
    {
        if (model is null)
            return null;
        return Prize(model.ItemPic, model.ItemId, GetNumberStringByType(model.ItemNum, model.ItemId, dealDollar), model.proType);
    }

    public UIShowPrizeInfor? GetUIShowPrizeinfor_BoxItemModel(BoxItemModel? model, bool dealDollar)
    {
        if (model is null)
            return null;
        return Prize(model.itemPic, model.boxBackType, GetNumberStringByType(model.itemNum, model.boxBackType, dealDollar));
    }

    public UIShowPrizeInfor? GetUIShowPrizeInfor_SignGiftInfo(SignGiftInfo? model, bool dealDollar)
    {
        if (model is null)
            return null;
        var amount = GetNumberStringByType(model.giftItemNum, model.giftItemId, dealDollar);
        // Prize leaves the second description empty, so the gift title is added on a copy; a null
        // title becomes empty text.
        return Prize(model.giftItemPic, model.giftItemId, amount) with { mDesc2 = model.giftTitle ?? "" };
    }

    /// <summary>An amount as text: "$ 1.50", "7 Days", "1000".</summary>
    public string GetNumberStringByType(double number, BusiType type, bool dealDollar)
    {
        switch (type)
        {
            case BusiType.Dollar:
                // The visitor check comes first, so no sum is worked out for a visitor. Otherwise
                // 150 gives 1.5 dollars with dealDollar and 150 dollars without it.
                return OauthDataMgr.CheckIsVisitor() ? "--" : Dollars(dealDollar ? number / S_Cents : number);
            case BusiType.VIP or BusiType.AvatarFrame:
                var days = $"{Plain(number)} {Say("@Shop_Coin_Day").Trim()}";
                // The translated word is taken to be a plural, so for exactly 1 in English the
                // final s is cut: "1 Days" becomes "1 Day". Other languages, and texts that don't
                // end in s, stay as they are.
                var isOneDay = number == 1 && LanguageController.CurrentLanguage == LanguageType.en_US && days.EndsWith('s');
                return isOneDay ? days[..^1] : days;
            default:
                return Whole(number);
        }
    }

    /// <summary>
    /// Fills in what the records may lack: a null picture becomes empty text, and the second
    /// description starts empty for callers to set with a copy.
    /// </summary>
    private static UIShowPrizeInfor Prize(string? picture, BusiType type, string amount, BusiItemProType proType = BusiItemProType.None) =>
        new(picture ?? "", type, amount, "", proType);

    /// <summary>
    /// A null list gives an empty one, and records that convert to null are dropped by OfType. The
    /// result keeps the order of the records but can be shorter, so don't match the two by index.
    /// </summary>
    private static List<UIShowPrizeInfor> Prizes<T>(List<T>? records, Func<T, UIShowPrizeInfor?> convert) =>
        [.. (records ?? []).Select(convert).OfType<UIShowPrizeInfor>()];

    private static string Amount(BusiType type, double number) => type == BusiType.Dollar ? Dollars(number) : Whole(number);

    /// <summary>
    /// Divides only cash: 300 of type Dollar becomes 3 dollars, while 300 of another type stays
    /// 300.
    /// </summary>
    private static string AmountOfCents(BusiType type, double number) =>
        Amount(type, type == BusiType.Dollar ? number / S_Cents : number);

    private static string Dollars(double dollars) => "$ " + QelCommon.HandleCurrencyDisplay(dollars, 2);

    private static string Whole(double number) => QelCommon.HandleCurrencyDisplay(number, 0);
}

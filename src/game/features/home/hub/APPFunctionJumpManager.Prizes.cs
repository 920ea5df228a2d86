namespace Qel.Brenlo;

/// <summary>Shows what the player has got. Each feature hands in its own records; here they become prizes with a picture and an amount.</summary>
public sealed partial class APPFunctionJumpManager
{
    private const int S_Cents = 100;

    /// <summary>The action runs when the player closes the window. The place is where a video may play before that.</summary>
    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(string imagePath, string title, BusiType itemId, Action? confirmAction, string desc2, bool isShowShare,
        AdvertHomeLocation advertHomeLocation) =>
        UIMultiplePrizeConfirmPage.ShowMultiplePrizeView(new UIShowPrizeInfor(imagePath, itemId, title, desc2, BusiItemProType.None), isShowShare, confirmAction, null, true, advertHomeLocation);

    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(ItemNumModel? model, Action? confirmAction, string desc2, bool isShowShare, AdvertHomeLocation advertHomeLocation) =>
        GetUIShowPrizeInfor_ItemNumModel(model) is { } prize
            ? UIMultiplePrizeConfirmPage.ShowMultiplePrizeView(prize with { mDesc2 = desc2 }, isShowShare, confirmAction, null, true, advertHomeLocation)
            : null;

    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(List<UIShowPrizeInfor>? prizeInfors, bool isShowShare, Action? confirmAction, AdvertHomeLocation advertHomeLocation, bool isDouble) =>
        UIMultiplePrizeConfirmPage.ShowMultiplePrizeView(prizeInfors, isShowShare, confirmAction, null, true, advertHomeLocation, isDouble);

    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(List<ItemModelInfo>? model, Action? confirmAction, bool isShowShare, AdvertHomeLocation advertHomeLocation, bool isDouble) =>
        EntryMultiplePrize(Prizes(model, item => GetUIShowPrizeInfor_ItemNumModel(item, true)), isShowShare, confirmAction, advertHomeLocation, isDouble);

    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(List<ItemNumModel>? model, Action? confirmAction, bool isShowShare) =>
        EntryMultiplePrize(Prizes(model, GetUIShowPrizeInfor_ItemNumModel), isShowShare, confirmAction, AdvertHomeLocation.None, false);

    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(List<SubscribePrizeResponse>? model, Action? confirmAction, bool isShowShare) =>
        EntryMultiplePrize(Prizes(model, UIShowPrizeInfor_SubscribePrize), isShowShare, confirmAction, AdvertHomeLocation.None, false);

    public UIMultiplePrizeConfirmPage? EntryMultiplePrize(List<SignGiftInfo>? model, bool isShowShare, Action? confirmAction) =>
        EntryMultiplePrize(Prizes(model, gift => GetUIShowPrizeInfor_SignGiftInfo(gift, true)), isShowShare, confirmAction, AdvertHomeLocation.None, false);

    /// <summary>Only turns the records into prizes.</summary>
    public List<UIShowPrizeInfor> EntryMultiplePrize(List<GameLockPrizeItem>? model) => Prizes(model, UIShowPrizeInfor_GameLockPrizeItem);

    public UIShowPrizeInfor? GetUIShowPrizeInfor_ItemNumModel(ItemNumModel? model) =>
        model is null ? null : Prize(model.ItemPic, model.ItemId, model.ItemId == BusiType.Dollar ? Dollars(model.ItemNum) : Whole(model.ItemNum));

    public UIShowPrizeInfor? UIShowPrizeInfor_GameLockPrizeItem(GameLockPrizeItem? model) => model is null ? null : Prize(model.itemPic, (BusiType)model.itemId, (BusiType)model.itemId switch
    {
        BusiType.Dollar when OauthDataMgr.CheckIsVisitor() => " -- ",
        BusiType.Dollar => Dollars(model.itemNum / S_Cents),
        _ => Whole(model.itemNum),
    });

    public UIShowPrizeInfor? UIShowPrizeInfor_SubscribePrize(SubscribePrizeResponse? model) =>
        model is null ? null : Prize(model.itemPic, (BusiType)model.itemId, (BusiType)model.itemId == BusiType.Dollar ? Dollars(model.itemNum / S_Cents) : Whole(model.itemNum));

    /// <summary>With dealDollar, here and below, cash is sent in cents.</summary>
    public UIShowPrizeInfor? GetUIShowPrizeInfor_ItemNumModel(ItemModelInfo? model, bool dealDollar) =>
        model is null ? null : Prize(model.ItemPic, model.ItemId, GetNumberStringByType(model.ItemNum, model.ItemId, dealDollar), model.proType);

    public UIShowPrizeInfor? GetUIShowPrizeinfor_BoxItemModel(BoxItemModel? model, bool dealDollar) =>
        model is null ? null : Prize(model.itemPic, model.boxBackType, GetNumberStringByType(model.itemNum, model.boxBackType, dealDollar));

    public UIShowPrizeInfor? GetUIShowPrizeInfor_MissionViewItemModel(MissionViewItemModel? model) => model is null ? null : Prize(model.ItemPic, model.ItemId,
        model.ItemId == BusiType.Dollar ? Dollars(model.ItemNum / S_Cents) : Whole(model.ItemNum));

    public UIShowPrizeInfor? GetUIShowPrizeInfor_SignGiftInfo(SignGiftInfo? model, bool dealDollar) =>
        model is null ? null : Prize(model.giftItemPic, model.giftItemId, GetNumberStringByType(model.giftItemNum, model.giftItemId, dealDollar));

    /// <summary>An amount as text: "$ 1.50", "7 Days", "1000".</summary>
    public string GetNumberStringByType(double number, BusiType type, bool dealDollar)
    {
        switch (type)
        {
            case BusiType.Dollar:
                return OauthDataMgr.CheckIsVisitor() ? "--" : Dollars(dealDollar ? number / S_Cents : number);
            case BusiType.VIP or BusiType.AvatarFrame:
                var days = $"{Plain(number)} {Say("@Shop_Coin_Day").Trim()}";
                return number == 1 && LanguageController.CurrentLanguage == LanguageType.en_US && days.EndsWith('s') ? days[..^1] : days;
            default:
                return Whole(number);
        }
    }

    private static UIShowPrizeInfor Prize(string? picture, BusiType type, string amount, BusiItemProType proType = BusiItemProType.None) => new(picture ?? "", type, amount, "", proType);

    private static List<UIShowPrizeInfor> Prizes<T>(List<T>? records, Func<T, UIShowPrizeInfor?> convert) => [.. (records ?? []).Select(convert).OfType<UIShowPrizeInfor>()];

    private static string Dollars(double dollars) => "$ " + QelCommon.HandleCurrencyDisplay(dollars, 2);

    private static string Whole(double number) => QelCommon.HandleCurrencyDisplay(number, 0);
}

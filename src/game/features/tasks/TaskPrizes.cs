namespace Qel.Brenlo;

/// <summary>Turns what a task or wheel has paid into prizes to show. Review mode shows no cash.</summary>
internal static class TaskPrizes
{
    /// <summary>With dealDollar cash is given in cents.</summary>
    public static List<UIShowPrizeInfor> Of(IEnumerable<ItemModelInfo> items, bool dealDollar) => Shown(items.Select(item =>
    {
        var prize = APPFunctionJumpManager.S_Instance.GetUIShowPrizeInfor_ItemNumModel(item, dealDollar)!;
        return item is { ItemId: BusiType.Exper, isExperLimit: 1 } ? prize with { mDesc1 = Say("@TaskExpMax") } : prize;
    }));

    /// <summary>Those of the prizes that may be shown.</summary>
    public static List<UIShowPrizeInfor> Shown(IEnumerable<UIShowPrizeInfor> prizes) =>
        [.. prizes.Where(static prize => prize.mType != BusiType.Dollar || !CommonDataMgr.IsVerify())];
}

namespace Qel.Brenlo;

/// <summary>A tab that stacks the blocks of some markets, and keeps their odds fresh while it shows.</summary>
public abstract class UITradeMarketsWidget(params GameRuleType[] tradeTypes) : UIBaseWidget
{
    /// <summary>One for each market, from the top down.</summary>
    protected List<UITradeClssifyItem> mAllTradeClassifyItems { get; } = [];

    protected override void RegistEventMessage() =>
        Listen<int>(UIEventUsage.OnResponseGetMatchMarcket, (_, _) => mAllTradeClassifyItems.ForEach(static block => block.ReflushTradeClassifyItem()));

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        UIDynamicListHelper.GetMatchUIItems(transform, tradeTypes.Length, PathDefine.UITradeClssifyItemPath, item => mAllTradeClassifyItems.Add(item.GetOrAdd<UITradeClssifyItem>()));
        foreach (var (block, type) in mAllTradeClassifyItems.Zip(tradeTypes))
            block.InitialedAndShowTradeContentView(MatchTradeDataMgr.mCurMatchID, type);
    }
}

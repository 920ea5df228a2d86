namespace Qel.Brenlo;

/// <summary>A tab that stacks the blocks of some markets, and keeps their odds fresh while it shows.</summary>
public abstract class UITradeMarketsWidget(params GameRuleType[] tradeTypes) : UIBaseWidget
{
    /// <summary>One for each market, from the top down.</summary>
    protected List<UITradeClssifyItem> mAllTradeClassifyItems { get; private set; } = [];

    protected override void RegistEventMessage() =>
        Listen<int>(UIEventUsage.OnResponseGetMatchMarcket, (_, _) => Refresh());

    protected override void OnAfterVisible()
    {
        base.OnAfterVisible();
        mAllTradeClassifyItems = transform!.Items<UITradeClssifyItem>(tradeTypes.Length, PathDefine.UITradeClssifyItemPath);
        foreach (var (block, type) in mAllTradeClassifyItems.Zip(tradeTypes))
            block.InitialedAndShowTradeContentView(MatchTradeDataMgr.mCurMatchID, type);
    }

    private void Refresh() => mAllTradeClassifyItems.ForEach(static block => block.ReflushTradeClassifyItem());
}

using static Qel.Brenlo.DrawViews;

namespace Qel.Brenlo;

/// <summary>A chip that chooses how many tickets a press buys. The purchase bar sells one at a time, and so lays out none.</summary>
public class UIOnePushChaseBetItem : Component
{
    /// <summary>The analytics events of the first places.</summary>
    private static readonly string[] S_Events =
    [
        AppsFlyerEventDefine.OnePush_QuickBetOperate1, AppsFlyerEventDefine.OnePush_QuickBetOperate2,
        AppsFlyerEventDefine.OnePush_QuickBetOperate3, AppsFlyerEventDefine.OnePush_QuickBetOperate4,
    ];

    [Element] private Text m_AmountText = null!;

    private int mBetAmount;
    private Action<int>? mClickCallback;

    /// <summary>Its place among the chips.</summary>
    public int Index { get; private set; }

    public void ShowItemView(int amount, int index, Action<int> clickCallback)
    {
        mBetAmount = amount;
        Index = index;
        mClickCallback = clickCallback;
        m_AmountText.Value = $"{amount}";
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        Object.Get<Button>()!.Clicked += () =>
        {
            if (S_Events.ElementAtOrDefault(Index) is { } point)
                Trace(point);
            mClickCallback?.Invoke(mBetAmount);
        };
    }
}

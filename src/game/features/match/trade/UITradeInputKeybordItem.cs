namespace Qel.Brenlo;

/// <summary>A key of the bet panel: a digit, or one of the two that clear the stake.</summary>
public class UITradeInputKeybordItem : Component
{
    public const int Fold = -1;
    public const int Delete = 10;

    [Element] private Text m_BettingNumber = null!;
    [Element] private Image m_BettingInputIcon = null!;

    private Action<int>? mClickCallback;

    public int mBettingKeybordValue { get; private set; }

    public void InitialedBettingKeybordItem(int value, Action<int>? callback)
    {
        mBettingKeybordValue = value;
        mClickCallback = callback;
        var hasIcon = value is Fold or Delete;
        m_BettingInputIcon.Object.Active = hasIcon;
        m_BettingNumber.Value = hasIcon ? "" : $"{value}";
        if (hasIcon)
            m_BettingInputIcon.ShowSprite(value == Delete ? SpritePathDefine.Touzhu_huishanPath : SpritePathDefine.Touzhu_xialaPath);
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        Object.Get<Button>()!.Clicked += () => mClickCallback?.Invoke(mBettingKeybordValue);
    }
}

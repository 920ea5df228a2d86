/*
 * Shows one stake as a coloured chip in the row below the felt. UISicboMainPage makes one for each
 * bet level; a click hands the item back to the page, which stores its index and has the whole row
 * redraw its selection.
 */
namespace Qel.Brenlo;

/// <summary>A stake to choose.</summary>
public class UISicboBetAmoutItem : Component
{
    /// <summary>
    /// Sprites run from 0 to 3, and ShowChip clamps to them: a sixth stake, index 5, looks like the
    /// fourth.
    /// </summary>
    private const int S_Colours = 4;

    [Element] private SceneObject m_NoSelectState = null!;
    [Element] private SceneObject m_SelectState = null!;
    [Element] private Image m_Icon = null!;
    [Element] private Text m_Amount = null!;

    private Action<UISicboBetAmoutItem>? mClickCallback;

    /// <summary>Its place among the stakes, from 0.</summary>
    public int mBetIndex { get; private set; }

    /// <summary>Shows the chip of the stake with this index.</summary>
    public static void ShowChip(Image image, int index) =>
        image.ShowSprite(SpritePathDefine.SicboBetSelectionIconPath, Math.Clamp(index, 0, S_Colours - 1));

    public void InitialedAndShowBeAmount(int amount, int index, int selectIndex, Action<UISicboBetAmoutItem> clickCallback)
    {
        mBetIndex = index;
        mClickCallback = clickCallback;
        m_Amount.Value = QelCommon.HandleMoneyFormat(amount, true);
        ShowChip(m_Icon, index);
        // Compares with mBetIndex, so that must be set before.
        ShowOrFlushSelectView(selectIndex);
    }

    public void ShowOrFlushSelectView(int index)
    {
        m_SelectState.Active = index == mBetIndex;
        m_NoSelectState.Active = index != mBetIndex;
    }

    protected override void OnCreated()
    {
        ElementAttribute.Bind(this);
        Object.Get<Button>()!.Clicked += OnItemClick;
    }

    private void OnItemClick()
    {
        // The event counts stakes from 1, so index 0 is traced as 1.
        AppsFlyerManager.AppsFlyCommonTrace(string.Format(AppsFlyerEventDefine.Sicbo_BetOperateX, mBetIndex + 1));
        mClickCallback?.Invoke(this);
    }
}

/*
 * Shows the symbol of one reel cell and lights it when asked. OnCreated must have run before
 * InitialAndShowView, which reads the strip position from the LoopCircleItem and draws into the
 * image, both found there.
 */
namespace Qel.Brenlo;

/// <summary>One cell of a reel.</summary>
public class UISlotMachineWheelItem : Component
{
    private Image m_imgSymbelImage = null!;
    private SceneObject? SelectEffectObj;

    /// <summary>Knows the place of the strip that the cell shows.</summary>
    public LoopCircleItem mTargetCircleItem { get; private set; } = null!;

    public SlotMachineType mSlotMachineType { get; private set; }

    /// <summary>The symbol that it shows.</summary>
    public int mItemIndex { get; private set; }

    public void InitialAndShowView(int reelIndex, SlotMachineType slotEnum)
    {
        mSlotMachineType = slotEnum;
        // A missing response counts as symbol 0, and 0 means an empty cell. The sprite is then
        // cleared, as it is without a theme, so no earlier symbol stays visible.
        mItemIndex = SlotMachineDataMgr.GetSlotsItemResponseByIndex(reelIndex, mTargetCircleItem.DataIndex)?.itemId ?? 0;
        if (mItemIndex > 0 && SlotTheme.Of(slotEnum) is { } theme)
            m_imgSymbelImage.ShowSprite(theme.PictureOf(mItemIndex));
        else
            m_imgSymbelImage.Sprite = null;
    }

    /// <summary>Lights the symbol from behind.</summary>
    public void ShowSelectEffect()
    {
        // The effect is made at the first request and then only switched on and off; one that is
        // no longer alive is made again.
        if (!SelectEffectObj.Alive())
        {
            SelectEffectObj = ResourcesManagerUtility.InstantiateAssetSync(EffectDefine.Effect_SlotCircleShadowPath, Object);
            SelectEffectObj?.SiblingIndex = 0;
        }
        SelectEffectObj?.SetActive_Ex(true);
    }

    public void HideSelectEffect() => SelectEffectObj.OrNull()?.SetActive_Ex(false);

    protected override void OnCreated()
    {
        m_imgSymbelImage = Object.Below<Image>().First(static image => image.Object.Name == "SymbelImage");
        mTargetCircleItem = Object.GetOrAdd<LoopCircleItem>();
    }
}

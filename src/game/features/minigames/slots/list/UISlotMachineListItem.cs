/*
 * Shows one machine as a picture with its name and reports clicks on it. ShowSlotMachineItem
 * stores the machine and the callback, and the click handler made in OnCreated reads both at the
 * moment of the click, so an item can be given another machine without a second handler.
 */
namespace Qel.Brenlo;

/// <summary>One slot machine of the list.</summary>
public class UISlotMachineListItem : Component
{
    private Button m_btnItemButton = null!;
    private Text m_txtSlotNameText = null!;

    public SlotMachineType mMachineType { get; private set; }

    public Action<SlotMachineType, UISlotMachineListItem>? mClickCallback { get; private set; }

    public void ShowSlotMachineItem(SlotMachineType slotMachineType, Action<SlotMachineType, UISlotMachineListItem>? callback)
    {
        mMachineType = slotMachineType;
        mClickCallback = callback;
        var picture = m_btnItemButton.Object.Get<Image>()!;
        if (SlotTheme.Of(slotMachineType) is not { } theme)
        {
            picture.Sprite = null;
            return;
        }
        picture.ShowSprite(theme.CardPath);
        // Follows the change of sprite, since the fit depends on the picture's own shape.
        KeepShape();
        m_txtSlotNameText.Value = Say(theme.TitleKey);
    }

    protected override void OnActivated()
    {
        // Paired with OnDeactivated: a static event would otherwise keep calling, and holding on
        // to, an item that is no longer in use.
        Screen.Changed += KeepShape;
        KeepShape();
    }

    protected override void OnDeactivated() => Screen.Changed -= KeepShape;

    protected override void OnCreated()
    {
        m_btnItemButton = Object.FindBelow("ItemButton")!.Get<Button>()!;
        m_txtSlotNameText = Object.Find("Content/SlotNameText")!.Get<Text>()!;
        m_btnItemButton.Clicked += () => mClickCallback?.Invoke(mMachineType, this);
    }

    /// <summary>On a low screen the card is broader than its picture, which then loses a little above and below.</summary>
    private void KeepShape() => m_btnItemButton.Object.Get<ImageRectLayoutFill>()?.AutoFill();
}

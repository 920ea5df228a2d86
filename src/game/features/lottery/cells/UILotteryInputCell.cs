/*
 * Holds the number, the picked state and the tap behaviour of one ball, and draws them. The owner
 * sets all of it through ShowSuperPickInputNumberView, and a tap reports back through the callback
 * given there. Subclasses change only the look of a lit ball, by overriding Lit.
 */
namespace Qel.Brenlo;

/// <summary>A ball of a line: dark while it is empty or not picked, lit when it is.</summary>
public abstract class UILotteryInputCell : Component
{
    private static readonly Color S_Dim = ColorExpand.ColorFromRGB(0xDEC8FF);

    /// <summary>
    /// Replaced at each show, so a reused cell tells only its latest owner. It may be null, and a
    /// tap then reports to no one.
    /// </summary>
    private Action<UILotteryInputCell>? mClickCallback;

    /// <summary>Below 0 for an empty place.</summary>
    public int mNumber { get; private set; }

    /// <summary>
    /// Changed by the owner's show call, and by a tap only for SwitchButton. A SimpleButton keeps
    /// what its owner set.
    /// </summary>
    public bool mIsSelected { get; private set; }

    public PickInputNumberType mPickInputNumberType { get; private set; }

    /// <summary>The picture of a lit ball, its tint, and the colour of its number.</summary>
    protected virtual (string Sprite, Color Tint, Color Ink) Lit =>
        (SpritePathDefine.SuperBallNumberGoldenSpritePath, Color.White, ColorExpand.ColorFromRGB(0x5A2900));

    private static (string Sprite, Color Tint, Color Ink) Dark => (SpritePathDefine.SuperBallNumberPurpleSpritePath, Color.White, S_Dim);

    public void ShowSuperPickInputNumberView(int number, PickInputNumberType type, Action<UILotteryInputCell>? onClick, bool isSelected)
    {
        mNumber = number;
        mPickInputNumberType = type;
        mClickCallback = onClick;
        mIsSelected = isSelected;
        UpdateItemStateView();
    }

    /// <summary>
    /// Subscribed once when the cell is created, not at each show, or a reused cell would answer
    /// one tap several times.
    /// </summary>
    protected override void OnCreated() => Object.Get<Button>()!.Clicked += OnClick;

    private void UpdateItemStateView()
    {
        var image = Object.Get<Image>()!;
        var text = this.PartNamed<Text>("NumberText");
        var button = Object.Get<Button>()!;
        // The image's hit target is switched together with the button, so a ball that is only text
        // does not catch touches either.
        button.Enabled = image.HitTarget = mPickInputNumberType != PickInputNumberType.OnlyText;
        button.Switches = mPickInputNumberType == PickInputNumberType.SwitchButton;
        text.Value = mNumber < 0 ? "" : $"{mNumber}";
        // Zero is a real number and can be lit. An empty place, such as -1, stays dark even when
        // it is marked as selected.
        var look = mNumber >= 0 && mIsSelected ? Lit : Dark;
        image.ShowSprite(look.Sprite);
        image.Color = look.Tint;
        text.Color = look.Ink;
    }

    private void OnClick()
    {
        LotterySounds.Pop();
        if (mPickInputNumberType == PickInputNumberType.SwitchButton)
        {
            // Flipped before the callback runs, so the owner reads the new state from the cell it
            // is given.
            mIsSelected = !mIsSelected;
            UpdateItemStateView();
        }
        mClickCallback?.Invoke(this);
    }
}

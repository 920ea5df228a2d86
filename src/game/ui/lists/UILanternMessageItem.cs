namespace Qel.Brenlo;

/// <summary>A message on the strip of a <see cref="UILanternController"/>: a line of text.</summary>
public class UILanternMessageItem : Component
{
    private Text? mConentText;

    /// <summary>What it shows.</summary>
    public UILanternController.LoopContentItemInfor? mInforData { get; protected set; }

    /// <summary>Its run over the strip.</summary>
    public Tween? mContentShowTweener { get; private set; }

    public LayoutRect rectTransform => Rect;

    /// <summary>How wide it is with what it shows.</summary>
    public virtual float mWidth => mConentText.OrNull()?.PreferredWidth ?? 0;

    /// <summary>Shows a message. Without one its run is over.</summary>
    public virtual void ShowContent(UILanternController.LoopContentItemInfor? infor)
    {
        mInforData = infor;
        if (infor is null)
        {
            mContentShowTweener?.Complete();
            return;
        }
        if (!mConentText.Alive())
            return;
        mConentText.Value = infor.messageContent.ToString() ?? "";
        rectTransform.SetSizeDataX(mWidth);
    }

    public void SetTweener(Tween? tweener) => mContentShowTweener = tweener;

    protected override void OnCreated() => mConentText = Object.Get<Text>();

    /// <summary>For classes that draw more than a text.</summary>
    protected virtual void ShowContentView() { }
}

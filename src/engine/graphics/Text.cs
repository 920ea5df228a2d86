namespace Engine;

/// <summary>A text with colour and size tags, shaped and wrapped.</summary>
public class Text : Graphic, IWishSize
{
    private string value = "";
    private Font? font;
    private int fontSize = 26;
    private FontStyle style;
    private TextAlign align = TextAlign.Center;
    private bool wrap;

    public Text() => HitTarget = false;

    /// <summary>Knows the tags &lt;color=#rrggbb&gt; and &lt;size=n&gt;; any other is shown as it stands.</summary>
    [Stored] public string Value { get => value; set => ChangeLayout(ref this.value, value ?? ""); }

    [Stored] public Font? Font { get => font.OrNull(); set => ChangeLayout(ref font, value); }
    [Stored] public int FontSize { get => fontSize; set => ChangeLayout(ref fontSize, value); }
    [Stored] public FontStyle Style { get => style; set => ChangeLayout(ref style, value); }
    [Stored] public TextAlign Align { get => align; set => Change(ref align, value); }

    /// <summary>Breaks lines at the rectangle's width.</summary>
    [Stored] public bool Wrap { get => wrap; set => ChangeLayout(ref wrap, value); }

    /// <summary>Its width on one line, whatever the rectangle.</summary>
    public float PreferredWidth => throw new NotImplementedException();

    /// <summary>Its height, wrapped at the rectangle's width if it wraps.</summary>
    public float PreferredHeight => throw new NotImplementedException();

    /// <summary>How many characters fit the rectangle.</summary>
    public int VisibleCharacters => throw new NotImplementedException();

    float IWishSize.WishWidth => PreferredWidth;

    float IWishSize.WishHeight(float width) => throw new NotImplementedException();

    private void ChangeLayout<T>(ref T field, T to)
    {
        if (EqualityComparer<T>.Default.Equals(field, to))
            return;
        field = to;
        if (Object is null)
            return;
        Redraw();
        Layout.Changed(Rect);
    }
}
